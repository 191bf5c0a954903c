import { mapReducersArray } from '@framework/app-shell/store/reducers';
import type { CommerceProduct } from '@framework/commerce/records';
import { accountActions, productActions, recommendedProductActions } from '@src/store/requests/action-types';
import { type APIResult, emptyAPIResult, type ResultsById } from '@src/store/requests/api-result';
import { asyncReducer, mappedAsyncReducer, valueReducer } from '@src/store/requests/result-reducers';

export interface ProductSlice {
  data: ResultsById<CommerceProduct>;
  /** By the id of the product that they are recommended for. */
  recommendedProducts: ResultsById<CommerceProduct[]>;
  bestSellers: APIResult<CommerceProduct[]>;
  newIn: APIResult<CommerceProduct[]>;
  /** Id of the product whose recommendations the shopper looks at; empty for none. */
  recommendedFocus: string;
}

export const product = mapReducersArray<ProductSlice>(
  [
    mappedAsyncReducer(productActions.get, 'data'),
    mappedAsyncReducer(recommendedProductActions.get, 'recommendedProducts'),
    asyncReducer(recommendedProductActions.getBestSellers, 'bestSellers'),
    asyncReducer(recommendedProductActions.getNewIn, 'newIn'),
    [recommendedProductActions.setFocus, valueReducer('recommendedFocus')],
    // It is from the customer's wishlist.
    [accountActions.logout.done, (slice: ProductSlice) => ({ ...slice, recommendedFocus: '' })],
  ],
  {
    data: {},
    recommendedProducts: {},
    bestSellers: emptyAPIResult(),
    newIn: emptyAPIResult(),
    recommendedFocus: '',
  },
);
