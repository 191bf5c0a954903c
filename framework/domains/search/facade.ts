/*
 * Turns the stored state of the search domain into objects that a caller can read and command. An
 * instance is looked up first, and its searches and listings are then drawn from that instance's
 * state. The views leave the action creators out and offer commands bound to the dispatch in their
 * place. Where the state already holds an id, the view fills it in.
 */
import { createLens, type EntityState, getDefaultedEntity, makeSelectAll } from '@framework/cellary';
import type { AsyncState } from '@framework/cellary/async';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { bindCommands, type Dispatch, makeFacade, makeView } from '@framework/domains/machinery/facade';
import type {
  ProductIndexQuery,
  ProductIndexState,
  ProductResultsQuery,
  SearchComponentState,
  SearchInstanceState,
  Suggestion,
} from './records';

/**
 * Takes the whole async record, not just its payload, since the lens steps into the payload
 * itself.
 */
const selectSuggestions = makeSelectAll(
  createLens<AsyncState<EntityState<Suggestion>>>().fromPath('payload'),
);

/**
 * Status and failure pass through unchanged. Only the payload turns from an entity state into a
 * plain list.
 */
const listSuggestions = (record: AsyncState<EntityState<Suggestion>>): AsyncState<Suggestion[]> => ({
  ...record,
  payload: selectSuggestions(record),
});

const viewComponent = makeView((dispatch, component: SearchComponentState) => {
  // The results are taken out here because they are shown as searchResults below.
  const { actionCreators, results, ...shown } = component;
  const commands = bindCommands(dispatch, actionCreators);
  return {
    ...shown,
    brandSuggestions: listSuggestions(component.brandSuggestions),
    categorySuggestions: listSuggestions(component.categorySuggestions),
    productSuggestions: listSuggestions(component.productSuggestions),
    querySuggestions: listSuggestions(component.querySuggestions),
    searchResults: results,
    ...commands,
    // Has to follow the spread, so that this form with one argument replaces the bound command of
    // the same name. A query with the term 'leggings' is passed on as 'leggings' and the whole
    // query.
    fetchProductResults: (query: ProductResultsQuery) =>
      commands.fetchProductResults(query.searchTerm, query),
  };
});

const viewIndex = makeView((dispatch, index: ProductIndexState) => {
  const { actionCreators, ...shown } = index;
  const { fetchProductIndex, replaceProductIndex, ...commands } = bindCommands(dispatch, actionCreators);
  const { productIndexId: id } = index;
  return {
    ...shown,
    ...commands,
    // The id comes last and wins: a query with the id 'a' on the listing 'b' still asks for 'b'.
    fetch: (query: ProductIndexQuery) => fetchProductIndex({ ...query, id }),
    replace: (query: ProductIndexQuery) => replaceProductIndex({ ...query, id }),
  };
});

export const getSearchComponent = (dispatch: Dispatch, instance: SearchInstanceState, componentId?: string) =>
  viewComponent(dispatch, getDefaultedEntity(componentId)(instance.searchComponents));

export const getProductIndex = (dispatch: Dispatch, instance: SearchInstanceState, productIndexId?: string) =>
  viewIndex(dispatch, getDefaultedEntity(productIndexId)(instance.productIndices));

export const makeSearchFacade = <Root>(place: DomainPlace<Root, SearchInstanceState>) =>
  makeFacade(place, (dispatch, domain) => ({
    getSearchInstance(instanceId?: string) {
      // Without the domain or the instance there is nothing to bind, and the caller gets
      // undefined.
      const instance = getDefaultedEntity(instanceId)(domain?.instances);
      if (!instance) return undefined;
      const { addProductIndexData, removeProductIndexData, ...commands } = bindCommands(
        dispatch,
        instance.actionCreators,
      );
      return {
        id: instance.instanceId,
        ...commands,
        addProductIndex: addProductIndexData,
        removeProductIndex: removeProductIndexData,
        // Reads from the instance found above, so later state needs a new call of
        // getSearchInstance.
        getSearchComponent: (componentId?: string) => getSearchComponent(dispatch, instance, componentId),
        getProductIndex: (productIndexId?: string) => getProductIndex(dispatch, instance, productIndexId),
      };
    },
  }));
