/*
 * Gives screens one bag with its async state and the commands to change it, bound to dispatch. The
 * result is undefined while there is no instance.
 */
import { getDefaultedEntity } from '@framework/cellary';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { bindCommands, makeFacade } from '@framework/domains/machinery/facade';
import type { CartInstanceState } from './records';

export const makeCartFacade = <Root>(place: DomainPlace<Root, CartInstanceState>) =>
  makeFacade(place, (dispatch, domain) => ({
    getCartInstance(instanceId?: string) {
      const instance = getDefaultedEntity(instanceId)(domain?.instances);
      if (!instance) return undefined;
      // Picked by name, so the address commands of the instance stay out of what screens get.
      const { fetchCart, addCartItem, updateCartItem, removeCartItem } = bindCommands(
        dispatch,
        instance.actionCreators,
      );
      const { instanceId: id, cart } = instance;
      return { id, cart, fetchCart, addCartItem, updateCartItem, removeCartItem };
    },
  }));
