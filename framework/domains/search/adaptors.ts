import { createEntityAdaptor, defaultIdSelector, pipe } from '@framework/cellary';
import {
  asyncBuilder,
  createAsyncAdaptor,
  withActionKey,
  withMetadata,
  withStructureLens,
} from '@framework/cellary/async';
import { createDomainAdaptors } from '@framework/domains/machinery/domain-reducer';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import type { ProductIndexState, SearchComponentState, SearchInstanceState } from './records';

export interface InstancePlace<Root> extends DomainPlace<Root, SearchInstanceState> {
  readonly instanceId: string;
}

export interface ProductIndexPlace<Root> extends InstancePlace<Root> {
  readonly productIndexId: string;
}

export interface ComponentPlace<Root> extends InstancePlace<Root> {
  readonly componentId: string;
}

export const ASYNC_ACTION_KEYS = {
  brandSuggestions: 'search:component:brandSuggestions.async',
  categorySuggestions: 'search:component:categorySuggestions.async',
  productSuggestions: 'search:component:productSuggestions.async',
  querySuggestions: 'search:component:querySuggestions.async',
  results: 'search:component:results.async',
} as const;

export type SuggestionKey = Exclude<keyof typeof ASYNC_ACTION_KEYS, 'results'>;

export interface SuggestionsPlace<Root> extends ComponentPlace<Root> {
  readonly suggestionKey: SuggestionKey;
}

export const createInstanceAdaptor = <Root>(place: DomainPlace<Root, SearchInstanceState>) =>
  createDomainAdaptors(place).instances;

export const createProductIndicesAdaptor = <Root>({ lens, instanceId }: InstancePlace<Root>) =>
  createEntityAdaptor({
    idSelector: ({ productIndexId }: ProductIndexState) => productIndexId,
    lens: lens.extendWithPath('instances', 'entities', instanceId, 'productIndices'),
  });

export const productIndexStateLens = <Root>({ lens, instanceId, productIndexId }: ProductIndexPlace<Root>) =>
  lens.extendWithPath('instances', 'entities', instanceId, 'productIndices', 'entities', productIndexId);

export const createProductIndexAsyncBuilder = <Root>(place: ProductIndexPlace<Root>) =>
  pipe(
    asyncBuilder(),
    withActionKey('productIndex:data:productIndex.async'),
    withMetadata({ instanceId: place.instanceId, productIndexId: place.productIndexId }),
    withStructureLens(productIndexStateLens(place).extendWithPath('productIndex')),
  );

export const createProductIndexLens = <Root>(place: ProductIndexPlace<Root>) =>
  productIndexStateLens(place).extendWithPath('productIndex', 'payload');

export const createSelectedRefinementsLens = <Root>(place: ProductIndexPlace<Root>) =>
  productIndexStateLens(place).extendWithPath('selectedRefinements');

export const createSelectedSortLens = <Root>(place: ProductIndexPlace<Root>) =>
  productIndexStateLens(place).extendWithPath('selectedSort');

export const createComponentAdaptor = <Root>({ lens, instanceId }: InstancePlace<Root>) =>
  createEntityAdaptor({
    idSelector: ({ componentId }: SearchComponentState) => componentId,
    lens: lens.extendWithPath('instances', 'entities', instanceId, 'searchComponents'),
  });

export const componentLens = <Root>({ lens, instanceId, componentId }: ComponentPlace<Root>) =>
  lens.extendWithPath('instances', 'entities', instanceId, 'searchComponents', 'entities', componentId);

const metadataOf = <Root>({ instanceId, componentId }: ComponentPlace<Root>) => ({ instanceId, componentId });

export const createSuggestionsAsyncBuilder = <Root>(place: SuggestionsPlace<Root>) =>
  pipe(
    asyncBuilder(),
    withActionKey(ASYNC_ACTION_KEYS[place.suggestionKey]),
    withMetadata(metadataOf(place)),
    withStructureLens(componentLens(place).extendWithPath(place.suggestionKey)),
  );

export const createSuggestionsAdaptor = <Root>(place: SuggestionsPlace<Root>) => ({
  entity: createEntityAdaptor({
    idSelector: defaultIdSelector,
    lens: componentLens(place).extendWithPath(place.suggestionKey, 'payload'),
  }),
});

export const createProductResultsAsyncBuilder = <Root>(place: ComponentPlace<Root>) =>
  pipe(
    asyncBuilder(),
    withActionKey(ASYNC_ACTION_KEYS.results),
    withMetadata(metadataOf(place)),
    withStructureLens(componentLens(place).extendWithPath('results')),
  );

export const createResultsAdaptor = <Root>(place: ComponentPlace<Root>) => ({
  async: createAsyncAdaptor({
    actionKey: ASYNC_ACTION_KEYS.results,
    metadata: metadataOf(place),
    lens: componentLens(place).extendWithPath('results'),
  }),
});

export const createSearchIndexLens = <Root>(place: ComponentPlace<Root>) =>
  componentLens(place).extendWithPath('results', 'payload');

export const createSearchSelectedRefinementsLens = <Root>(place: ComponentPlace<Root>) =>
  componentLens(place).extendWithPath('selectedRefinements');

export const createSearchSelectedSortLens = <Root>(place: ComponentPlace<Root>) =>
  componentLens(place).extendWithPath('selectedSort');
