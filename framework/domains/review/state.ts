import { EMPTY_ENTITY_STATE } from '@framework/cellary';
import { createIdleState } from '@framework/cellary/async';
import type { InstanceContext } from '@framework/domains/machinery/domain-state';
import {
  createReviewInstanceActionCreators,
  createReviewListActionCreators,
  createSubmitReviewActionCreators,
  type ReviewListParameters,
} from './commands';
import type { ReviewInstanceState, ReviewListState, ReviewSource } from './records';

export const createReviewInstanceInitialState = (
  context: InstanceContext<ReviewSource>,
): ReviewInstanceState => ({
  instanceId: context.instanceId,
  implementationName: context.implementationName,
  actionCreators: {
    ...createReviewInstanceActionCreators(context),
    ...createSubmitReviewActionCreators(context),
  },
  reviewsData: EMPTY_ENTITY_STATE,
  submitReviewData: createIdleState(),
  reviewList: EMPTY_ENTITY_STATE,
});

export const createInitialReviewListState = (parameters: ReviewListParameters): ReviewListState => ({
  reviewListId: parameters.reviewListId,
  actionCreators: createReviewListActionCreators(parameters),
  reviewListData: createIdleState(),
});
