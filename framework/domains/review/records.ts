import type { EntityState } from '@framework/cellary';
import type { AsyncState } from '@framework/cellary/async';
import type { Review, ReviewDetails } from '@framework/commerce/records';
import {
  createDomainInitialState,
  type DomainState,
  type InstanceState,
} from '@framework/domains/machinery/domain-state';
import type {
  createReviewInstanceActionCreators,
  createReviewListActionCreators,
  createSubmitReviewActionCreators,
} from './commands';

export interface ReviewListQuery {
  limit?: number;
  /** Counted from 1. */
  page?: number;
  sortBy?: string;
}

/** A review as a published screen has it from the shopper. */
export interface ReviewInput {
  /** Names the product, as the id of its reviews does. */
  listId?: string;
  productTitle?: string;
  productUrl?: string;
  rating?: number;
  title?: string;
  body?: string;
  reviewerDisplayName?: string;
  email?: string;
}

/** Where the domain has its reviews from, and where it sends new ones. */
export interface ReviewSource {
  fetchReviewList(request: { id: string; query?: ReviewListQuery }): Promise<ReviewDetails>;
  /** Rejects what the service doesn't take. */
  createReview(review: ReviewInput): Promise<unknown>;
}

export interface ReviewListState {
  readonly reviewListId: string;
  readonly actionCreators: ReturnType<typeof createReviewListActionCreators>;
  readonly reviewListData: AsyncState<ReviewDetails>;
}

export interface KeptReview extends Partial<Review> {
  readonly reviewId: string;
}

export interface ReviewInstanceState extends InstanceState {
  readonly actionCreators: ReturnType<typeof createReviewInstanceActionCreators> &
    ReturnType<typeof createSubmitReviewActionCreators>;
  /** For reviews that an app keeps by itself. The domain leaves those it reads in their lists. */
  readonly reviewsData: EntityState<KeptReview>;
  /** What the service has answered to the last review. */
  readonly submitReviewData: AsyncState<unknown>;
  readonly reviewList: EntityState<ReviewListState>;
}

export const reviewDomainInitialState: DomainState<ReviewInstanceState> = createDomainInitialState('review');
