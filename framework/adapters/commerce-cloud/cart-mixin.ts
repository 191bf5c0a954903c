import { path } from '@framework/adapters/paths';
import {
  type BillingAddressRequest,
  type Constructor,
  type CustomerInfoRequest,
  type GiftOptions,
  type OrderUpdate,
  runMiddleware,
  type ShipmentAddressRequest,
  type ShipmentMethodRequest,
} from '@framework/commerce';
import type {
  CommerceApplicablePayment,
  CommerceCart,
  CommerceOrder,
  CommercePayment,
  CommerceProduct,
  CommerceShippingMethodResponse,
} from '@framework/commerce/records';
import type { BasketPart } from './baskets';
import { CurrentCartMixin } from './current-cart-mixin';
import { type DemandwareBase, withShownMaster } from './demandware-base';
import { DemandwareDenormalizer } from './denormalizer';
import type {
  OrderDocument,
  PaymentMethodsDocument,
  ProductItemDocument,
  ShippingMethodsDocument,
} from './mapping/documents';
import { DemandwareNormalizer } from './normalizer';

/** As many pieces as an offer of the bag still gives away are gifts. The others have to be bought. */
function toItems(
  { items, bonusDiscountLineItems = [] }: CommerceCart,
  productId: string,
  quantity: number,
): ProductItemDocument[] {
  const [offer] = bonusDiscountLineItems
    .filter(({ bonusProducts }) => bonusProducts.some(({ id }) => id === productId))
    .map(({ id, maxBonusItems }) => {
      const chosen = items.filter((item) => item.bonusDiscountLineItemId === id);
      return { id, left: chosen.reduce((left, item) => left - item.quantity, maxBonusItems) };
    })
    .filter(({ left }) => left > 0);
  const gifts = Math.min(quantity, offer?.left ?? 0);
  return [
    { product_id: productId, quantity: gifts, bonus_discount_line_item_id: offer?.id },
    { product_id: productId, quantity: quantity - gifts },
  ].filter((item) => item.quantity > 0);
}

