/*
 * Adds the bag and the checkout to a base class, from the first item to the submitted order.
 * Nearly all changes go through writeCart, which calls fetchCart for the current id and version,
 * making a cart if the shopper has none, and then sends the change with them. No cart is kept here
 * between calls, so each change starts from what the shop has now. Plain changes share changeCart
 * and with it the fetchCart hook, while promos, shipping methods and payments are delivered under
 * hooks of their own. Payments are records apart from the cart and have their own versions.
 */
import type {
  BaseAddress,
  Cart,
  Customer,
  MyCartUpdateAction,
  Order,
  Payment,
  ShippingMethodPagedQueryResponse,
} from '@commercetools/platform-sdk';
import { path } from '@framework/adapters/paths';
import {
  type BillingAddressRequest,
  type Constructor,
  type CustomerInfoRequest,
  runMiddleware,
  type ShipmentAddressRequest,
  type ShipmentMethodRequest,
} from '@framework/commerce';
import type {
  CommerceApplicablePayment,
  CommerceCart,
  CommerceCurrency,
  CommerceOrder,
  CommercePayment,
  CommerceProduct,
  CommerceShippingMethodResponse,
} from '@framework/commerce/records';
import { isNetworkError } from '@framework/network';
import type { Base } from './base';
import { toServiceAddress } from './denormalizers';
import { bodyOf, failingWith, unsupported } from './failures';
import * as normalizers from './normalizers';
import { versionedWrite, type WriteTexts } from './versioned-write';

/**
 * One entry for each kind of write, where several methods may share one, as those for addresses
 * and email do. Callers and tests see these texts as error messages.
 */
const texts = {
  applyPromo: {
    missing: 'No cart version number or ID was supplied',
    failure: 'There was an issue adding the promo code',
  },
  removePromo: { missing: 'No cart version number or ID was supplied' },
  submitOrder: {
    missing: 'Missing id or version',
    failure: 'An error has occurred submitting the order',
  },
  setShipmentMethod: {
    missing: 'No cart found!',
    failure: 'An Error has occurred setting shipping method',
  },
  addToCart: {
    missing: 'Unable to add to cart',
    failure: 'An error occurred while adding an item to cart',
  },
  /** Where the order goes, and to whom. */
  setCustomer: { missing: 'Unable to add to cart' },
  removeCartItem: {
    missing: 'Unable to update item qty',
    failure: 'An error occurred removing the cart item',
  },
  updateCartItemQty: {
    missing: 'Unable to update item qty',
    failure: 'An error occurred while updating the Cart Item Qty',
  },
  destroyCart: { missing: 'Unable to destroy cart!' },
  addPayment: { missing: 'Unable to locate cart!', failure: 'TODO' },
} satisfies Record<string, WriteTexts>;

/**
 * What a write needs to know of a cart. The shop refuses a version that is no longer the latest.
 */
interface CurrentCart {
  id: string;
  version: number;
}

/** Whether a shopper has no cart yet. When nothing has answered at all, a new one is tried as well. */
const isWithoutCart = (failure: unknown) =>
  isNetworkError(failure) && (!failure.response || failure.response.status === 404);

/**
 * The shop counts money in whole cents: 7.95 becomes 795. Nothing is rounded here, so an amount
 * should have no more than two decimals.
 */
const toCents = ({ value, currencyCode }: CommerceCurrency) => ({
  centAmount: value.times(100).toNumber(),
  currencyCode,
});

