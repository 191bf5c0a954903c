/*
 * Answers the fetch commands of the product domain with calls to the shop's source and hands each
 * outcome to the async adaptor of the product or category concerned. The effects are nested as the
 * state is: the domain makes one for an instance, and that one follows the product and category
 * ids it reads from the state. An entry therefore has to be added before its fetch is dispatched.
 */
import { combineEffects, type Effect, matches } from '@framework/cellary';
import { createDomainEffect } from '@framework/domains/machinery/domain-effect';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { effectPerId } from '@framework/domains/machinery/effect-per-id';
import { failureText } from '@framework/domains/machinery/failure-text';
import {
  type CategoryPlace,
  createCategoryAdaptor,
  createProductAdaptor,
  type InstancePlace,
  type ProductPlace,
} from './adaptors';
import {
  type CategoryQuery,
  createCategoryActionSpecifiers,
  createProductDataActionSpecifiers,
  type ProductParameters,
} from './commands';
import { presentProduct } from './options';
import type { ProductInstanceState } from './records';

export const createProductDataEffect = <Root>(place: ProductPlace<Root>): Effect<Root> =>
  createProductAdaptor(place).createEffect({
    when: matches(createProductDataActionSpecifiers(place).fetchProduct),
    // The source comes in the payload of the command, so the effect needs no look into the state
    // to find it.
    async do({ instance, productId }: ProductParameters) {
      const product = await instance.fetchProduct({ id: productId });
      // An answer that the rules can't follow is a failure of the call, not of the state that it would come to.
      if (product) presentProduct(product);
      // The result of presentProduct is dropped; it is called because it may throw. With options
      // of 'S, M' it calls map on a string, and the TypeError becomes a failure through mapOnFail.
      // Otherwise the reducer would meet it, as it runs the same function on success.
      return product;
    },
    mapOnFail: failureText,
  });

export const createCategoryEffect = <Root>(place: CategoryPlace<Root>): Effect<Root> =>
  createCategoryAdaptor(place).createEffect({
    when: matches(createCategoryActionSpecifiers(place).fetchCategory),
    do: ({ instance, categoryId, query }: CategoryQuery) => instance.fetchCategory({ id: categoryId, query }),
    mapOnFail: failureText,
  });

export function createProductInstanceEffect<Root>(place: InstancePlace<Root>): Effect<Root> {
  // Undefined while the domain or the instance isn't in the state, which leaves both id selectors
  // below without ids.
  const selectInstance = (state: Root) => place.lens.get(state)?.instances.entities[place.instanceId];
  return combineEffects(
    effectPerId(
      (state) => selectInstance(state)?.products.ids,
      (productId) => createProductDataEffect({ ...place, productId }),
    ),
    effectPerId(
      (state) => selectInstance(state)?.categories.ids,
      (categoryId) => createCategoryEffect({ ...place, categoryId }),
    ),
  );
}

export const createProductDomainEffect = <Root>({
  lens,
}: DomainPlace<Root, ProductInstanceState>): Effect<Root> =>
  createDomainEffect({
    domainName: 'product',
    createInstanceEffect: (instanceId) => createProductInstanceEffect({ lens, instanceId }),
  });
