/*
 * Ties the parts of a review instance's state to the adaptors that read and change them. Two are
 * entity adaptors, for reviews and for review lists; two are async adaptors, for loading a list
 * and for submitting a review.
 */
import { createEntityAdaptor } from '@framework/cellary';
import { createAsyncAdaptor } from '@framework/cellary/async';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import type { KeptReview, ReviewInstanceState, ReviewListState } from './records';

export interface InstancePlace<Root> extends DomainPlace<Root, ReviewInstanceState> {
  readonly instanceId: string;
}

export interface ReviewListPlace<Root> extends InstancePlace<Root> {
  readonly reviewListId: string;
}

/**
 * The reviews are kept once per instance under their reviewId, not inside the lists.
 */
export const createComponentAdaptor = <Root>({ lens, instanceId }: InstancePlace<Root>) =>
  createEntityAdaptor({
    idSelector: ({ reviewId }: KeptReview) => reviewId,
    lens: lens.extendWithPath('instances', 'entities', instanceId, 'reviewsData'),
  });

export const createReviewListEntityAdaptor = <Root>({ lens, instanceId }: InstancePlace<Root>) =>
  createEntityAdaptor({
    idSelector: ({ reviewListId }: ReviewListState) => reviewListId,
    lens: lens.extendWithPath('instances', 'entities', instanceId, 'reviewList'),
  });

/**
 * The lens ends inside an entry of reviewList, next to its id. Both ids go into the metadata, as
 * all lists share one action key and couldn't be told apart by it.
 */
export const createReviewListAsyncAdaptor = <Root>({
  lens,
  instanceId,
  reviewListId,
}: ReviewListPlace<Root>) =>
  createAsyncAdaptor({
    actionKey: 'review:reviewList.async',
    metadata: { instanceId, reviewListId },
    lens: lens.extendWithPath(
      'instances',
      'entities',
      instanceId,
      'reviewList',
      'entities',
      reviewListId,
      'reviewListData',
    ),
  });

/**
 * There is one submission state per instance, so a second submission shares it with the first.
 */
export const createSubmitReviewAsyncAdaptor = <Root>({ lens, instanceId }: InstancePlace<Root>) =>
  createAsyncAdaptor({
    actionKey: 'review:submitReview.async',
    metadata: { instanceId },
    lens: lens.extendWithPath('instances', 'entities', instanceId, 'submitReviewData'),
  });
