/*
 * Offers the analytics facades as React hooks, through makers that take a place in any root state,
 * and ready-made for the app's own state.
 */
import { appLens, type DomainPlace } from '@framework/domains/machinery/domain-state';
import { useFacade } from '@framework/domains/machinery/hooks';
import { makeAnalyticsFacade, makeGetAllAnalyticsFacades } from './facade';
import type { AnalyticsInstanceState } from './records';

type AnalyticsDomain<Root> = DomainPlace<Root, AnalyticsInstanceState>;

export function makeUseAnalytics<Root>(domain: AnalyticsDomain<Root>) {
  // Made outside the returned hook, so that renders hand `useFacade` the same function and not a
  // new one every time.
  const facadeOf = makeAnalyticsFacade(domain);
  return () => useFacade(facadeOf);
}

export function makeUseAllAnalyticInstances<Root>(domain: AnalyticsDomain<Root>) {
  const facadeOf = makeGetAllAnalyticsFacades(domain);
  return () => useFacade(facadeOf);
}

const ofApp = { lens: appLens<AnalyticsInstanceState>('analytics') };

export const useAnalytics = makeUseAnalytics(ofApp);
export const useAnalyticsInstances = makeUseAllAnalyticInstances(ofApp);
