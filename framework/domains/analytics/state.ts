import { createIdleState } from '@framework/cellary/async';
import {
  createDomainInitialState,
  type DomainState,
  type InstanceContext,
} from '@framework/domains/machinery/domain-state';
import { createDispatchAnalyticsEventActionCreators } from './commands';
import type { AnalyticsInstanceState, AnalyticsSource } from './records';

export const analyticsDomainInitialState: DomainState<AnalyticsInstanceState> =
  createDomainInitialState('analytics');

export const createInstanceInitialState = (
  context: InstanceContext<AnalyticsSource>,
): AnalyticsInstanceState => ({
  instanceId: context.instanceId,
  implementationName: context.implementationName,
  actionCreators: createDispatchAnalyticsEventActionCreators(context),
  analyticsEvent: createIdleState(),
});
