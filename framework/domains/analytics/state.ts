/*
 * Builds the first state of an instance: no event has been sent yet, and the action creators are
 * bound to the context, source included, so that facades can dispatch them later.
 */
import { createIdleState } from '@framework/cellary/async';
import type { InstanceContext } from '@framework/domains/machinery/domain-state';
import { createDispatchAnalyticsEventActionCreators } from './commands';
import type { AnalyticsInstanceState, AnalyticsSource } from './records';

export const createInstanceInitialState = (
  context: InstanceContext<AnalyticsSource>,
): AnalyticsInstanceState => ({
  instanceId: context.instanceId,
  implementationName: context.implementationName,
  actionCreators: createDispatchAnalyticsEventActionCreators(context),
  analyticsEvent: createIdleState(),
});
