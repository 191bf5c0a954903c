import type { CommerceProduct, ReviewDetails, ReviewStats, ReviewSummary } from './records';

export interface ReviewQuery {
  /** Ids of products, as the review service knows them. */
  ids?: string | readonly string[];
  filter?: readonly string[];
  limit?: number;
  /** Counted from 1. */
  page?: number;
  sort?: string;
}

/** A review on its way to the service. */
export interface WriteReviewRequest {
  /** Whether the service only checks the review or also takes it. */
  actionType?: string;
  productId?: string;
  rating?: number;
  title?: string;
  reviewText?: string;
  isRecommended?: boolean;
  agreedToTermsAndConditions?: boolean;
  campaignId?: string;
  user?: string;
  userEmail?: string;
  userId?: string;
  userLocation?: string;
  userNickname?: string;
  /** Answers to the retailer's own questions. */
  additionalFields?: Record<string, string | null>;
  /** Ratings of single qualities. */
  additionalRatings?: Record<string, number | null>;
}

export interface WriteReviewResult {
  /** What the service has understood. */
  review?: {
    rating: number;
    title?: string;
    text?: string;
    isRecommended?: boolean | null;
    created?: string;
  };
  hasErrors: boolean;
  submissionId: string;
  /** How long it usually takes until a review is shown. */
  hoursToPost?: number;
  errors: { message?: string; code?: string }[];
}

/** A service that customers write their reviews in. */
export abstract class AbstractReviewDataSource {
  /** A list of one record for most services: the reviews of one product. */
  abstract fetchReviewDetails(query: ReviewQuery): Promise<ReviewDetails[]>;
  abstract fetchReviewSummary(query: ReviewQuery): Promise<ReviewSummary[]>;
  abstract fetchReviewStatistics(query: ReviewQuery): Promise<ReviewStats[]>;
  abstract writeReview(review: WriteReviewRequest): Promise<WriteReviewResult>;

  // Not every service has these two.
  async fetchQuestions(_query: ReviewQuery): Promise<unknown> {
    throw new Error('This review service has no questions');
  }
  async submitReviewFeedback(_feedback: object): Promise<unknown> {
    throw new Error('This review service takes no feedback');
  }

  /** The service's ids of products of the shop. The shop may keep them in another field than its own id. */
  productIdMapper(products: readonly CommerceProduct[], idField: keyof CommerceProduct = 'id'): string[] {
    return products.map((product) => String(product[idField] ?? ''));
  }
}

export type ReviewDataSource = AbstractReviewDataSource;
