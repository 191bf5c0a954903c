import type { AsyncState } from '@framework/cellary/async';
import type { CommerceCart } from '@framework/commerce/records';
import {
  createDomainInitialState,
  type DomainState,
  type InstanceState,
} from '@framework/domains/machinery/domain-state';
import type { createCartInstanceActionCreators } from './commands';

export interface CartAddition {
  productId?: string;
  /** Goes before the product. */
  variantId?: string;
}

export interface CartLine {
  id: string;
}

export interface CartLineChange extends CartLine {
  quantity: number;
}

/** A change that tells no bag is followed by a reading. */
type Change<Input> = (input: Input) => Promise<CommerceCart | undefined>;

/** Where the domain has its bag from. What a shop can't do is left out. Interfaces can't be looked up by any name. */
export type CartSource = {
  fetchCart(): Promise<CommerceCart>;
  addCartItem?: Change<CartAddition>;
  updateCartItem?: Change<CartLineChange>;
  removeCartItem?: Change<CartLine>;
  // Nobody sends these so far, so what they take is between the screen and the data source.
  addBillingAddress?: Change<unknown>;
  updateBillingAddress?: Change<unknown>;
  removeBillingAddress?: Change<unknown>;
  addShippingAddress?: Change<unknown>;
  updateShippingAddress?: Change<unknown>;
  removeShippingAddress?: Change<unknown>;
};

export interface CartInstanceState extends InstanceState {
  readonly actionCreators: ReturnType<typeof createCartInstanceActionCreators>;
  readonly cart: AsyncState<CommerceCart>;
}

export const cartDomainInitialState: DomainState<CartInstanceState> = createDomainInitialState('cart');
