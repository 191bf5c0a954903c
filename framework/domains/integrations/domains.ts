import type { ActionReducer, ComposableLens, Effect } from '@framework/cellary';
import { accountDomainInitialState, createAccountDomainStateManager } from '@framework/domains/account';
import {
  createProductDomainEffect,
  createProductDomainReducer,
  productDomainInitialState,
} from '@framework/domains/product';
import type { IntegrationState } from './state';

export const domainsInitialState = {
  account: accountDomainInitialState,
  product: productDomainInitialState,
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
  return {
    account: createAccountDomainStateManager({ lens: lens.extendWithPath('domains', 'account') }),
    product: { reducer: createProductDomainReducer(product), effect: createProductDomainEffect(product) },
  };
}
