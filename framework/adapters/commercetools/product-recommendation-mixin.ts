import { type Constructor, runMiddleware } from '@framework/commerce';
import type { CommerceProduct } from '@framework/commerce/records';
import type { Base } from './base';
import { bodyOf } from './failures';
import * as normalizers from './normalizers';
import { categoryFilter } from './queries';

const MOST = 20;

export const ProductRecommendationMixin = <Source extends Constructor<Base>>(base: Source) =>
  class extends base {
    /** The shop recommends nothing by itself. What stands on the same shelf comes closest. */
    async fetchProductRecommendations(productId: string): Promise<CommerceProduct[]> {
      const { categories } = await this.readProduct(productId);
      const filter = categories.slice(0, 1).map(({ id }) => categoryFilter(id));
      // One more, for the product itself may be among them.
      const found = bodyOf(await this.searchProducts({ filter, limit: MOST + 1 }), 'TODO');
      const products = found.results
        .filter(({ id }) => id !== productId)
        .slice(0, MOST)
        .map((projection) => normalizers.product(this.locale, this.variantOptions, projection));
      return runMiddleware(found, products, this.middleware.fetchProductRecommendations);
    }
  };
