/*
 * Reads reviews, figures and questions from Bazaarvoice and sends reviews and feedback to it.
 * Reads build their parameters from the query and go through one shared method, which fetches the
 * document, maps it and passes the result on to the middleware. The two writing calls post on
 * their own but end in the same middleware step. The client is set up once with the key and
 * version, which then go along with every request.
 */
import {
  AbstractReviewDataSource,
  type DataSourceMiddleware,
  type ReviewQuery,
  runMiddleware,
  type WriteReviewRequest,
  type WriteReviewResult,
} from '@framework/commerce';
import type { ReviewDetails, ReviewStats, ReviewSummary } from '@framework/commerce/records';
import { mapEach } from '@framework/map-each';
import { TLNetwork } from '@framework/network';
import { nullAsAbsent } from '@framework/null-as-absent';
import type {
  ProductDocument,
  ProductStatisticsDocument,
  QuestionsDocument,
  ReviewPageDocument,
  SubmissionDocument,
} from './bazaarvoice-documents';
import {
  questions,
  type ReviewQuestion,
  review,
  reviewStatistics,
  reviewSummary,
} from './bazaarvoice-mapping';
import {
  type ReviewFeedbackRequest,
  type ReviewFeedbackResult,
  submitReviewFeedbackParams,
  writeReview,
  writeReviewParams,
} from './bazaarvoice-submissions';
import { allIds, firstId } from './query-ids';

export interface BazaarvoiceConfig {
  endpoint: string;
  passkey: string;
  apiversion?: string;
  /**
   * Looked up by the name of the operation, such as fetchQuestions or writeReview.
   */
  middleware?: DataSourceMiddleware;
}

/** The filters of the query and the product's own. A builder's settings may hold a text in place of a list. */
const productFilter = (id: string, { filter }: ReviewQuery) => [
  ...new Set([...(Array.isArray(filter) ? filter : []), `ProductId:${id}`]),
];

/** Reviews and questions of the shoppers, kept by Bazaarvoice. */
export class BazaarvoiceDataSource extends AbstractReviewDataSource {
  readonly client: TLNetwork;
  readonly middleware: DataSourceMiddleware;

  constructor({ endpoint, passkey, apiversion, middleware = {} }: BazaarvoiceConfig) {
    super();
    this.client = new TLNetwork({
      baseURL: endpoint,
      params: { apiversion: apiversion || '5.4', passkey },
      // The service wants a list as one parameter for each entry.
      paramsSerializer: { encode: encodeURIComponent, indexes: null },
    });
    this.middleware = middleware;
  }

  /** The product whose reviews a query asks for. */
  idFromQuery(query: ReviewQuery): string {
    // Only fetchReviewDetails asks through this method, so overriding it changes the product for
    // details but not for the other reads. Without ids it gives an empty text.
    return firstId(query);
  }

  async fetchReviewDetails(query: ReviewQuery): Promise<ReviewDetails[]> {
    const id = this.idFromQuery(query);
    // Holds at least the product's own filter. More than one entry therefore means that the query
    // brought filters of its own, and only then are the filtered statistics asked for.
    const Filter = productFilter(id, query);
    // The || makes a limit of 0 fall back to 10 as well, which also keeps the Offset below in step
    // with the limit sent.
    const Limit = query.limit || 10;
    // Pages count from 1: page 3 with a limit of 20 gives the Offset 40. Page 0 or no page leaves
    // the Offset out.
    const params = {
      FilteredStats: Filter.length > 1 ? 'Reviews' : undefined,
      Filter,
      Include: 'Products',
      Stats: 'Reviews',
      Limit,
      Sort: query.sort,
      Offset: query.page ? Limit * (query.page - 1) : undefined,
    };
    return this.read('fetchReviewDetails', '/data/reviews.json', params, (page: ReviewPageDocument) => {
      // Products are keyed by id. When the one asked for is missing, the reviews are still
      // returned, with undefined statistics.
      const product = page.Includes?.Products?.[id];
      return [
        {
          id,
          reviews: mapEach(page.Results, review),
          statistics: product && reviewStatistics(product),
          page: page.Offset / page.Limit + 1,
          limit: page.Limit,
          total: page.TotalResults,
        },
      ];
    });
  }

  async fetchReviewSummary(query: ReviewQuery): Promise<ReviewSummary[]> {
    const id = firstId(query);
    // Answers with an empty list before any request is made.
    if (!id) return [];
    const params = { Filter: productFilter(id, query), Stats: 'Reviews' };
    type Document = { Results: { ProductStatistics: ProductStatisticsDocument }[] };
    return this.read('fetchReviewSummary', '/data/statistics.json', params, ({ Results }: Document) =>
      mapEach(Results, ({ ProductStatistics }) => reviewSummary(ProductStatistics)),
    );
  }

  async fetchReviewStatistics(query: ReviewQuery): Promise<ReviewStats[]> {
    // Unlike the other reads, this one covers all ids of the query: S1 and S2 become id:S1 and
    // id:S2, sent as two Filter parameters.
    const Filter = allIds(query).map((id) => `id:${id}`);
    // Without a filter the service would answer with products that nobody asked for.
    if (Filter.length === 0) return [];
    const params = { Filter, Stats: 'Reviews' };
    type Document = { Results: ProductDocument[] };
    return this.read('fetchReviewStatistics', '/data/products.json', params, ({ Results }: Document) =>
      mapEach(Results, reviewStatistics),
    );
  }

  override async fetchQuestions(query: ReviewQuery): Promise<ReviewQuestion[]> {
    // Include brings the answers along in the same document. The mapping needs them there to turn
    // answer ids into texts.
    const params = { Filter: `ProductId:${firstId(query)}`, Include: 'Answers' };
    return this.read<QuestionsDocument, ReviewQuestion[]>(
      'fetchQuestions',
      '/data/questions.json',
      params,
      questions,
    );
  }

  async writeReview(request: WriteReviewRequest): Promise<WriteReviewResult> {
    // The review travels in the query parameters, and the body is left undefined.
    const { data } = await this.client.post<SubmissionDocument>('data/submitreview.json', undefined, {
      params: writeReviewParams(request),
    });
    // The mapping runs before the middleware, so an answer without review or errors throws and the
    // middleware never sees it.
    return runMiddleware(data, writeReview(data), this.middleware.writeReview);
  }

  /**
   * Unlike a review, the feedback goes in the body, declared as form data. Errors of the service
   * are returned in the result, as an empty list when there are none.
   */
  override async submitReviewFeedback(request: ReviewFeedbackRequest): Promise<ReviewFeedbackResult> {
    const { data } = await this.client.post<{ Errors?: unknown[] }>(
      'data/submitfeedback.json',
      submitReviewFeedbackParams(request),
      {
        headers: {
          'Content-Type': 'application/x-www-form-urlencoded',
          Accept: 'text/html;charset=utf-8',
        },
      },
    );
    return runMiddleware(data, { errors: data.Errors ?? [] }, this.middleware.submitReviewFeedback);
  }

  /**
   * The shared path of the reads. The operation must be the name under which the middleware is
   * registered, since it is the key for the lookup below.
   */
  protected async read<Document, Result>(
    operation: string,
    path: string,
    params: object,
    map: (document: Document) => Result,
  ): Promise<Result> {
    const { data } = await this.client.get<Document>(path, { params });
    // The mapping gets the document after nullAsAbsent, while the middleware gets the document as
    // it was received, next to the mapped result.
    return runMiddleware(data, map(nullAsAbsent(data)), this.middleware[operation]);
  }
}
