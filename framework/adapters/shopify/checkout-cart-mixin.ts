import {
  type BillingAddressRequest,
  type Constructor,
  type CustomerInfoRequest,
  type NoCart,
  runMiddleware,
  type ShipmentAddressRequest,
  type ShipmentMethodRequest,
} from '@framework/commerce';
import type { CommerceCart, CommerceShippingMethodResponse } from '@framework/commerce/records';
import { assertSuccess } from './assert-success';
import type { Base } from './base';
import * as denormalizers from './denormalizers';
import type { PendingPayment } from './mapping/carts';
import * as normalizers from './normalizers';
import { refusals } from './refusals';
import { flagsOf } from './scopes';
import { ShopifyAPIError } from './shopify-api-error';
import type {
  AddressFragment,
  CartFragment,
  CheckoutErrorCode,
  CheckoutLineItemInput,
  MailingAddressInput,
} from './storefront/generated/types';

type UserErrors = Array<{ code: CheckoutErrorCode | null }>;

type Payload = { checkout: CartFragment | null; checkoutUserErrors: UserErrors } | null;

/** What the shop answers to a change: one payload, under the name of the change. */
type Answer = Readonly<Record<string, Payload>>;

const queueIsOver = ({ code }: UserErrors[number]) =>
  code === 'EXPIRED_QUEUE_TOKEN' || code === 'INVALID_QUEUE_TOKEN';

/** What the shop takes of an address that it has told. */
const inputFields = [
  'address1',
  'address2',
  'city',
  'company',
  'country',
  'firstName',
  'lastName',
  'phone',
  'province',
  'zip',
] as const;

const toInput = (address: AddressFragment): MailingAddressInput =>
  Object.fromEntries(inputFields.map((name) => [name, address[name]]));

/** Which checkout to change, and what to tell of it. */
type Checkout = { checkoutId: string } & ReturnType<typeof flagsOf>;

/** For changes whose answer holds no checkout. */
export function assertUnopposed(
  message: string,
  payload: { checkoutUserErrors: readonly object[] } | null,
): void {
  if (payload?.checkoutUserErrors.length) throw new ShopifyAPIError(message, payload.checkoutUserErrors);
}

