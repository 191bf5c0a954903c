/*
 * Builds the reducer of the whole search domain out of smaller ones. Actions for a listing or a
 * search are routed by two ids, the instance's and its own, and the reducer for them is made for
 * just that place. Adding and removing a listing or a search needs the instance's id alone, as it
 * changes the collection and not an entry's content. Setting and removing whole instances is left
 * to the common domain reducer.
 */
import { type ActionReducer, combineActionReducers, matches, on } from '@framework/cellary';
import { createDomainReducer } from '@framework/domains/machinery/domain-reducer';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { routeByIds } from '@framework/domains/machinery/route-by-ids';
import { createComponentAdaptor, createProductIndicesAdaptor, type InstancePlace } from './adaptors';
import {
  createInstanceActionSpecifiers,
  searchDomainActionCreators,
  searchDomainInternalActionCreators,
} from './commands';
import { createProductIndexReducer } from './product-index';
import type { SearchInstanceState } from './records';
import { createSearchComponentReducer } from './search-component';
import {
  createInitialComponentState,
  createInitialProductIndexState,
  createInstanceInitialState,
} from './state';

/** Lets the searches and listings of an instance come and go. */
export function createSearchInstanceReducer<Root>(place: InstancePlace<Root>): ActionReducer<Root> {
  const commands = createInstanceActionSpecifiers(place);
  // These reducers work on the root state through the lens of the place, so their results can be
  // returned from the handlers below as they are.
  const components = createComponentAdaptor(place).lensedReducers;
  const indices = createProductIndicesAdaptor(place).lensedReducers;
  return combineActionReducers(
    on(matches(commands.addSearchComponent), ({ payload }) =>
      components.addOne(createInitialComponentState(payload)),
    ),
    on(matches(commands.removeSearchComponent), ({ payload }) => components.removeOne(payload.componentId)),
    on(matches(commands.addProductIndexData), ({ payload }) =>
      indices.addOne(createInitialProductIndexState(payload)),
    ),
    on(matches(commands.removeProductIndexData), ({ payload }) => indices.removeOne(payload.productIndexId)),
  );
}

/**
 * The ids of the route are merged with the lens into the place that each inner reducer works on.
 */
export const createSearchDomainReducer = <Root>({
  lens,
}: DomainPlace<Root, SearchInstanceState>): ActionReducer<Root> =>
  combineActionReducers(
    routeByIds(['instanceId', 'productIndexId'], (ids) => createProductIndexReducer({ lens, ...ids })),
    routeByIds(['instanceId', 'componentId'], (ids) => createSearchComponentReducer({ lens, ...ids })),
    routeByIds(['instanceId'], (ids) => createSearchInstanceReducer({ lens, ...ids })),
    createDomainReducer({
      lens,
      createInstanceInitialState,
      actionCreators: searchDomainActionCreators,
      internalActionCreators: searchDomainInternalActionCreators,
    }),
  );
