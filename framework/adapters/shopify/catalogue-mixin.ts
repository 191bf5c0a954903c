/*
 * Adds reading of products, listings and collections to a data source class. Public methods take
 * either a shop id or a handle, choose the query that fits, turn the answer into commerce records
 * and pass both raw answer and record through the middleware of the same name. The protected
 * methods are called through the instance, so a subclass can override them and change what the
 * public ones return.
 */
import { type Constructor, type QueryRecord, runMiddleware } from '@framework/commerce';
import type {
  CommerceCategory,
  CommerceProduct,
  CommerceProductIndex,
  CommerceProductQuery,
} from '@framework/commerce/records';
import type { Base } from './base';
import * as denormalizers from './denormalizers';
import { isGid } from './gid';
import * as normalizers from './normalizers';
import { flagsOf, listingFlagsOf } from './scopes';
import { ShopifyAPIError } from './shopify-api-error';
import type { CategoryFragment, ProductFragment } from './storefront/generated/types';

/** As many as the shop gives in one answer. */
const PAGE_SIZE = 250;

const ALL = 'All Categories';

export const ProductCatalogDataMixin = <Source extends Constructor<Base>>(base: Source) =>
  class extends base {
    /**
     * A handle works as well as an id. An id that belongs to something else, such as a collection,
     * counts as no product and throws.
     */
    async fetchProduct(id: string): Promise<CommerceProduct> {
      const node = await this.readProduct(id);
      if (!node) throw new ShopifyAPIError('No product was returned', { id, productResponse: undefined });
      return runMiddleware({ node }, normalizers.product(node), this.middleware.fetchProduct);
    }

    /**
     * The result can be shorter than the input: handles are dropped with a warning, and ids that
     * lead to no product are skipped silently. Don't match the two lists by position.
     */
    async fetchProducts(productIds: readonly string[]): Promise<CommerceProduct[]> {
      const ids = productIds.filter((id) => this._isResourceId(id));
      if (ids.length < productIds.length) {
        const invalidIds = productIds.filter((id) => !this._isResourceId(id));
        console.warn('Fetching multiple products by handle is not supported', { invalidIds });
      }
      const flags = listingFlagsOf(this.extraAccessScopes, this.expansions.productIndex);
      const answer = await this.sdk.productsByIds({ ids, ...flags });
      const products = answer.nodes.flatMap((node) =>
        node?.__typename === 'Product' ? normalizers.basicProduct(node) : [],
      );
      return runMiddleware(answer, products, this.middleware.fetchProducts);
    }

    async fetchProductIndex(query: CommerceProductQuery): Promise<CommerceProductIndex> {
      const { categoryId, handle } = query;
      // A categoryId that isn't a shop id is taken for a handle, unless a handle is given as well:
      // 'clothing' becomes { categoryId: undefined, handle: 'clothing' }.
      const whole = this._isResourceId(categoryId)
        ? query
        : { ...query, categoryId: undefined, handle: handle ?? categoryId };
      const node = await this.readListing(whole);
      if (!node) {
        throw new ShopifyAPIError('No product index was returned', { query, productIndexResponse: node });
      }
      const index = normalizers.productIndex(node, whole);
      return runMiddleware({ node }, index, this.middleware.fetchProductIndex);
    }

    /** The collections of the shop have no order of their own: without an id they all stand in one. */
    async fetchCategory(categoryId?: string, query: QueryRecord = {}): Promise<CommerceCategory> {
      const id = categoryId ?? query.id;
      // Without a limit, Number gives NaN, which _fetchAllCategories treats like 0: no limit.
      const found = id
        ? await this._fetchCategoryById(String(id))
        : await this._fetchAllCategories(0, Number(query.limit));
      const categories = found.map(normalizers.category);
      // With an id the list has exactly one entry, as a failed lookup has thrown before. Without
      // one, the empty list makes the default apply, which holds all categories as its children.
      const [category = { id: '', handle: '', title: ALL, categories }] = id ? categories : [];
      return runMiddleware(found, category, this.middleware.fetchCategory);
    }

    /** Tells the shop's ids from the names in addresses. */
    protected _isResourceId(id?: string): boolean {
      return isGid(id);
    }

    protected async _fetchCategoryById(id: string): Promise<CategoryFragment[]> {
      const answer = this._isResourceId(id)
        ? await this.sdk.category({ id })
        : await this.sdk.categoryByHandle({ handle: id });
      // The two queries answer under different keys, and the key tells which one was sent.
      const found = 'node' in answer ? answer.node : answer.collectionByHandle;
      if (found?.__typename === 'Collection') return [found];
      throw new ShopifyAPIError('No category was returned', { id, response: answer });
    }

    /** Reads page after page, as far as the limit if there is one. Those before the cursor count too. */
    protected async _fetchAllCategories(
      countBefore = 0,
      limit?: number,
      cursor?: string,
    ): Promise<CategoryFragment[]> {
      const found: CategoryFragment[] = [];
      let after = cursor;
      for (;;) {
        // With a limit of 300 and nothing before, the first round asks for 250 and the second for
        // 50; then 0 are left and the loop ends, even if the shop has more.
        const left = (limit || Number.POSITIVE_INFINITY) - countBefore - found.length;
        if (left < 1) return found;
        const first = Math.min(PAGE_SIZE, left);
        const { edges, pageInfo } = (await this.sdk.allCategories({ first, after })).collections;
        found.push(...edges.map(({ node }) => node));
        if (!pageInfo.hasNextPage) return found;
        // The next page starts after the last entry of this one.
        after = edges.at(-1)?.cursor;
      }
    }

    private async readProduct(id: string): Promise<ProductFragment | undefined> {
      const flags = flagsOf(this.extraAccessScopes);
      if (!this._isResourceId(id)) {
        return (await this.sdk.productByHandle({ handle: id, ...flags })).productByHandle ?? undefined;
      }
      const { node } = await this.sdk.product({ id, ...flags });
      // A node can be of any type that has an id, so the type is checked before it passes as a
      // product.
      return node?.__typename === 'Product' ? node : undefined;
    }

    /** Without a collection, all products stand in one that isn't there. */
    private async readListing(query: CommerceProductQuery) {
      const { extraAccessScopes, expansions } = this;
      const variables = denormalizers.fetchProductIndex(query, extraAccessScopes, expansions.productIndex);
      // The denormalizer decides by the shape of its result: variables with a handle key ask for
      // one collection, others for the products of the whole shop.
      if ('handle' in variables) return (await this.sdk.productIndex(variables)).collection;
      const { products } = await this.sdk.products(variables);
      const metafields = this.isLaterVersion ? [] : { edges: [] };
      return { id: '', handle: '', title: ALL, description: '', updatedAt: '', metafields, products };
    }
  };
