import type { CommerceDataSource } from '@framework/commerce';
import { AccountMixin } from './account-mixin';
import { Base } from './base';
import { ProductCatalogDataMixin } from './catalogue-mixin';
import { CheckoutApiMixin } from './checkout-mixin';
import { ProductRecommendationMixin } from './recommendation-mixin';
import { ProductSearchDataMixin } from './search-mixin';

/** A shop on Shopify, over its Storefront API. */
export class ShopifyDataSource
  extends AccountMixin(
    CheckoutApiMixin(ProductCatalogDataMixin(ProductRecommendationMixin(ProductSearchDataMixin(Base)))),
  )
  implements CommerceDataSource {}
