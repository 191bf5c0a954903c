/*
 * Listens for the three event commands, calls the matching method of the source that the command
 * carries, and reports the outcome through the dispatch adaptor. The reducer built on the same
 * adaptor then stores it as the instance's `analyticsEvent`. The three share one slot, so it tells
 * how the latest outcome went, not which kind of event it was.
 */
import { combineEffects, type Effect, matches } from '@framework/cellary';
import { createDomainEffect } from '@framework/domains/machinery/domain-effect';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { failureText } from '@framework/domains/machinery/failure-text';
import { createAnalyticsDispatchAdaptor, type InstancePlace } from './adaptors';
import { type ClickReport, createDispatchAnalyticsEventActionSpecifiers, type EventReport } from './commands';
import type { AnalyticsInstanceState } from './records';

/** Hands the events of an instance to what counts them. There is no answer to keep. */
export function createAnalyticsEventsDispatcherEffect<Root>(place: InstancePlace<Root>): Effect<Root> {
  const { createEffect } = createAnalyticsDispatchAdaptor(place);
  const commands = createDispatchAnalyticsEventActionSpecifiers(place);
  const outcome = {
    // Undefined, as `?.` gives where the source lacks the method, falls back to the default text,
    // so such an event still ends as a success.
    mapOnSuccess:
      () =>
      (payload = '') =>
        payload,
    mapOnFail: failureText,
  };
  return combineEffects(
    createEffect({
      when: matches(commands.dispatchAnalyticsClickEvent),
      // `async` matters even without an `await`: a source that throws at once becomes a rejection,
      // which `mapOnFail` turns into text.
      do: async ({ instance, clickData }: ClickReport) => instance.click?.(clickData),
      ...outcome,
    }),
    createEffect({
      when: matches(commands.dispatchAnalyticsScreenViewEvent),
      do: async ({ instance, event }: EventReport) => instance.screenview?.(event),
      ...outcome,
    }),
    createEffect({
      when: matches(commands.dispatchAnalyticsGenericEvent),
      do: async ({ instance, event }: EventReport) => instance.genericEvent?.(event),
      ...outcome,
    }),
  );
}

/** An instance does nothing but that. */
export const createAnalyticsInstanceEffect = createAnalyticsEventsDispatcherEffect;

export const createAnalyticsDomainEffect = <Root>({
  lens,
}: DomainPlace<Root, AnalyticsInstanceState>): Effect<Root> =>
  createDomainEffect({
    domainName: 'analytics',
    // The lens stays that of the whole domain; the adaptor narrows it by the instance's ID.
    createInstanceEffect: (instanceId) => createAnalyticsInstanceEffect({ lens, instanceId }),
  });