/** The operations take the current bag, whichever one a caller names. */
export const CartMixin = <Base extends Constructor<DemandwareBase>>(base: Base) =>
  class extends CurrentCartMixin(base) {
    addToCart(
      productId: string,
      quantity = 1,
      product?: Pick<CommerceProduct, 'id' | 'master'>,
    ): Promise<CommerceCart> {
      const masterId = product && withShownMaster(product).master?.id;
      return this.basketWrite((cart) => {
        this.expectProducts(masterId ? [productId, masterId] : [productId]);
        return this.baskets.addItems(cart.id, toItems(cart, productId, quantity), { productId, quantity });
      });
    }

    updateCartItemQty(itemId: string, quantity: number): Promise<CommerceCart> {
      return this.basketWrite((cart) => {
        // Who changes a line has the bag before them.
        this.baskets.forgetUnanswered();
        return this.baskets.changeQuantity(cart.id, this.lines.idIn(cart, itemId), quantity);
      });
    }

    removeCartItem(itemId: string): Promise<CommerceCart> {
      return this.removeFromCart('items', itemId);
    }

    applyPromo(code: string): Promise<CommerceCart> {
      return this.basketWrite(({ id }) => this.baskets.addCoupon(id, code));
    }

    removePromo(promoId: string): Promise<CommerceCart> {
      return this.removeFromCart('coupons', promoId);
    }

    protected removeFromCart(part: BasketPart, partId: string): Promise<CommerceCart> {
      return this.basketWrite((cart) =>
        this.baskets.removePart(cart.id, part, this.lines.idIn(cart, partId)),
      );
    }

    updateGiftOptions(options: GiftOptions): Promise<CommerceCart> {
      const shipment = path`/shipments/${options.shipmentId}`;
      return this.change('patch', shipment, DemandwareDenormalizer.giftOptions(options));
    }

    setShipmentMethod({ shipmentId, methodId }: ShipmentMethodRequest): Promise<CommerceCart> {
      return this.change('put', path`/shipments/${shipmentId}/shipping_method`, { id: methodId });
    }

    async setShipmentAddress(request: ShipmentAddressRequest): Promise<CommerceCart> {
      return this.changeAddress(
        path`/shipments/${request.shipmentId}/shipping_address`,
        request,
        { use_as_billing: request.useAsBilling ?? false },
        'setShipmentAddress',
      );
    }

    async setBillingAddress(request: BillingAddressRequest): Promise<CommerceCart> {
      return this.changeAddress(
        '/billing_address',
        request,
        { use_as_shipping: request.useAsShipping ?? false },
        'setBillingAddress',
      );
    }

    async setCustomerInfo({ email }: CustomerInfoRequest): Promise<CommerceCart> {
      if (!email) throw new Error('Invalid Request: email is required.');
      return this.change('put', '/customer', { email });
    }

    addPayment(_cartId: string, payment: CommercePayment): Promise<CommerceCart> {
      return this.change('post', '/payment_instruments', DemandwareDenormalizer.payment(payment));
    }

    updatePayment(_cartId: string, paymentId: string, payment: CommercePayment): Promise<CommerceCart> {
      const instrument = path`/payment_instruments/${paymentId}`;
      return this.change('patch', instrument, DemandwareDenormalizer.payment(payment));
    }

    private change(
      method: 'post' | 'put' | 'patch',
      part: string,
      data: unknown,
      params?: object,
    ): Promise<CommerceCart> {
      return this.basketWrite(({ id }) => this.baskets.change(method, id, part, data, params));
    }

    private async changeAddress(
      part: string,
      { address, addressId }: BillingAddressRequest,
      params: object,
      hook: string,
    ): Promise<CommerceCart> {
      if (addressId) {
        return this.change('put', part, undefined, { ...params, customer_address_id: addressId });
      }
      if (!address) throw new Error('Invalid Request: address or addressId is required.');
      const body = DemandwareDenormalizer.address(address);
      return this.change('put', part, await runMiddleware(address, body, this.middleware[hook]), params);
    }

    async fetchShippingMethods(cartId: string, shipmentId: string): Promise<CommerceShippingMethodResponse> {
      const { data } = await this.authRequest<ShippingMethodsDocument>(
        'get',
        path`/baskets/${cartId}/shipments/${shipmentId}/shipping_methods`,
      );
      const methods = DemandwareNormalizer.shippingMethodResponse(data, this.storeCurrencyCode);
      if (!methods) throw new Error('cannot get shipping method');
      return runMiddleware(data, methods, this.middleware.fetchShippingMethods);
    }

    async fetchPaymentMethods(cartId: string): Promise<CommerceApplicablePayment[]> {
      const { data } = await this.authRequest<PaymentMethodsDocument>(
        'get',
        path`/baskets/${cartId}/payment_methods`,
      );
      const methods = DemandwareNormalizer.applicablePayments(data);
      return runMiddleware(data, methods, this.middleware.fetchPaymentMethods);
    }

    async submitOrder(cartId: string): Promise<CommerceOrder> {
      const { data } = await this.authRequest<OrderDocument>('post', '/orders', {
        data: { basket_id: cartId },
      });
      this.forgetCart();
      return DemandwareNormalizer.order(data, this.storeCurrencyCode);
    }

    async updateOrder(update: OrderUpdate): Promise<CommerceOrder> {
      const body = DemandwareDenormalizer.updateOrder(update);
      if (!body) throw new Error('Unable to update order');
      return this.changeOrder(
        path`/orders/${update.orderId}`,
        await runMiddleware(update, body, this.middleware.updateOrder),
      );
    }

    async updateOrderPayment(
      orderId: string,
      paymentId: string,
      payment: CommercePayment,
    ): Promise<CommerceOrder> {
      const body = DemandwareDenormalizer.payment(payment);
      if (!body) throw new Error('Unable to update order payment');
      return this.changeOrder(
        path`/orders/${orderId}/payment_instruments/${paymentId}`,
        await runMiddleware(payment, body, this.middleware.updateOrderPayment),
      );
    }

    private async changeOrder(path: string, body: unknown): Promise<CommerceOrder> {
      const { data } = await this.authRequest<OrderDocument>('patch', path, { data: body });
      const order = DemandwareNormalizer.order(data, this.storeCurrencyCode);
      return runMiddleware(data, order, this.middleware.fetchOrder);
    }
  };
