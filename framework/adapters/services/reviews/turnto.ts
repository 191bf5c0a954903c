/*
 * Answers review queries over HTTP with one client that sends the key along as a bearer token.
 * Review lists go by the first id of a query and fail without one. Summaries and statistics share
 * one request for all ids and differ only in how its answer is mapped.
 */
import { AbstractReviewDataSource, type ReviewQuery, type WriteReviewResult } from '@framework/commerce';
import type { ReviewDetails, ReviewStats, ReviewSummary } from '@framework/commerce/records';
import { TLNetwork } from '@framework/network';
import { allIds, firstId } from './query-ids';
import {
  type ProductDocument,
  type ReviewDocument,
  review,
  reviewStatistics,
  reviewSummary,
} from './turnto-mapping';

export interface TurnToConfig {
  /** Ends with a slash. */
  endpoint: string;
  /** Ends with a slash, too. */
  version?: string;
  key: string;
}

/** Reviews of the shoppers, kept by TurnTo. They are read only. */
export class TurnToDataSource extends AbstractReviewDataSource {
  readonly client: TLNetwork;

  /**
   * The parts of the address are joined as plain text, so the slashes at their ends matter. An
   * empty `version` falls back to `v1.1/` as well, because of `||`.
   */
  constructor({ endpoint, version, key }: TurnToConfig) {
    super();
    this.client = new TLNetwork({
      baseURL: endpoint + (version || 'v1.1/'),
      headers: { Authorization: `Bearer ${key}` },
    });
  }

  async fetchReviewDetails(query: ReviewQuery): Promise<ReviewDetails[]> {
    const sku = firstId(query);
    if (!sku) throw new Error('No id provided');
    const { data } = await this.client.get<{ reviews: ReviewDocument[] }>('/reviews', { params: { sku } });
    return [{ id: sku, reviews: data.reviews.map((document, index) => review(document, index, sku)) }];
  }

  async fetchReviewSummary(query: ReviewQuery): Promise<ReviewSummary[]> {
    return (await this.readProducts(query)).map(reviewSummary);
  }

  async fetchReviewStatistics(query: ReviewQuery): Promise<ReviewStats[]> {
    return (await this.readProducts(query)).map(reviewStatistics);
  }

  async writeReview(): Promise<WriteReviewResult> {
    throw new Error('Not implemented');
  }

  /**
   * The ids `A` and `B` are asked for together as `A,B`. Without ids the joined text is empty, and
   * the answer is an empty list with no request sent.
   */
  private async readProducts(query: ReviewQuery): Promise<ProductDocument[]> {
    const sku = allIds(query).join(',');
    if (!sku) return [];
    return (await this.client.get<ProductDocument[]>('/products/ugc_summary', { params: { sku } })).data;
  }
}
