import { type ActionReducer, combineActionReducers, matches, on } from '@framework/cellary';
import { commandsOf } from '@framework/domains/machinery/commands';
import { createDomainReducer } from '@framework/domains/machinery/domain-reducer';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { routeByIds } from '@framework/domains/machinery/route-by-ids';
import {
  createReviewListAsyncAdaptor,
  createReviewListEntityAdaptor,
  createSubmitReviewAsyncAdaptor,
  type InstancePlace,
  type ReviewListPlace,
} from './adaptors';
import { createReviewInstanceActionSpecifiers } from './commands';
import type { ReviewInstanceState, ReviewSource } from './records';
import { createInitialReviewListState, createReviewInstanceInitialState } from './state';

/** Lets the review lists of an instance come and go. */
export function createReviewInstanceReducer<Root>(place: InstancePlace<Root>): ActionReducer<Root> {
  const { addReviewListData, removeReviewListData } = createReviewInstanceActionSpecifiers(place);
  const { addOne, removeOne } = createReviewListEntityAdaptor(place).lensedReducers;
  return combineActionReducers(
    on(matches(addReviewListData), ({ payload }) => addOne(createInitialReviewListState(payload))),
    on(matches(removeReviewListData), ({ payload }) => removeOne(payload.reviewListId)),
  );
}

export const createReviewListReducers = <Root>(place: ReviewListPlace<Root>): ActionReducer<Root> =>
  createReviewListAsyncAdaptor(place).combinedReducer;

export const createSubmitReviewReducers = <Root>(place: InstancePlace<Root>): ActionReducer<Root> =>
  createSubmitReviewAsyncAdaptor(place).combinedReducer;

/** Keeps what has come of the last review of each instance. */
export const createSubmitReviewReducer = <Root>({
  lens,
}: DomainPlace<Root, ReviewInstanceState>): ActionReducer<Root> =>
  routeByIds(['instanceId'], (ids) => createSubmitReviewReducers({ lens, ...ids }));

export const createReviewDomainReducer = <Root>({
  lens,
}: DomainPlace<Root, ReviewInstanceState>): ActionReducer<Root> =>
  combineActionReducers(
    routeByIds(['instanceId', 'reviewListId'], (ids) => createReviewListReducers({ lens, ...ids })),
    createSubmitReviewReducer({ lens }),
    routeByIds(['instanceId'], (ids) => createReviewInstanceReducer({ lens, ...ids })),
    createDomainReducer({
      ...commandsOf<ReviewSource>('review'),
      lens,
      createInstanceInitialState: createReviewInstanceInitialState,
    }),
  );
