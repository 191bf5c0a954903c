import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { bindCommands, getDefaultedEntity, makeFacade } from '@framework/domains/machinery/facade';
import type { CartInstanceState } from './records';

export const makeCartFacade = <Root>(place: DomainPlace<Root, CartInstanceState>) =>
  makeFacade(place, (dispatch, domain) => ({
    getCartInstance(instanceId?: string) {
      const instance = getDefaultedEntity(instanceId)(domain?.instances);
      if (!instance) return undefined;
      const { fetchCart, addCartItem, updateCartItem, removeCartItem } = instance.actionCreators;
      return {
        id: instance.instanceId,
        cart: instance.cart,
        ...bindCommands(dispatch, { fetchCart, addCartItem, updateCartItem, removeCartItem }),
      };
    },
  }));
