/*
 * Keeps the bags in the state. Actions with an instance's ID go to the reducer of that instance,
 * the domain's own commands to the one that creates instances.
 */
import { type ActionReducer, combineActionReducers, matches, on } from '@framework/cellary';
import { commandsOf } from '@framework/domains/machinery/commands';
import { createDomainReducer } from '@framework/domains/machinery/domain-reducer';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { routeByIds } from '@framework/domains/machinery/route-by-ids';
import { type CartPlace, createCartDataAdaptor } from './adaptors';
import { createDestroyCartData } from './commands';
import type { CartInstanceState, CartSource } from './records';
import { createCartInstanceInitialState } from './state';

/**
 * Stores the answers to cart commands and, on the destroy command, puts the slot back to its
 * start: `{ status: 'success', payload }` becomes `{ status: 'idle' }`. The effect ends its
 * pending work on the same command; without that a late answer would fill the slot again.
 */
export function createCartInstanceReducer<Root>(place: CartPlace<Root>): ActionReducer<Root> {
  const { combinedReducer, lensedReducers } = createCartDataAdaptor(place);
  return combineActionReducers(
    combinedReducer,
    on(matches(createDestroyCartData(place)), () => lensedReducers.init()),
  );
}

export const createCartDomainReducer = <Root>({
  lens,
}: DomainPlace<Root, CartInstanceState>): ActionReducer<Root> =>
  combineActionReducers(
    routeByIds(['instanceId'], (ids) => createCartInstanceReducer({ lens, ...ids })),
    createDomainReducer({
      ...commandsOf<CartSource>('cart'),
      lens,
      createInstanceInitialState: createCartInstanceInitialState,
    }),
  );
