import type { ActionReducer, ComposableLens, Effect } from '@framework/cellary';
import {
  createProductDomainEffect,
  createProductDomainReducer,
  productDomainInitialState,
} from '@framework/domains/product';
import {
  createSearchDomainEffect,
  createSearchDomainReducer,
  searchDomainInitialState,
} from '@framework/domains/search';
import type { IntegrationState } from './state';

export const domainsInitialState = {
  product: productDomainInitialState,
  search: searchDomainInitialState,
};

export type DomainName = keyof typeof domainsInitialState;

interface DomainStateManager<Root> {
  readonly reducer: ActionReducer<Root>;
  readonly effect: Effect<Root>;
}

/** What runs each domain at its place among the others. */
export function createIntegrationDomainStateManagers<Root>({
  lens,
}: {
  lens: ComposableLens<Root, IntegrationState>;
}): Record<DomainName, DomainStateManager<Root>> {
  const product = { lens: lens.extendWithPath('domains', 'product') };
  const search = { lens: lens.extendWithPath('domains', 'search') };
  return {
    product: { reducer: createProductDomainReducer(product), effect: createProductDomainEffect(product) },
    search: { reducer: createSearchDomainReducer(search), effect: createSearchDomainEffect(search) },
  };
}
