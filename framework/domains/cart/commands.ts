/*
 * Makes the commands of the cart. Those of an instance carry its source and one input to the
 * effects, which run the operation of the same name; two more replace or forget a bag that is
 * shown. Reducers and effects recognise commands by action key and metadata, so both can build
 * their own creators and still agree.
 */
import { createActionCreator } from '@framework/cellary';
import type { CommerceCart } from '@framework/commerce/records';
import { specifiersOf } from '@framework/domains/machinery/commands';
import type { CartAddition, CartLine, CartLineChange, CartSource } from './records';

export const ACTION_KEYS = {
  fetchCart: 'cart:instance:fetchCart',
  addCartItem: 'cart:instance:addCartItem',
  updateCartItem: 'cart:instance:updateCartItem',
  removeCartItem: 'cart:instance:removeCartItem',
  destroyCartData: 'cart:instance:destroyCartData',
  addBillingAddress: 'cart:instance:addBillingAddress',
  removeBillingAddress: 'cart:instance:removeBillingAddress',
  updateBillingAddress: 'cart:instance:updateBillingAddress',
  addShippingAddress: 'cart:instance:addShippingAddress',
  removeShippingAddress: 'cart:instance:removeShippingAddress',
  updateShippingAddress: 'cart:instance:updateShippingAddress',
};

interface InstanceParameters {
  instanceId: string;
  implementationName?: string;
  instance: CartSource;
}

export interface CartParameters extends InstanceParameters {
  /**
   * Untyped here because one shape serves all operations; the types given to `bind` check it where
   * the command is made.
   */
  input?: unknown;
}

export function createCartInstanceActionCreators(context: InstanceParameters) {
  const bind = <Input extends unknown[]>(actionKey: string) =>
    createActionCreator({
      actionKey,
      metadata: { instanceId: context.instanceId },
      // Just the first argument travels: `addCartItem({ variantId: 'SB102_CLY_S' })` gives `[{
      // ...context, input: { variantId: 'SB102_CLY_S' } }]`, and `fetchCart()` leaves `input`
      // undefined.
      callback: (...[input]: Input): [CartParameters] => [{ ...context, input }],
    });
  // The effects look up the source's operation by these property names, not by the action keys.
  // Renaming one here without its counterpart in `CartSource` makes the command fail.
  return {
    addCartItem: bind<[item: CartAddition]>(ACTION_KEYS.addCartItem),
    fetchCart: bind<[]>(ACTION_KEYS.fetchCart),
    removeCartItem: bind<[line: CartLine]>(ACTION_KEYS.removeCartItem),
    updateCartItem: bind<[line: CartLineChange]>(ACTION_KEYS.updateCartItem),
    addBillingAddress: bind(ACTION_KEYS.addBillingAddress),
    updateBillingAddress: bind(ACTION_KEYS.updateBillingAddress),
    removeBillingAddress: bind(ACTION_KEYS.removeBillingAddress),
    addShippingAddress: bind(ACTION_KEYS.addShippingAddress),
    updateShippingAddress: bind(ACTION_KEYS.updateShippingAddress),
    removeShippingAddress: bind(ACTION_KEYS.removeShippingAddress),
  };
}

export const createCartInstanceActionSpecifiers = specifiersOf(createCartInstanceActionCreators);

/** The app has read or changed the bag of this implementation by itself. */
export const replaceCart = createActionCreator({
  actionKey: 'cart:replaceCart',
  // Carries no instance ID, so the effect of each instance compares the implementation name with
  // its own.
  callback: (implementationName: string, cart: CommerceCart) => ({ implementationName, cart }),
});

/** Forgets a bag that isn't the shopper's any more. The shop keeps it. */
export const createDestroyCartData = ({ instanceId }: { instanceId: string }) =>
  createActionCreator({
    actionKey: ACTION_KEYS.destroyCartData,
    metadata: { instanceId },
    // There is nothing to tell beyond the instance's ID, which travels in the metadata.
    callback: () => undefined,
  });
