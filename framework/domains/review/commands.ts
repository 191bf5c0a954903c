/*
 * Defines the commands of the review domain: adding and removing lists, fetching a list and
 * submitting a review. The creators are bound to an instance and its source, so a caller passes
 * just what varies, and an effect finds in the payload whatever it needs for the call.
 */
import { createActionCreator } from '@framework/cellary';
import { specifiersOf } from '@framework/domains/machinery/commands';
import type { ReviewInput, ReviewListQuery, ReviewSource } from './records';

/**
 * The values are action keys, not creators; the creators below are made with them.
 */
export const INSTANCE_ACTION_CREATORS = {
  addReviewListData: 'review:instance:addReviewListData',
  removeReviewListData: 'review:instance:removeReviewListData',
} as const;

interface InstanceParameters {
  instanceId: string;
  instance: ReviewSource;
}

export interface ReviewListParameters extends InstanceParameters {
  reviewListId: string;
}

export interface ReviewListRequest extends ReviewListParameters {
  query?: ReviewListQuery;
}

export interface ReviewSubmission extends InstanceParameters {
  reviewInput: ReviewInput;
}

/**
 * The metadata holds the id alone and the source stays out of it, so an action can be matched by
 * plain strings.
 */
export function createReviewInstanceActionCreators({ instanceId, instance }: InstanceParameters) {
  const metadata = { instanceId };
  return {
    addReviewListData: createActionCreator({
      actionKey: INSTANCE_ACTION_CREATORS.addReviewListData,
      metadata,
      // The payload has the shape that createReviewListActionCreators takes, so a new list can be
      // given its own commands from it.
      callback: (reviewListId: string): ReviewListParameters => ({ instanceId, reviewListId, instance }),
    }),
    removeReviewListData: createActionCreator({
      actionKey: INSTANCE_ACTION_CREATORS.removeReviewListData,
      metadata,
      callback: (reviewListId: string) => ({ instanceId, reviewListId }),
    }),
  };
}

export const createSubmitReviewActionCreators = (context: InstanceParameters) => ({
  submitReview: createActionCreator({
    actionKey: 'review:submitReview',
    metadata: { instanceId: context.instanceId },
    // The payload is wrapped in a tuple of one, as in fetchReviewList, while the add and remove
    // commands return theirs bare.
    callback: (reviewInput: ReviewInput): [ReviewSubmission] => [{ ...context, reviewInput }],
  }),
});

export function createReviewListActionCreators(parameters: ReviewListParameters) {
  const { instanceId, reviewListId } = parameters;
  return {
    fetchReviewList: createActionCreator({
      actionKey: 'review:reviewList:fetchReviewList',
      metadata: { instanceId, reviewListId },
      // Without an argument the key "query" is still there, with undefined as its value.
      callback: (query?: ReviewListQuery): [ReviewListRequest] => [{ ...parameters, query }],
    }),
  };
}

/**
 * Derived from the creators, so that keys and metadata are written down once and what is matched
 * can't drift from what is dispatched.
 */
export const createReviewInstanceActionSpecifiers = specifiersOf(createReviewInstanceActionCreators);
export const createSubmitReviewActionSpecifiers = specifiersOf(createSubmitReviewActionCreators);
export const createReviewListActionSpecifiers = specifiersOf(createReviewListActionCreators);
