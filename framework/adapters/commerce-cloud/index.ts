import type { CommerceDataSource } from '@framework/commerce';
import { AccountMixin } from './account-mixin';
import { CartMixin } from './cart-mixin';
import { ContentMixin } from './content-mixin';
import { DemandwareBase } from './demandware-base';
import { ProductCatalogMixin } from './product-catalog-mixin';
import { ProductRecommendationMixin } from './product-recommendation-mixin';

export type { DemandwareConfig } from './demandware-base';
export { DemandwareDenormalizer } from './denormalizer';
export { DemandwareNormalizer } from './normalizer';
export { isGuestWithToken, isTokenExpired } from './session-manager';
export type * as DemandwareTypes from './types';

/** A shop on Salesforce Commerce Cloud, over its shop API. */
export class CommerceCloudDataSource
  extends ContentMixin(
    AccountMixin(CartMixin(ProductCatalogMixin(ProductRecommendationMixin(DemandwareBase)))),
  )
  implements CommerceDataSource {}
