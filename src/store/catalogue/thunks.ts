/*
 * Starts the catalogue's requests and turns their outcome into actions. A category or a product
 * goes through attempt, which reports the start and the end and resolves to whether it worked. The
 * lists of recommendations go through bring, which resolves to nothing in both cases, so their
 * failure can be seen in the store alone. Where results are kept by id, withId adds it to each
 * action of the request.
 */
import type { CommerceProduct } from '@framework/commerce/records';
import { STATIC_CATEGORY_ID } from '@framework/commerce/static-category-id';
import { einsteinDataSource } from '@src/data/recommendations';
import { commerceDataSource } from '@src/data/shop/instances';
import { categoryActions, productActions, recommendedProductActions } from '@src/store/requests/action-types';
import { type AsyncActionTypes, type Dispatch, withId } from '@src/store/requests/async-action';
import { attempt } from '@src/store/requests/report';

/**
 * The id that was asked for is also the key of the result, whatever id the answer has. Without one
 * it is the root, where categoriesSelector looks.
 */
export const fetchCategory = (dispatch: Dispatch, categoryId = STATIC_CATEGORY_ID.root): Promise<boolean> =>
  attempt(commerceDataSource.fetchCategory(categoryId), categoryActions.get, withId(dispatch, categoryId));

export const fetchProduct = (dispatch: Dispatch, productId: string): Promise<boolean> =>
  attempt(commerceDataSource.fetchProduct(productId), productActions.get, withId(dispatch, productId));

/** Doesn't report the start: until there are new recommendations, the old ones stay on the screen. */
const bring = (products: Promise<CommerceProduct[]>, types: AsyncActionTypes, dispatch: Dispatch) =>
  products.then(
    (value) => void dispatch({ type: types.done, value }),
    (error) => void dispatch({ type: types.fail, error }),
  );

export const fetchRecommendedProducts = (dispatch: Dispatch, productId: string): Promise<void> =>
  bring(
    commerceDataSource.fetchProductRecommendations(productId),
    recommendedProductActions.get,
    withId(dispatch, productId),
  );

/**
 * There is one such list for the whole shop, so the actions carry no id.
 */
export const fetchBestSellers = (dispatch: Dispatch): Promise<void> =>
  bring(
    einsteinDataSource.fetchCompleteTheLookProducts({ name: 'homepage-carousel' }),
    recommendedProductActions.getBestSellers,
    dispatch,
  );

export const fetchNewIn = (dispatch: Dispatch): Promise<void> =>
  bring(
    einsteinDataSource.fetchCompleteTheLookProducts({ name: 'homepage-carousel-new-arrivals' }),
    recommendedProductActions.getNewIn,
    dispatch,
  );

/** Chooses the product whose recommendations are shown. */
export const setRecommendedFocus = (dispatch: Dispatch, productId: string): void => {
  // Loads nothing: the recommendations of this product come from fetchRecommendedProducts.
  dispatch({ type: recommendedProductActions.setFocus, value: productId });
};
