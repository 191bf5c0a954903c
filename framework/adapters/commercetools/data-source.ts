import type { CommerceDataSource } from '@framework/commerce';
import { AccountMixin } from './account-mixin';
import { Base } from './base';
import { CartMixin } from './cart-mixin';
import { ProductCatalogMixin } from './product-catalog-mixin';
import { ProductRecommendationMixin } from './product-recommendation-mixin';

/** A shop on commercetools, over its HTTP API. */
export class CommercetoolsDataSource
  extends AccountMixin(CartMixin(ProductCatalogMixin(ProductRecommendationMixin(Base))))
  implements CommerceDataSource {}
