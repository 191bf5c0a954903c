import type { CommerceProduct } from '@framework/commerce/records';
import type { AppStoreState } from '../reducers';

export const ROOT_CATEGORY = 'root';

const noProducts: CommerceProduct[] = [];

/** The top of the shop's menu; nothing until it has been fetched. */
export const categoriesSelector = (state: Pick<AppStoreState, 'category'>) =>
  state.category.data[ROOT_CATEGORY]?.value?.categories;

type State = Pick<AppStoreState, 'product'>;

export const recommendedProductsSelectors = {
  data: (state: State) => state.product,
  bestSellers: (state: State) => state.product.bestSellers.value ?? noProducts,
  recommendedPortalFocus: (state: State) => state.product.recommendedFocus,
  getNormalizedRecommendation: (productId: string) => (state: State) =>
    state.product.recommendedProducts[productId]?.value,
};
