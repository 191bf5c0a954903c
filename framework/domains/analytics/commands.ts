/*
 * Makes the commands that carry an event to the effects. Each payload brings the source along with
 * the event, so the effect needs no lookup in the state to find whom to call.
 */
import { createActionCreator } from '@framework/cellary';
import { specifiersOf } from '@framework/domains/machinery/commands';
import type { AnalyticsEvent, AnalyticsSource } from './records';

interface InstanceParameters {
  instanceId: string;
  instance: AnalyticsSource;
}

export interface ClickReport extends InstanceParameters {
  clickData: AnalyticsEvent;
}

export interface EventReport extends InstanceParameters {
  event: AnalyticsEvent;
}

export function createDispatchAnalyticsEventActionCreators(context: InstanceParameters) {
  // Tells the commands of one instance from those of another, as the action keys are the same for
  // both.
  const metadata = { instanceId: context.instanceId };
  const reportEvent = (event: AnalyticsEvent = {}): [EventReport] => [{ ...context, event }];
  return {
    dispatchAnalyticsClickEvent: createActionCreator({
      actionKey: 'analytics:dispatch:clickEvent',
      metadata,
      // The tuple is the argument list of the effect's `do`: `{ button: 'more' }` travels as `[{
      // ...context, clickData: { button: 'more' } }]`.
      callback: (clickData: AnalyticsEvent = {}): [ClickReport] => [{ ...context, clickData }],
    }),
    dispatchAnalyticsScreenViewEvent: createActionCreator({
      actionKey: 'analytics:dispatch:screenViewEvent',
      metadata,
      callback: reportEvent,
    }),
    dispatchAnalyticsGenericEvent: createActionCreator({
      actionKey: 'analytics:dispatch:genericEvent',
      metadata,
      callback: reportEvent,
    }),
  };
}

/**
 * Lets effects match these commands knowing the instance's ID, with no source at hand.
 */
export const createDispatchAnalyticsEventActionSpecifiers = specifiersOf(
  createDispatchAnalyticsEventActionCreators,
);