/** The bag as a checkout of the shop: what is in it and where it goes. */
export const CheckoutCartMixin = <Source extends Constructor<Base>>(base: Source) =>
  class extends base {
    /** What the shop learns of the payment only with the order. It never holds the card itself. */
    protected payment?: PendingPayment;
    /** The place in the queue when many want to buy at once. */
    private queueToken?: string;

    /** Who has the next bag must not see how the last one was paid, let alone pay like that. */
    protected override holdCartId(id?: string): void {
      if (!id || (this.cartId && this.cartId !== id)) this.payment = undefined;
      super.holdCartId(id);
    }

    async addToCart(variantId: string, quantity = 1): Promise<CommerceCart> {
      const lines = [{ variantId, quantity }];
      const id = await this.getCartId();
      const checkout = await (id ? this._addToExistingCart(id, lines) : this._addToNewCart(lines));
      const cart = normalizers.cart(checkout, this.payment);
      await this.setCartId(cart.id);
      return runMiddleware(checkout, cart, this.middleware.addToCart);
    }

    async fetchCart(): Promise<CommerceCart | NoCart> {
      const checkout = await this.readBag();
      if (!checkout) return { items: [] };
      const cart = normalizers.cart(checkout, this.payment);
      await this.setCartId(cart.id);
      return runMiddleware(checkout, cart, this.middleware.fetchCart);
    }

    async destroyCart(): Promise<void> {
      const checkoutId = await this.getCartId();
      if (!checkoutId) return;
      const { checkoutCustomerDisassociateV2: payload } = await this.sdk.checkoutCustomerDisassociateV2({
        checkoutId,
      });
      assertUnopposed('Unable to destroy cart.', payload);
      await this.setCartId();
    }

    removeCartItem(lineItemIds: string): Promise<CommerceCart> {
      return this.changeCheckout('removeCartItem', (checkout) =>
        this.sdk.checkoutLineItemsRemove({ ...checkout, lineItemIds }),
      );
    }

    updateCartItemQty(id: string, quantity: number): Promise<CommerceCart> {
      return this.changeCheckout('updateCartItemQty', (checkout) =>
        this.sdk.checkoutLineItemsUpdate({ ...checkout, lineItems: { id, quantity } }),
      );
    }

    applyPromo(discountCode: string): Promise<CommerceCart> {
      return this.changeCheckout('applyPromo', (checkout) =>
        this.sdk.checkoutDiscountCodeApplyV2({ ...checkout, discountCode }),
      );
    }

    /** A checkout has one code at most. */
    removePromo(_promoId: string): Promise<CommerceCart> {
      return this.changeCheckout('removePromo', (checkout) => this.sdk.checkoutDiscountCodeRemove(checkout));
    }

    setCustomerInfo({ cartId, email }: CustomerInfoRequest): Promise<CommerceCart> {
      const send = (checkout: Checkout) => this.sdk.checkoutEmailUpdateV2({ ...checkout, email });
      return this.changeCheckout('setCustomerInfo', send, cartId);
    }

    setShipmentMethod({ cartId, methodId }: ShipmentMethodRequest): Promise<CommerceCart> {
      const send = (checkout: Checkout) =>
        this.sdk.checkoutShippingLineUpdate({ ...checkout, shippingRateHandle: methodId });
      return this.changeCheckout('setShipmentMethod', send, cartId);
    }

    async setShipmentAddress(request: Omit<ShipmentAddressRequest, 'shipmentId'>) {
      const address = await this._resolveAddress(request);
      await this.sendShippingAddress(address, request.cartId);
      if (request.useAsBilling) this.payment = { ...this.payment, billingAddress: address };
      return this.fetchCart();
    }

    /** The shop learns it with the order. */
    async setBillingAddress(request: BillingAddressRequest) {
      const address = await this._resolveAddress(request);
      this.payment = { ...this.payment, billingAddress: address };
      if (request.useAsShipping) await this.sendShippingAddress(address, request.cartId);
      return this.fetchCart();
    }

    /** The shop works the rates out after it has got an address, and isn't waited for. */
    async fetchShippingMethods(id: string, _shipmentId?: string): Promise<CommerceShippingMethodResponse> {
      const { node } = await this.sdk.availableShippingMethods({ id });
      if (node?.__typename !== 'Checkout') throw new ShopifyAPIError('Invalid Checkout ID');
      const { ready, shippingRates } = node.availableShippingRates ?? {};
      if (!ready) throw new ShopifyAPIError('Shipping rates are not ready.');
      const methods = normalizers.shippingMethods(shippingRates);
      return runMiddleware(node, methods, this.middleware.fetchShippingMethods);
    }

    protected async readCheckout(id: string) {
      const { node } = await this.sdk.cartById({ id, ...flagsOf(this.extraAccessScopes) });
      return node?.__typename === 'Checkout' ? node : undefined;
    }

    /** Behind a bag that has ended may be the customer's own: they were a guest when they paid on a page of the shop. */
    private async readBag(endedId?: string): Promise<CartFragment | undefined> {
      const id = await this.getCartId();
      if (!id || id === endedId) return undefined;
      const checkout = await this.readOpenCheckout(id);
      if (checkout) return checkout;
      this.holdCartId();
      return this.readBag(id);
    }

    /** A checkout ends with its order, which may have been placed on a page of the shop, or after a while. */
    private async readOpenCheckout(id: string) {
      const checkout = await this.readCheckout(id);
      return checkout?.completedAt ? undefined : checkout;
    }

    protected async _addToExistingCart(
      checkoutId: string,
      lineItems: CheckoutLineItemInput[],
    ): Promise<CartFragment> {
      await this.giveCartIfPending(checkoutId);
      const flags = flagsOf(this.extraAccessScopes);
      const answer = await this.sdk.checkoutLineItemsAdd({ checkoutId, lineItems, ...flags });
      try {
        return this._assertSuccessfulCheckoutResponse(refusals.addToCart, answer.checkoutLineItemsAdd);
      } catch (refusal) {
        const bag = await this.readBag();
        if (bag?.id === checkoutId) throw refusal;
        return bag ? this._addToExistingCart(bag.id, lineItems) : this._addToNewCart(lineItems);
      }
    }

    protected async _addToNewCart(lineItems: CheckoutLineItemInput[]) {
      const { queueToken } = this;
      const flags = flagsOf(this.extraAccessScopes);
      const answer = await this.sdk.checkoutCreate({ input: { lineItems }, queueToken, ...flags });
      const payload = answer.checkoutCreate;
      this.queueToken = payload?.queueToken ?? queueToken;
      if (payload?.checkoutUserErrors.some(queueIsOver)) this.queueToken = undefined;
      const checkout = this._assertSuccessfulCheckoutResponse(refusals.addToCart, payload);
      await this.giveCart(checkout.id);
      return checkout;
    }

    /** Gives the checkout after a change. */
    protected _assertSuccessfulCheckoutResponse(message: string, payload?: Payload): CartFragment {
      return assertSuccess(payload, { root: 'checkout', errors: 'checkoutUserErrors', message });
    }

    /** Changes the checkout that is asked for, else the shopper's. Whoever has none can't change it. */
    private async changeCheckout(
      name: keyof typeof refusals,
      send: (checkout: Checkout) => Promise<Answer>,
      cartId?: string,
    ): Promise<CommerceCart> {
      const checkoutId = cartId ?? (await this.getCartId());
      if (!checkoutId) throw new ShopifyAPIError(refusals[name]);
      await this.giveCartIfPending(checkoutId);
      const answer = await send({ checkoutId, ...flagsOf(this.extraAccessScopes) });
      const [payload] = Object.values(answer);
      const checkout = this._assertSuccessfulCheckoutResponse(refusals[name], payload);
      const cart = normalizers.cart(checkout, this.payment);
      return runMiddleware(payload, cart, name === 'removeCartItem' ? undefined : this.middleware[name]);
    }

    /** A saved address goes before one that is given. */
    protected async _resolveAddress({
      address,
      addressId,
    }: BillingAddressRequest): Promise<MailingAddressInput> {
      const { node = undefined } = addressId ? await this.sdk.addressById({ id: addressId }) : {};
      if (node?.__typename === 'MailingAddress') return toInput(node);
      if (address) return denormalizers.address(address);
      throw new ShopifyAPIError('Unable to add address');
    }

    private async sendShippingAddress(shippingAddress: MailingAddressInput, cartId?: string): Promise<void> {
      const checkoutId = cartId ?? (await this.getCartId()) ?? '';
      const answer = await this.sdk.checkoutShippingAddressUpdateV2({ checkoutId, shippingAddress });
      assertUnopposed('Unable to set shipping address', answer.checkoutShippingAddressUpdateV2);
    }
  };
