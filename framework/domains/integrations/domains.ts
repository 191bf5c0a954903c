import type { ActionReducer, ComposableLens, Effect } from '@framework/cellary';
import {
  cartDomainInitialState,
  createCartDomainEffect,
  createCartDomainReducer,
} from '@framework/domains/cart';
import {
  createProductDomainEffect,
  createProductDomainReducer,
  productDomainInitialState,
} from '@framework/domains/product';
import type { IntegrationState } from './state';

export const domainsInitialState = {
  product: productDomainInitialState,
  cart: cartDomainInitialState,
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
  const cart = { lens: lens.extendWithPath('domains', 'cart') };
  const product = { lens: lens.extendWithPath('domains', 'product') };
  return {
    cart: { reducer: createCartDomainReducer(cart), effect: createCartDomainEffect(cart) },
    product: { reducer: createProductDomainReducer(product), effect: createProductDomainEffect(product) },
  };
}
