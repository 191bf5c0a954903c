import { path, queryString } from '@framework/adapters/paths';
import { isListOf } from '@framework/adapters/shapes';
import { type Constructor, type QueryRecord, runMiddleware } from '@framework/commerce';
import type {
  CommerceCategory,
  CommerceProduct,
  CommerceProductIndex,
  CommerceProductQuery,
  CommercePromotion,
  CommerceSearchSuggestion,
} from '@framework/commerce/records';
import { STATIC_CATEGORY_ID } from '@framework/commerce/static-category-id';
import { isRecord } from '@framework/is-record';
import type { DemandwareBase } from './demandware-base';
import { DemandwareDenormalizer } from './denormalizer';
import type {
  CategoryDocument,
  ProductDocument,
  ProductSearchDocument,
  PromotionDocument,
  SearchSuggestionDocument,
} from './mapping/documents';
import { DemandwareNormalizer } from './normalizer';

/** An app's hook may have changed anything, and every listing relies on this. */
const isProductIndex = (value: unknown) => isRecord(value) && isListOf(isRecord)(value.products);

export const ProductCatalogMixin = <Base extends Constructor<DemandwareBase>>(base: Base) =>
  class extends base {
    /** Several ids may be joined by commas. */
    async fetchCategory(
      categoryId = STATIC_CATEGORY_ID.root,
      query: QueryRecord = {},
    ): Promise<CommerceCategory> {
      const ids = categoryId.split(',').map(encodeURIComponent).join(',');
      const document = await this.fetchDocument<CategoryDocument>(
        `/categories/${ids}${queryString({ levels: 2, ...query })}`,
      );
      return runMiddleware(document, DemandwareNormalizer.category(document), this.middleware.fetchCategory);
    }

    async fetchProduct(productId: string): Promise<CommerceProduct> {
      const expand = [...this.productExtraFields, 'set_products'].join(',');
      const document = await this.fetchDocument<ProductDocument>(
        `${path`/products/${productId}`}?expand=${expand}`,
      );
      const product = DemandwareNormalizer.product(document, this.storeCurrencyCode);
      return runMiddleware(document, product, this.middleware.fetchProduct);
    }

    async fetchProductIndex(query: CommerceProductQuery): Promise<CommerceProductIndex> {
      const document = await this.fetchDocument<ProductSearchDocument>(
        '/product_search',
        DemandwareDenormalizer.productQuery(query),
      );
      const index = DemandwareNormalizer.productIndex(document, query, this.storeCurrencyCode);
      // A hit tells too little of its product.
      if (document.hits?.length) {
        index.products = await this.fetchProducts(document.hits.map(this.masterToVariantProductId));
      }
      const result = await runMiddleware(document, index, this.middleware.fetchProductIndex);
      if (!isProductIndex(result)) throw new Error('Data is malformed');
      return result;
    }

    search(keyword: string, query: CommerceProductQuery = {}): Promise<CommerceProductIndex> {
      return this.fetchProductIndex({ ...query, keyword });
    }

    async searchSuggestion(text: string): Promise<CommerceSearchSuggestion> {
      return DemandwareNormalizer.searchSuggestion(
        await this.fetchDocument<SearchSuggestionDocument>('/search_suggestion', { q: text }),
      );
    }

    async fetchProductPromotion(promotionId: string): Promise<CommercePromotion> {
      const document = await this.fetchDocument<PromotionDocument>(path`/promotions/${promotionId}`);
      const promotion = DemandwareNormalizer.productPromotion(document);
      return runMiddleware(document, promotion, this.middleware.fetchProductPromotion);
    }
  };
