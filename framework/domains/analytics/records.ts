import type { AsyncState } from '@framework/cellary/async';
import {
  createDomainInitialState,
  type DomainState,
  type InstanceState,
} from '@framework/domains/machinery/domain-state';
import type { createDispatchAnalyticsEventActionCreators } from './commands';

/** What the editors want to know of something that has happened. */
export type AnalyticsEvent = Readonly<Record<string, unknown>>;

/** What counts the events. It may leave out some kinds of them. */
export interface AnalyticsSource {
  click?(event: AnalyticsEvent): unknown;
  screenview?(event: AnalyticsEvent): unknown;
  genericEvent?(event: AnalyticsEvent): unknown;
}

export interface AnalyticsInstanceState extends InstanceState {
  readonly actionCreators: ReturnType<typeof createDispatchAnalyticsEventActionCreators>;
  /** How the latest event has fared. */
  readonly analyticsEvent: AsyncState<string>;
}

export const analyticsDomainInitialState: DomainState<AnalyticsInstanceState> =
  createDomainInitialState('analytics');
