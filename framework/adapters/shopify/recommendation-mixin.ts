/*
 * Adds a fetchProductRecommendations that rejects with a plain string instead of an Error, so
 * whoever catches it finds no message property.
 */
import type { Constructor } from '@framework/commerce';
import type { CommerceProduct } from '@framework/commerce/records';
import type { Base } from './base';

/** The shop recommends nothing. */
export const ProductRecommendationMixin = <Source extends Constructor<Base>>(base: Source) =>
  class extends base {
    fetchProductRecommendations(_productId: string): Promise<CommerceProduct[]> {
      return Promise.reject('Not Implemented');
    }
  };