export const CartMixin = <Source extends Constructor<Base>>(base: Source) =>
  class extends base {
    /**
     * A read that may also write: a shopper without a cart gets a new, empty one. A failure of
     * that second request goes to the caller as it is.
     */
    async fetchCart(_options?: unknown): Promise<CommerceCart> {
      // When there is no token to ask with, nobody knows whether there is a cart.
      await this.tokenManager.getHeaders();
      const { data } = await this.client
        .send<Cart>('get', '/me/active-cart', { shopper: true })
        .catch((failure) => {
          // After a 404 the code goes on to make a cart. A 401 or a 500 is thrown on, since the
          // shopper may well have a cart that just can't be read now.
          if (!isWithoutCart(failure)) throw failure;
          const { storeCurrencyCode: currency, countryCode: country } = this;
          const body = { currency, country, taxMode: 'Platform' };
          return this.client.send<Cart>('post', '/me/carts', { body, shopper: true });
        });
      return this.deliver(data, normalizers.cart, 'fetchCart');
    }

    /**
     * The product is needed despite its optional type, because a line item is named by product and
     * variant together. The variant's id is a number in a text, so 2 as a text becomes the number
     * 2.
     */
    async addToCart(
      variantId: string,
      quantity = 1,
      product?: Pick<CommerceProduct, 'id'>,
    ): Promise<CommerceCart> {
      if (!product) throw new Error('Product is required');
      return this.changeCart(texts.addToCart, {
        action: 'addLineItem',
        productId: product.id,
        // What is added without a variant comes by its product's id. The shop takes the first one then.
        variantId: variantId === product.id ? undefined : Number.parseInt(variantId, 10),
        quantity,
      });
    }

    removeCartItem(lineItemId: string): Promise<CommerceCart> {
      return this.changeCart(texts.removeCartItem, { action: 'removeLineItem', lineItemId });
    }

    /**
     * A quantity of 0 becomes a removal, and then a failure carries the text for removing. Other
     * quantities replace the old one and are not added to it: 2 on a line of 1 gives 2.
     */
    async updateCartItemQty(lineItemId: string, quantity: number): Promise<CommerceCart> {
      if (quantity === 0) return this.removeCartItem(lineItemId);
      return this.changeCart(texts.updateCartItemQty, {
        action: 'changeLineItemQuantity',
        lineItemId,
        quantity,
      });
    }

    /**
     * Doesn't use changeCart, because the result goes to the applyPromo hook. The fetchCart hook
     * still runs on the read that comes before.
     */
    applyPromo(code: string): Promise<CommerceCart> {
      return this.writeCart(texts.applyPromo, async (cart) => {
        const answer = await this.updateCart(cart, [{ action: 'addDiscountCode', code }]);
        return this.deliver(bodyOf(answer, texts.applyPromo.failure), normalizers.cart, 'applyPromo');
      });
    }

    /**
     * The id is that of the discount code in the shop, as found in the cart's promos, and not the
     * text that the shopper typed.
     */
    removePromo(id: string): Promise<CommerceCart> {
      return this.writeCart(texts.removePromo, async (cart) => {
        const discountCode = { typeId: 'discount-code', id } as const;
        const answer = await this.updateCart(cart, [{ action: 'removeDiscountCode', discountCode }]);
        const changed = bodyOf(answer, 'An error has occurred removing the promo');
        return this.deliver(changed, normalizers.cart, 'removePromo');
      });
    }

    async setShipmentAddress({
      useAsBilling,
      ...choice
    }: Omit<ShipmentAddressRequest, 'shipmentId'>): Promise<CommerceCart> {
      // The address is settled before the cart is touched, so an unknown one fails without a cart
      // being read or made.
      const address = await this.findAddress(choice);
      return this.changeCart(
        texts.setCustomer,
        { action: 'setShippingAddress', address },
        ...(useAsBilling ? [{ action: 'setBillingAddress', address } as const] : []),
      );
    }

    /**
     * The counterpart of setShipmentAddress: the billing address is the one that is surely set,
     * and the shipping address follows on request.
     */
    async setBillingAddress({ useAsShipping, ...choice }: BillingAddressRequest): Promise<CommerceCart> {
      const address = await this.findAddress(choice);
      return this.changeCart(
        texts.setCustomer,
        { action: 'setBillingAddress', address },
        ...(useAsShipping ? [{ action: 'setShippingAddress', address } as const] : []),
      );
    }

    setCustomerInfo({ email }: CustomerInfoRequest): Promise<CommerceCart> {
      return this.changeCart(texts.setCustomer, { action: 'setCustomerEmail', email });
    }

    setShipmentMethod({ cartId, methodId }: ShipmentMethodRequest): Promise<CommerceCart> {
      return this.writeCart(texts.setShipmentMethod, async (cart) => {
        const shippingMethod = { typeId: 'shipping-method', id: methodId } as const;
        // A given cart id replaces the one that was read, but the version stays that of the
        // current cart. The two must therefore belong to the same cart. An empty or missing id
        // leaves the current one in place.
        const { data } = await this.updateCart({ ...cart, ...(cartId && { id: cartId }) }, [
          { action: 'setShippingMethod', shippingMethod },
        ]);
        return this.deliver(data, normalizers.normalizeShippingMethodSet, 'setShipmentMethod');
      });
    }

    /**
     * Asks for the methods that fit the cart with this id, so the cart should have its shipping
     * address by then. It changes nothing and needs no version.
     */
    fetchShippingMethods(cartId: string, _shipmentId?: string): Promise<CommerceShippingMethodResponse> {
      return failingWith('Error retrieving shipping methods', async () => {
        const { data } = await this.client.send<ShippingMethodPagedQueryResponse>(
          'get',
          '/shipping-methods/matching-cart',
          { query: { cartId } },
        );
        const shippingMethods = data.results.map((method) =>
          normalizers.shippingMethod(this.locale, this.variantOptions, method),
        );
        // The first method in the shop's order is the default. Without any methods, the default is
        // an empty text and not undefined.
        const offer = { shippingMethods, defaultMethodId: shippingMethods[0]?.id ?? '' };
        return runMiddleware(data.results, offer, this.middleware.fetchShippingMethods);
      });
    }

    fetchPaymentMethods(_cartId: string): Promise<CommerceApplicablePayment[]> {
      return unsupported();
    }

    /** The payment stays when the cart doesn't take it. */
    addPayment(cartId: string, { amount }: CommercePayment): Promise<CommercePayment> {
      return this.writeCart(texts.addPayment, async ({ version }) => {
        if (!amount) throw new Error('Payment must be provided');
        // The payment has to exist before the cart can point to it. Making it doesn't change the
        // cart, so the version that was read before still holds for the update below.
        const { data: payment } = await this.client.send<Payment>('post', '/me/payments', {
          body: { amountPlanned: toCents(amount) },
          shopper: true,
        });
        const reference = { typeId: 'payment', id: payment.id } as const;
        // The id comes from the caller and the version from the current cart, so the caller has to
        // pass the current cart's id.
        await this.updateCart({ id: cartId, version }, [{ action: 'addPayment', payment: reference }]);
        // The answer of the cart update is not used: the caller gets the payment as it was made.
        return this.deliver(payment, normalizers.payment, 'addPayment');
      });
    }

    async updatePayment(
      _cartId: string,
      paymentId: string,
      { amount }: CommercePayment,
    ): Promise<CommercePayment> {
      // Checked before anything is sent and outside failingWith, so this message reaches the
      // caller unchanged.
      if (!amount) throw new Error('No payment updates provided');
      const address = path`/me/payments/${paymentId}`;
      return failingWith('An Error has occurred while updating the payment', async () => {
        // A payment has a version of its own, and the cart's would not do. It is read right before
        // the change, just as writeCart does for carts.
        const { data: current } = await this.client.send<Payment>('get', address, { shopper: true });
        const actions = [{ action: 'changeAmountPlanned', amount: toCents(amount) }];
        const { data } = await this.client.send<Payment>('post', address, {
          body: { version: current.version, actions },
          shopper: true,
        });
        return this.deliver(data, normalizers.payment, 'updatePayment');
      });
    }

    submitOrder(_cartId?: string): Promise<CommerceOrder> {
      // The id and version that were read are the whole body of the request. The order is
      // therefore made from the current cart, whatever id the caller passes.
      return this.writeCart(texts.submitOrder, async (body) => {
        const { data } = await this.client.send<Order>('post', '/me/orders', { body, shopper: true });
        // Uses the hook of fetchOrder, so an order looks the same right after it is placed and
        // when it is read later.
        return this.deliver(data, normalizers.order, 'fetchOrder');
      });
    }

    updateOrder(_update: unknown): Promise<CommerceOrder> {
      return unsupported();
    }

    updateOrderPayment(_orderId: string, _paymentId: string, _payment: unknown): Promise<CommerceOrder> {
      return unsupported();
    }

    updateGiftOptions(_options: unknown): Promise<CommerceCart> {
      return unsupported();
    }

    /**
     * The version goes in the query, as a delete has no body here.
     */
    destroyCart(): Promise<boolean> {
      return this.writeCart(texts.destroyCart, async ({ id, version }) => {
        const { data } = await this.client.send<Partial<Cart>>('delete', path`/me/carts/${id}`, {
          query: { version },
          shopper: true,
        });
        // The shop answers with the cart that it has deleted. Without an id in the answer, the
        // deletion isn't taken as done.
        if (!data.id) throw new Error('There was no cart found to destroy');
        return true;
      });
    }

    /** An address that the customer has saved goes to the cart as the shop keeps it. */
    private async findAddress({
      address,
      addressId,
    }: Pick<BillingAddressRequest, 'address' | 'addressId'>): Promise<BaseAddress> {
      // A full address wins over an id when both are given, and then no request is needed.
      if (address) return { ...toServiceAddress(address), country: address.countryCode || 'US' };
      if (!addressId) throw new Error('Address is required');
      const { data } = await this.client.send<Customer>('get', '/me', { shopper: true });
      // The search is among the customer's own addresses. An id that isn't there is an error, so
      // the cart never gets an empty address.
      const saved = data.addresses.find(({ id }) => id === addressId);
      if (!saved) throw new Error('There is no saved address with this id');
      return saved;
    }

    /**
     * Sends its actions in the order given, in a single update. Since the result goes through the
     * fetchCart hook, a hook for that one name sees the cart after these changes as well as after
     * a read.
     */
    private changeCart(write: WriteTexts, ...actions: MyCartUpdateAction[]): Promise<CommerceCart> {
      return this.writeCart(write, async (cart) => {
        const { data } = await this.updateCart(cart, actions);
        return this.deliver(data, normalizers.cart, 'fetchCart');
      });
    }

    /**
     * Reads through this.fetchCart, so its hook runs before every write and has to keep the id and
     * the version.
     */
    private writeCart<Result>(write: WriteTexts, send: (cart: CurrentCart) => Promise<Result>) {
      const read = async () => {
        const { id, version } = await this.fetchCart();
        // Without both values there is nothing to write to, and undefined tells versionedWrite so.
        // Only these two are passed on, which lets submitOrder use them as its body.
        return id && version ? { id, version } : undefined;
      };
      return versionedWrite({ ...write, read, send });
    }

    /**
     * Doesn't read or check anything itself: the version must come from a fresh read, which is why
     * the callers are inside writeCart.
     */
    private updateCart({ id, version }: CurrentCart, actions: readonly MyCartUpdateAction[]) {
      const body = { version, actions };
      return this.client.send<Cart>('post', path`/me/carts/${id}`, { body, shopper: true });
    }
  };
