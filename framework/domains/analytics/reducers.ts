/*
 * Combines two reducers over the analytics state: one stores how events fared in the instance they
 * belong to, the other handles the domain's own commands and starts instances with
 * `createInstanceInitialState`.
 */
import { type ActionReducer, combineActionReducers } from '@framework/cellary';
import { commandsOf } from '@framework/domains/machinery/commands';
import { createDomainReducer } from '@framework/domains/machinery/domain-reducer';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { routeByIds } from '@framework/domains/machinery/route-by-ids';
import { createAnalyticsDispatchAdaptor } from './adaptors';
import type { AnalyticsInstanceState, AnalyticsSource } from './records';
import { createInstanceInitialState } from './state';

/**
 * The IDs found by `routeByIds` complete the place, so the adaptor is built for the instance
 * concerned and writes to its slot.
 */
export const createAnalyticsDomainReducer = <Root>({
  lens,
}: DomainPlace<Root, AnalyticsInstanceState>): ActionReducer<Root> =>
  combineActionReducers(
    routeByIds(['instanceId'], (ids) => createAnalyticsDispatchAdaptor({ lens, ...ids }).combinedReducer),
    createDomainReducer({ ...commandsOf<AnalyticsSource>('analytics'), lens, createInstanceInitialState }),
  );
