/*
 * Adds product search to an adapter class: the query is translated, sent through the sdk, and the
 * normalized answer is passed on to the search middleware.
 */
import { type Constructor, runMiddleware } from '@framework/commerce';
import type {
  CommerceProductIndex,
  CommerceProductQuery,
  CommerceSearchSuggestion,
} from '@framework/commerce/records';
import type { Base } from './base';
import * as denormalizers from './denormalizers';
import * as normalizers from './normalizers';

export const ProductSearchDataMixin = <Source extends Constructor<Base>>(base: Source) =>
  class extends base {
    async search(keyword: string, query?: CommerceProductQuery): Promise<CommerceProductIndex> {
      // A limit in the query replaces 20 because it is spread later, and keyword comes last so
      // that the argument wins.
      const whole = { limit: 20, ...query, keyword };
      const answer = await this.sdk.search(denormalizers.search(whole, this.extraAccessScopes));
      return runMiddleware(answer, normalizers.search(answer, whole), this.middleware.search);
    }

    /** The shop suggests nothing. */
    searchSuggestion(_text: string): Promise<CommerceSearchSuggestion> {
      return Promise.reject('Not Implemented');
    }
  };
