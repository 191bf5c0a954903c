import { type ActionMetadata, createActionCreator } from '@framework/cellary';
import type { CommerceSelectedRefinements } from '@framework/commerce/records';
import {
  createDomainActionCreators,
  createDomainInternalActionCreators,
  specifiersOf,
} from '@framework/domains/machinery/commands';
import {
  type ProductIndexQuery,
  type ProductResultsQuery,
  SEARCH_DOMAIN_NAME,
  type SearchSource,
} from './records';

export const searchDomainActionCreators = createDomainActionCreators({ domainName: SEARCH_DOMAIN_NAME });

export const searchDomainInternalActionCreators = createDomainInternalActionCreators<SearchSource>({
  domainName: SEARCH_DOMAIN_NAME,
});

interface InstanceParameters {
  instanceId: string;
  instance: SearchSource;
}

export interface ProductIndexParameters extends InstanceParameters {
  productIndexId: string;
}

export interface SearchComponentParameters extends InstanceParameters {
  componentId: string;
}

/** Makes commands that carry what they belong to, and what their arguments tell. */
const commandsFor =
  <Parameters extends object>(keyPrefix: string, metadata: ActionMetadata, parameters: Parameters) =>
  <Args extends readonly unknown[], Told extends object>(name: string, tell: (...args: Args) => Told) =>
    createActionCreator({
      actionKey: `${keyPrefix}:${name}`,
      metadata,
      callback: (...args: Args) => ({ ...parameters, ...tell(...args) }),
    });

export function createInstanceActionCreators({ instanceId, instance }: InstanceParameters) {
  const command = commandsFor('search:instance', { instanceId }, { instanceId });
  return {
    addSearchComponent: command('addSearchComponent', (componentId: string) => ({ componentId, instance })),
    removeSearchComponent: command('removeSearchComponent', (componentId: string) => ({ componentId })),
    addProductIndexData: command('addProductIndexData', (productIndexId: string) => ({
      productIndexId,
      instance,
    })),
    removeProductIndexData: command('removeProductIndexData', (productIndexId: string) => ({
      productIndexId,
    })),
  };
}

export function createProductIndexActionCreators(parameters: ProductIndexParameters) {
  const { instanceId, productIndexId } = parameters;
  const command = commandsFor('productIndex:data', { instanceId, productIndexId }, parameters);
  const ask = (input: ProductIndexQuery) => ({ input });
  return {
    fetchProductIndex: command('fetchProductIndex', ask),
    replaceProductIndex: command('replaceProductIndex', ask),
    toggleRefinement: command(
      'toggleRefinement',
      (input: CommerceSelectedRefinements, isSelected?: boolean, willFetchProductIndex?: boolean) => ({
        input,
        isSelected,
        willFetchProductIndex,
      }),
    ),
    selectSortOption: command(
      'selectSortOption',
      (selectedSort: string, willFetchProductIndex?: boolean) => ({ selectedSort, willFetchProductIndex }),
    ),
  };
}

/** What a listing tells itself. */
export function createInternalProductIndexActionCreators({
  instanceId,
  productIndexId,
}: Omit<ProductIndexParameters, 'instance'>) {
  const ids = { instanceId, productIndexId };
  const command = commandsFor('productIndex:data', ids, ids);
  const tellFlag = (willFetchProductIndex?: boolean) => ({ willFetchProductIndex });
  return {
    setSelectedRefinements: command('setSelectedRefinements', tellFlag),
    setSelectedSort: command('setSelectedSort', tellFlag),
  };
}

export function createSearchComponentActionCreators(parameters: SearchComponentParameters) {
  const { instanceId, componentId } = parameters;
  const command = commandsFor('search:component', { instanceId, componentId }, parameters);
  const tellTerm = (searchTerm?: string) => ({ searchTerm });
  const tellNothing = () => ({});
  return {
    fetchBrandSuggestions: command('fetchBrandSuggestions', tellTerm),
    fetchCategorySuggestions: command('fetchCategorySuggestions', tellTerm),
    fetchProductSuggestions: command('fetchProductSuggestions', tellTerm),
    fetchQuerySuggestions: command('fetchQuerySuggestions', tellTerm),
    fetchProductResults: command(
      'fetchProductResults',
      (searchTerm?: string, input?: ProductResultsQuery) => ({ searchTerm, input }),
    ),
    loadMoreProductResults: command('loadMoreProductResults', (input: ProductResultsQuery) => ({ input })),
    resetSuggestions: command('resetSuggestions', tellNothing),
    resetResults: command('resetResults', tellNothing),
    toggleRefinement: command(
      'toggleRefinement',
      (input: CommerceSelectedRefinements, isSelected?: boolean, willFetchSearchIndex?: boolean) => ({
        input,
        isSelected,
        willFetchSearchIndex,
      }),
    ),
    selectSortOption: command('selectSortOption', (selectedSort: string, willFetchSearchIndex?: boolean) => ({
      selectedSort,
      willFetchSearchIndex,
    })),
  };
}

/** What a search tells itself. */
export function createInternalSearchComponentActionCreators({
  instanceId,
  componentId,
}: Omit<SearchComponentParameters, 'instance'>) {
  const ids = { instanceId, componentId };
  const command = commandsFor('search:component', ids, ids);
  const tellFlag = (willFetchSearchIndex?: boolean) => ({ willFetchSearchIndex });
  return {
    setSearchTerm: command('setSearchTerm', (searchTerm?: string) => ({ searchTerm })),
    setSelectedRefinements: command('setSelectedRefinements', tellFlag),
    setSelectedSort: command('setSelectedSort', tellFlag),
  };
}

export const createInstanceActionSpecifiers = specifiersOf(createInstanceActionCreators);
export const createProductIndexActionSpecifiers = specifiersOf(createProductIndexActionCreators);
export const createSearchComponentActionSpecifiers = specifiersOf(createSearchComponentActionCreators);
