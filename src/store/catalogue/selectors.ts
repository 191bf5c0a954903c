/*
 * Reads what the shop's pages show of the catalogue from the store, and covers for requests that
 * haven't been answered yet.
 */
import type { CommerceProduct } from '@framework/commerce/records';
import { STATIC_CATEGORY_ID } from '@framework/commerce/static-category-id';
import type { CategorySlice } from './category-slice';
import type { ProductSlice } from './product-slice';

/**
 * One shared array, so that a selector gives the same reference on each call while there is no
 * list; a new one each time would look like a change.
 */
const noProducts: CommerceProduct[] = [];

/** The top of the shop's menu; nothing until it has been fetched. */
export const categoriesSelector = (state: { category: CategorySlice }) =>
  state.category.data[STATIC_CATEGORY_ID.root]?.value?.categories;

type State = { product: ProductSlice };

export const recommendedProductsSelectors = {
  data: (state: State) => state.product,
  bestSellers: (state: State) => state.product.bestSellers.value ?? noProducts,
  newIn: (state: State) => state.product.newIn.value ?? noProducts,
  recommendedPortalFocus: (state: State) => state.product.recommendedFocus,
  // Undefined until there is a result for this id, unlike the two lists above, which fall back to
  // an empty array.
  getNormalizedRecommendation: (productId: string) => (state: State) =>
    state.product.recommendedProducts[productId]?.value,
};
