/*
 * Takes a bag from payment to order. A card is exchanged at the shop's vault for an id, which
 * waits in `this.payment` together with an idempotency key and an amount until `submitOrder`
 * completes the checkout with them. So `addPayment` has to run before `submitOrder`, and a billing
 * address must also be in `this.payment` by then, as nothing here fills it in. The completed
 * checkout may come back without its order, in which case the order is polled for. Answers of the
 * shop become the app's records through the normalizers.
 */
import { type Constructor, runMiddleware } from '@framework/commerce';
import type {
  CommerceApplicablePayment,
  CommerceCart,
  CommerceOrder,
  CommercePayment,
} from '@framework/commerce/records';
import type { Base } from './base';
import { assertUnopposed, CheckoutCartMixin } from './checkout-cart-mixin';
import type { PendingPayment } from './mapping/carts';
import * as normalizers from './normalizers';
import { poll } from './poll';
import { orderFlagsOf } from './scopes';
import { ShopifyAPIError } from './shopify-api-error';
import { splitName } from './split-name';
import type { CreditCardPaymentInputV2, OrderFragment } from './storefront/generated/types';

/** How many times a new order is asked for until it counts as failed. */
const ORDER_TRIES = 30;

/** The bag as a checkout of the shop, which is paid by card in the app. */
export const CheckoutApiMixin = <Source extends Constructor<Base>>(base: Source) =>
  class extends CheckoutCartMixin(base) {
    async fetchPaymentMethods(_cartId?: string): Promise<CommerceApplicablePayment[]> {
      const answer = await this.sdk.paymentSettings();
      const methods = normalizers.paymentSettings(answer);
      // The middleware gets both the raw answer and the mapped methods.
      return runMiddleware(answer, methods, this.middleware.fetchPaymentMethods);
    }

    /** The card goes to the shop's vault, in one request, and nowhere else. */
    async addPayment(cartId: string, payment?: CommercePayment) {
      const { paymentCard: card, amount } = payment ?? {};
      if (!card) throw new ShopifyAPIError('addPayment must contain a paymentCard');
      // The vault's address is part of the shop's payment settings, so they are read before each
      // card is sent.
      const { shop } = await this.sdk.paymentSettings();
      const { firstName, lastName } = splitName(card.holder);
      const { data } = await this.network.post<{ id?: string }>(
        shop.paymentSettings.cardVaultUrl,
        {
          credit_card: {
            number: card.number,
            first_name: firstName,
            last_name: lastName,
            month: card.expirationMonth,
            year: card.expirationYear,
            verification_value: card.securityCode,
          },
        },
        { headers: { 'Content-Type': 'application/json' } },
      );
      // Thrown before `this.payment` is touched, so a refused card leaves an earlier payment as it
      // was.
      if (!data?.id) throw new ShopifyAPIError('Unable to tokenize payment', data);
      // The spread keeps what is already known, above all the billing address, while the key,
      // amount and vault id are replaced on each call. Without an amount `paymentAmount` becomes
      // undefined, even if an earlier call had set one, and `submitOrder` then takes the amount
      // due.
      this.payment = {
        ...this.payment,
        idempotencyKey: cartId + Math.random().toString(36).slice(2),
        paymentAmount: amount && { amount: amount.value.toString(), currencyCode: amount.currencyCode },
        vaultId: data.id,
        test: this.testPayment,
      };
      return this.fetchCart();
    }

    /**
     * A changed payment is simply a new one: the card is vaulted again and gets a fresh key, and
     * the payment id plays no part.
     */
    updatePayment(cartId: string, _paymentId: string, payment: CommercePayment) {
      return this.addPayment(cartId, payment);
    }

    async submitOrder(checkoutId: string): Promise<CommerceOrder> {
      // The checkout is read only if no amount was kept with the card; what is still due is then
      // paid.
      const paymentAmount =
        this.payment?.paymentAmount ?? (await this.readCheckout(checkoutId))?.paymentDueV2;
      const payment = { ...this.payment, paymentAmount };
      // Checked before the shop is asked to charge anything. The guard also narrows the type to
      // the input that the request takes.
      if (!this._isCompleteCreditCard(payment)) throw new ShopifyAPIError('Incomplete payment', payment);
      const flags = orderFlagsOf(this.extraAccessScopes);
      const { checkoutCompleteWithCreditCardV2: payload } = await this.sdk.checkoutCompleteWithCreditCardV2({
        checkoutId,
        payment,
        ...flags,
      });
      const message = 'Unable to submit order';
      assertUnopposed(message, payload);
      // If the answer already holds the order, no polling is needed. Otherwise up to `ORDER_TRIES`
      // reads follow.
      const document =
        payload?.checkout?.order ?? (await this._fetchOrderByCheckoutId(ORDER_TRIES, checkoutId));
      // The payment is needed as well as the order, because the billing address and the card of
      // the order's record come from it.
      if (!document || !payload?.payment) throw new ShopifyAPIError(message);
      const order = normalizers.order(document, payload.payment);
      // Called without an id, and only once the order has been found and mapped: any error above
      // leaves the cart id alone.
      await this.setCartId();
      return runMiddleware(payload, order, this.middleware.submitOrder);
    }

    updateGiftOptions(_options: unknown): Promise<CommerceCart> {
      return Promise.reject('Not implemented yet');
    }

    updateOrder(_update: unknown): Promise<CommerceOrder> {
      return Promise.reject('Not implemented yet');
    }

    updateOrderPayment(_orderId: string, _paymentId: string, _payment: unknown): Promise<CommerceOrder> {
      return Promise.reject('Not implemented yet');
    }

    /**
     * All five parts must be there and not empty. The amount is a text, so a free order with '0'
     * still passes, where the number 0 would not.
     */
    protected _isCompleteCreditCard(payment?: PendingPayment): payment is CreditCardPaymentInputV2 {
      return Boolean(
        payment?.paymentAmount?.amount &&
          payment.paymentAmount.currencyCode &&
          payment.idempotencyKey &&
          payment.billingAddress &&
          payment.vaultId,
      );
    }

    /** The order of a checkout that has been paid. It takes the shop a while. */
    protected _fetchOrderByCheckoutId(tries: number, checkoutId: string): Promise<OrderFragment | undefined> {
      // `node` can be of any type, so its `__typename` is checked before `order` is read. A null
      // order becomes undefined, the result that stands for "not there yet".
      const read = async () => {
        const flags = orderFlagsOf(this.extraAccessScopes);
        const { node } = await this.sdk.orderDetailsByCheckoutId({ checkoutId, ...flags });
        return (node?.__typename === 'Checkout' && node.order) || undefined;
      };
      return poll(read, { tries, pause: this.retryTimeout });
    }
  };
