import { path } from '@framework/adapters/paths';
import type { Constructor } from '@framework/commerce';
import type { CommerceProduct } from '@framework/commerce/records';
import type { DemandwareBase } from './demandware-base';
import type { RecommendationsDocument } from './mapping/documents';
import { listOf } from './mapping/list-of';

export const ProductRecommendationMixin = <Base extends Constructor<DemandwareBase>>(base: Base) =>
  class extends base {
    async fetchProductRecommendations(productId: string): Promise<CommerceProduct[]> {
      const { recommendations } = await this.fetchDocument<RecommendationsDocument>(
        path`/products/${productId}/recommendations`,
      );
      const ids = listOf(recommendations).flatMap(({ recommended_item_id }) => recommended_item_id || []);
      return ids.length ? this.fetchProducts(ids) : [];
    }
  };
