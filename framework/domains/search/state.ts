/*
 * Builds the starting states of a search instance, of a product index and of a search component.
 * Each takes its identifiers and its action creators from the same argument, so the actions kept
 * in a state belong to the very instance, index or component it describes. Collections begin
 * empty, and whatever has to be fetched begins idle.
 */
import { EMPTY_ENTITY_STATE } from '@framework/cellary';
import { createIdleState } from '@framework/cellary/async';
import type { InstanceContext } from '@framework/domains/machinery/domain-state';
import {
  createInstanceActionCreators,
  createProductIndexActionCreators,
  createSearchComponentActionCreators,
  type ProductIndexParameters,
  type SearchComponentParameters,
} from './commands';
import type { ProductIndexState, SearchComponentState, SearchInstanceState, SearchSource } from './records';

export const createInstanceInitialState = (context: InstanceContext<SearchSource>): SearchInstanceState => ({
  instanceId: context.instanceId,
  implementationName: context.implementationName,
  actionCreators: createInstanceActionCreators(context),
  searchComponents: EMPTY_ENTITY_STATE,
  productIndices: EMPTY_ENTITY_STATE,
});

export const createInitialProductIndexState = (parameters: ProductIndexParameters): ProductIndexState => ({
  productIndexId: parameters.productIndexId,
  actionCreators: createProductIndexActionCreators(parameters),
  productIndex: createIdleState(),
});

/**
 * The four kinds of suggestions are idle yet already hold an empty collection, whereas results,
 * like productIndex above, start idle with no value given. Readers of results must therefore cope
 * with there being none.
 */
export const createInitialComponentState = (parameters: SearchComponentParameters): SearchComponentState => ({
  componentId: parameters.componentId,
  actionCreators: createSearchComponentActionCreators(parameters),
  brandSuggestions: createIdleState(EMPTY_ENTITY_STATE),
  categorySuggestions: createIdleState(EMPTY_ENTITY_STATE),
  productSuggestions: createIdleState(EMPTY_ENTITY_STATE),
  querySuggestions: createIdleState(EMPTY_ENTITY_STATE),
  results: createIdleState(),
});
