/*
 * Reads reviews and figures from PowerReviews, which answers with products in one shape for both
 * subjects. Each public read picks the ids and the subject, lets the private method fetch the
 * products, and maps them one by one. Details and statistics take the first product only, while
 * the summary asks for all in one request.
 */
import { AbstractReviewDataSource, type ReviewQuery, type WriteReviewResult } from '@framework/commerce';
import type { ReviewDetails, ReviewStats, ReviewSummary } from '@framework/commerce/records';
import { TLNetwork } from '@framework/network';
import {
  type ProductDocument,
  reviewDetails,
  reviewStatistics,
  reviewSummary,
} from './power-reviews-mapping';
import { allIds, firstId } from './query-ids';

export interface PowerReviewsConfig {
  /** Ends with a slash. */
  endpoint: string;
  merchantId: string;
  locale?: string;
  apikey: string;
}

/** Reviews of the shoppers, kept by PowerReviews. They are read only. */
export class PowerReviewsDataSource extends AbstractReviewDataSource {
  readonly client: TLNetwork;

  /**
   * Merchant and locale are part of the base address: merchant 7 without a locale gives
   * m/7/l/en_US/. An empty locale falls back in the same way.
   */
  constructor({ endpoint, merchantId, locale, apikey }: PowerReviewsConfig) {
    super();
    this.client = new TLNetwork({
      baseURL: `${endpoint}m/${merchantId}/l/${locale || 'en_US'}/`,
      params: { apikey },
    });
  }

  async fetchReviewDetails(query: ReviewQuery): Promise<ReviewDetails[]> {
    return (await this.read([firstId(query)], 'reviews')).map(reviewDetails);
  }

  async fetchReviewSummary(query: ReviewQuery): Promise<ReviewSummary[]> {
    return (await this.read(allIds(query), 'snippet')).map(reviewSummary);
  }

  async fetchReviewStatistics(query: ReviewQuery): Promise<ReviewStats[]> {
    return (await this.read([firstId(query)], 'reviews')).map(reviewStatistics);
  }

  async writeReview(): Promise<WriteReviewResult> {
    throw new Error('Not implemented');
  }

  private async read(ids: readonly string[], subject: 'reviews' | 'snippet'): Promise<ProductDocument[]> {
    // Each id is encoded before joining, so the commas between ids stay separators and a slash
    // within an id can't split the path: a/b?x becomes a%2Fb%3Fx.
    const list = ids.map(encodeURIComponent).join(',');
    // Covers no ids as well as the single empty text that firstId gives, as both join to an empty
    // text. No request is made then.
    if (!list) return [];
    const { data } = await this.client.get<{ results: ProductDocument[] }>(`/product/${list}/${subject}`);
    return data.results;
  }
}
