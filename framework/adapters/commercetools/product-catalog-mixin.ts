/*
 * Adds the reading of categories, products and listings to a data source class. Requests go
 * through the client and helpers of the base class, and the normalizers turn the answers into
 * records in the shop's locale. Hooks then get the raw answer together with the finished record. A
 * keyword search is a listing with a keyword, so it passes through fetchProductIndex and its hook
 * as well.
 */
import type { Category, CategoryPagedQueryResponse } from '@commercetools/platform-sdk';
import { path } from '@framework/adapters/paths';
import { type Constructor, type QueryRecord, runMiddleware } from '@framework/commerce';
import type {
  CommerceCategory,
  CommerceProduct,
  CommerceProductIndex,
  CommerceProductQuery,
  CommerceSearchSuggestion,
} from '@framework/commerce/records';
import { STATIC_CATEGORY_ID } from '@framework/commerce/static-category-id';
import type { Base } from './base';
import { unsupported } from './failures';
import * as normalizers from './normalizers';
import { categoryFilter, childrenOf, idFilter, offsetOf, topLevel } from './queries';

export const ProductCatalogMixin = <Source extends Constructor<Base>>(base: Source) =>
  class extends base {
    /** One category with its children, a page of them if asked so. */
    async fetchCategory(categoryId?: string, query: QueryRecord = {}): Promise<CommerceCategory> {
      // The argument goes before the id in the query. If both are absent or empty, the root is
      // meant.
      const id = String(categoryId || query.id || STATIC_CATEGORY_ID.root);
      const isTop = id === STATIC_CATEGORY_ID.root;
      // The root is an id of the app alone, so nothing is requested for it: the normalizer gets
      // undefined, and the children are the categories without a parent.
      const category = isTop
        ? undefined
        : (await this.client.send<Category>('get', path`/categories/${id}`)).data;
      // The limit goes out as it came, and the offset follows from it: page 2 with a limit of 20
      // starts at 40. Without a page or a limit there is no offset.
      const { data: subcategories } = await this.client.send<CategoryPagedQueryResponse>(
        'get',
        '/categories',
        {
          query: {
            where: isTop ? topLevel : childrenOf(id),
            limit: query.limit,
            sort: 'orderHint',
            offset: offsetOf(query),
          },
        },
      );
      return runMiddleware(
        { category, subcategories },
        normalizers.category(this.locale, category, subcategories),
        this.middleware.fetchCategory,
      );
    }

    async fetchProduct(productId: string): Promise<CommerceProduct> {
      return this.deliver(await this.readProduct(productId), normalizers.product, 'fetchProduct');
    }

    async fetchProductIndex(query: CommerceProductQuery): Promise<CommerceProductIndex> {
      const { categoryId, productIds, sortBy, keyword, limit, tags, handle } = query;
      // Neither tags nor a handle narrows the listing. The query goes on without them.
      if (tags) console.warn('tags product query option is not supported.');
      if (handle) console.warn('handle product query option is not supported.');
      // An empty list of ids adds no filter, just like an absent one. An empty keyword or sort
      // order becomes undefined. The name of the text parameter carries the locale, such as
      // text.en for 'en'.
      const { data } = await this.searchProducts({
        filter: [
          ...(categoryId ? [categoryFilter(categoryId)] : []),
          ...(productIds?.length ? [idFilter(productIds)] : []),
        ],
        sort: sortBy || undefined,
        [`text.${this.locale}`]: keyword || undefined,
        limit,
        offset: offsetOf(query),
      });
      // The normalizer gets the query beside the answer, while the hook sees only the answer and
      // the record.
      const index = normalizers.productIndex(this.locale, this.variantOptions, data, query);
      return runMiddleware(data, index, this.middleware.fetchProductIndex);
    }

    search(keyword: string, query: CommerceProductQuery = {}): Promise<CommerceProductIndex> {
      // The keyword is spread last, so it replaces one that the query already has.
      return this.fetchProductIndex({ ...query, keyword });
    }

    searchSuggestion(_text: string): Promise<CommerceSearchSuggestion> {
      return unsupported();
    }
  };
