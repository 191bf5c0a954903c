import { combineEffects, type Effect, matches } from '@framework/cellary';
import { createDomainEffect } from '@framework/domains/machinery/domain-effect';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { effectPerId } from '@framework/domains/machinery/effect-per-id';
import { failureText } from '@framework/domains/machinery/failure-text';
import {
  createReviewListAsyncAdaptor,
  createSubmitReviewAsyncAdaptor,
  type InstancePlace,
  type ReviewListPlace,
} from './adaptors';
import {
  createReviewListActionSpecifiers,
  createSubmitReviewActionSpecifiers,
  type ReviewListRequest,
  type ReviewSubmission,
} from './commands';
import type { ReviewInstanceState } from './records';

export const createReviewListEffect = <Root>(place: ReviewListPlace<Root>): Effect<Root> =>
  createReviewListAsyncAdaptor(place).createEffect({
    when: matches(createReviewListActionSpecifiers(place).fetchReviewList),
    do: ({ instance, reviewListId, query }: ReviewListRequest) =>
      instance.fetchReviewList({ id: reviewListId, query }),
    mapOnFail: failureText,
  });

export const createSubmitReviewEffect = <Root>(place: InstancePlace<Root>): Effect<Root> =>
  createSubmitReviewAsyncAdaptor(place).createEffect({
    when: matches(createSubmitReviewActionSpecifiers(place).submitReview),
    do: ({ instance, reviewInput }: ReviewSubmission) => instance.createReview(reviewInput),
    mapOnFail: failureText,
  });

export const createReviewInstanceEffect = <Root>(place: InstancePlace<Root>): Effect<Root> =>
  combineEffects(
    createSubmitReviewEffect(place),
    effectPerId(
      (state) => place.lens.get(state)?.instances.entities[place.instanceId]?.reviewList.ids,
      (reviewListId) => createReviewListEffect({ ...place, reviewListId }),
    ),
  );

export const createReviewDomainEffect = <Root>({
  lens,
}: DomainPlace<Root, ReviewInstanceState>): Effect<Root> =>
  createDomainEffect({
    domainName: 'review',
    createInstanceEffect: (instanceId) => createReviewInstanceEffect({ lens, instanceId }),
  });
