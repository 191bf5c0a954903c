import { type CommerceDataSource, type Constructor, runMiddleware } from '@framework/commerce';
import type {
  CommerceProduct,
  CommerceProductIndex,
  CommerceProductQuery,
  CommerceSearchSuggestion,
} from '@framework/commerce/records';
import { type SearchIndex, searchApplication } from './search-index';

type ProductHit = Readonly<Record<string, unknown>>;

interface SuggestionHit {
  query?: string;
  popularity: number;
}

interface AlgoliaOptions {
  appId: string;
  apiKey: string;
  /** For the service's own client, such as other hosts. */
  searchOptions?: object;
  productIndexName: string;
  querySuggestionsIndexName?: string;
  /** The field of a hit that names the product, or what reads the name. */
  productIdAttribute: string | ((hit: ProductHit) => unknown);
}

const makeExtractor = (attribute: AlgoliaOptions['productIdAttribute']) =>
  typeof attribute === 'string' ? (hit: ProductHit) => hit[attribute] : attribute;

/** Finds the products of a shop in an index beside it. What they are and cost is the shop's to tell. */
export const AlgoliaMixin = <Base extends Constructor<CommerceDataSource>>(
  base: Base,
  options: AlgoliaOptions,
) =>
  class extends base {
    private readonly openIndex = searchApplication(options.appId, options.apiKey, options.searchOptions);
    readonly searchIndex = this.openIndex<ProductHit>(options.productIndexName);
    readonly queryIndex = options.querySuggestionsIndexName
      ? this.openIndex<SuggestionHit>(options.querySuggestionsIndexName)
      : undefined;
    readonly searchProductIdExtractor = makeExtractor(options.productIdAttribute);
    /** However the shop counts the pages of its listings. */
    readonly firstSearchPage = 1;

    // Own members, so that they also win over the operations of classes that extend this one.
    search = async (text?: string | null, query?: CommerceProductQuery): Promise<CommerceProductIndex> => {
      const keyword = text ?? query?.keyword;
      const answer = await this.searchResults(this.searchIndex, keyword, query);
      const ids = answer.hits.map(this.searchProductIdExtractor).filter((id) => typeof id === 'string');
      const result = {
        keyword,
        products: await this.fetchFound(ids),
        total: answer.nbHits,
        page: answer.page + 1,
        limit: answer.hitsPerPage,
      };
      return runMiddleware(answer, result, this.middleware?.search);
    };

    searchSuggestion = async (text: string): Promise<CommerceSearchSuggestion> => {
      const { hits } = this.queryIndex ? await this.searchResults(this.queryIndex, text) : { hits: [] };
      const queries = hits.map(({ query, popularity }) => ({ value: query || '', rank: popularity }));
      return { query: text, querySuggestions: { queries } };
    };

    /** Whatever is asked of an index. It counts its pages from 0. */
    searchResults<Hit>(index: SearchIndex<Hit>, text?: string, query: CommerceProductQuery = {}) {
      const { page, limit } = query;
      return index({ query: text, page: page ? page - 1 : undefined, hitsPerPage: limit });
    }

    private async fetchFound(ids: readonly string[]): Promise<CommerceProduct[]> {
      if (this.fetchProducts) return this.fetchProducts(ids);
      const fetchOne = (id: string) =>
        this.fetchProduct(id).catch((error: unknown) => {
          console.warn(`The shop doesn’t give ${id}, which the search has found`, error);
          return undefined;
        });
      return (await Promise.all(ids.map(fetchOne))).filter((product) => product !== undefined);
    }
  };
