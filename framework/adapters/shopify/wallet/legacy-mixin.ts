/*
 * Takes a checkout through Google Pay or Apple Pay to an order. `startWalletCheckout` reads the
 * checkout, opens the sheet, lets `followSheet` keep it current, and settles billing address and
 * email before the ways part. On Android a screen of the host takes over; elsewhere the sheet's
 * token goes to the shop, and the payment is looked at until it is no longer pending. One
 * `WalletOrder` is shared by these steps and changed in place, so their order matters.
 */
import type { Base } from '@framework/adapters/shopify/base';
import { poll, wait } from '@framework/adapters/shopify/poll';
import { ShopifyAPIError } from '@framework/adapters/shopify/shopify-api-error';
import type { Constructor } from '@framework/commerce';
import {
  createPaymentSheet,
  type SheetAddress,
  type SheetDetails,
  type SheetMethod,
  type SheetResponse,
} from '@platform/payment-sheet';
import { Platform } from 'react-native';
import { followSheet } from './follow-sheet';
import {
  getShippingMethods,
  type OrderRecord,
  orderLegacy,
  toMailingAddressInput,
  toShopifyAddress,
} from './normalizers';
import { ShopifyAPI } from './shopify-api';
import type { CompletedCheckout, LegacyCheckout, LegacyPayment, WalletOrder } from './types';

const supportedNetworks = ['visa', 'mastercard', 'amex', 'discover', 'jcb'];

/** How often a payment is looked at until it counts as failed, a second apart. */
const PAYMENT_TRIES = 10;
const SECOND = 1000;

const NO_SCREEN =
  'You must provide the name of the screen to be used for the Google Pay Shipping Options Modal';

/** Shows a screen of the host above all others. */
interface ModalNavigator {
  showModal(layout: object): Promise<unknown>;
}

/** Called with the order when it is there. */
type OnSuccess = (order: OrderRecord) => void;

/**
 * The total is the shop's `paymentDue` and not a sum of the lines, whose prices are for a single
 * piece. A line without a node or variant shows empty texts and doesn't stop the sheet from
 * opening.
 */
const toDetails = ({ id, currencyCode: currency, paymentDue, lineItems }: LegacyCheckout): SheetDetails => ({
  id,
  displayItems: lineItems.edges.map(({ node }) => ({
    label: node?.title ?? '',
    amount: { currency, value: node?.variant?.price ?? '' },
  })),
  total: { label: 'Your Order', amount: { currency, value: paymentDue } },
});

/**
 * Handles its own rejection, so callers may wait for it or not without a second error getting in
 * the way.
 */
const finish = (response: SheetResponse, result: 'success' | 'fail') =>
  response.complete(result).catch((error) => console.error('The payment sheet stays open', error));

/** Lets a checkout be paid with Google Pay or Apple Pay. Stands over any class of this adapter. */
export const LegacyMixin = <Source extends Constructor<Base>>(base: Source) =>
  class extends base {
    readonly api: ShopifyAPI;
    readonly googlePayKey?: string;
    readonly iosMerchantIdentifier?: string;

    // biome-ignore lint/suspicious/noExplicitAny: TypeScript takes no other parameters for a mixin
    constructor(...args: any[]) {
      super(...args);
      const { domain, storefrontAccessToken, googlePayPublicKey, googlePayScreenName } = this.config;
      this.api = new ShopifyAPI(domain, storefrontAccessToken);
      this.googlePayKey = googlePayPublicKey;
      this.iosMerchantIdentifier = this.config.iosMerchantIdentifier;
      // Fails when the adapter is made, long before a customer could reach the payment. Without a
      // Google Pay key the screen isn't needed, and its name may be missing.
      if (googlePayPublicKey && !googlePayScreenName) throw new Error(NO_SCREEN);
    }

    async getOrStartCart(): Promise<string> {
      return this.cartId ?? this.createCart();
    }

    /** The device doesn't keep this one. It goes before the one that is stored there, as long as that stays. */
    async createCart(): Promise<string> {
      const { id } = await this.api.checkoutCreate();
      this.storedCartId = await this.persistentStorage.getCartId();
      this.holdCartId(id);
      return id;
    }

    timeout(milliseconds: number): Promise<void> {
      return wait(milliseconds);
    }

    async paymentResolve(id: string, tries = 0): Promise<LegacyPayment> {
      const payment = await poll(
        async () => {
          const found = await this.api.getPayment(id);
          // A pending payment counts as no result yet. Whatever else comes back ends the wait,
          // even a payment without a transaction, so the caller has to check the status itself.
          return found.transaction?.status === 'PENDING' ? undefined : found;
        },
        { tries, pause: SECOND, pauses: tries },
      );
      if (payment) return payment;
      throw new ShopifyAPIError(`Payment resolve timeout: ${id}`);
    }

    async orderResolver({ payment: paid }: CompletedCheckout): Promise<OrderRecord> {
      const payment = await this.paymentResolve(paid?.id ?? '', PAYMENT_TRIES);
      const status = payment.transaction?.status;
      // A declined payment and one without a transaction both end here, the latter with
      // `undefined` as its status. The payment goes along in the error.
      if (status !== 'SUCCESS') throw new ShopifyAPIError(`Payment status: ${status}`, payment);
      const { order } = payment.checkout;
      // A successful payment alone isn't enough: the order must exist before it can be read by its
      // id.
      if (!order?.id) throw new ShopifyAPIError('Checkout failure', payment);
      return orderLegacy(await this.api.getOrder(order.id), payment, this.config.storeCurrencyCode);
    }

    /** Opens the sheet. The order comes to `onSuccess`: with Google Pay, from a screen of the host. */
    async startWalletCheckout(
      id: string,
      onSuccess: OnSuccess,
      test = false,
      navigator?: ModalNavigator,
    ): Promise<void> {
      const log = (name: string, value: unknown) => test && console.debug(name, value);
      const checkout = await this.api.getCheckout(id);
      log('checkout:', checkout);
      const methods = this.supportedMethods(test);
      if (!methods.length) throw new ShopifyAPIError('No configured wallet providers');
      const amount = checkout.paymentDue;
      // The empty fields are filled when the sheet has answered: `payByToken` sets them on a copy.
      // The billing address is added to this object itself.
      const payment = { test, amount, type: '', paymentData: '', idempotencyKey: '' };
      // `followSheet` gets these same objects, so a new delivery changes `order.payment.amount` as
      // well as the total that the sheet shows.
      const order: WalletOrder = { id, details: toDetails(checkout), payment };
      log('ShopifySupportedMethods', methods);
      log('orderDetails', order.details);

      const sheet = createPaymentSheet(methods, order.details, {
        requestPayerName: true,
        requestPayerPhone: false,
        requestPayerEmail: true,
        requestShipping: true,
      });
      // Has to come before `show`, as the customer can choose an address as soon as the sheet is
      // open.
      followSheet(sheet, order, this.api, log);
      const response = await sheet.show();
      if (!response) throw new ShopifyAPIError('No paymentResponse');
      // `details` is what `payByToken` sends as the payment token, so it is kept out of the log.
      const { details, ...shown } = response;
      log('paymentResponse', shown);

      let placed: OrderRecord | undefined;
      try {
        const address = sheet.shippingAddress;
        if (!address) throw new ShopifyAPIError('No shipping address selected');
        // `checkoutCompleteWithTokenizedPayment` refuses a payment without a billing address. The
        // sheet's shipping address serves as one.
        order.payment.billingAddress = toMailingAddressInput(address);
        // Comes before either way of paying, so that the checkout has an email by the time it is
        // completed.
        await this.setPayer(id, checkout.email, response);
        if (Platform.OS === 'android') {
          await this.prepareDelivery(order, address);
          this.showDelivery(order, methods, onSuccess, navigator);
        } else {
          placed = await this.payByToken(order, JSON.stringify(details));
        }
      } catch (error) {
        // The sheet would stay open forever.
        await finish(response, 'fail');
        // The caller gets the first error, not one from closing the sheet.
        throw error;
      }
      // On Android nothing is paid yet at this point. `onSuccess` has been handed to the host's
      // screen instead.
      if (!placed) return;
      // Stands outside the `try`, so that an error thrown by `onSuccess` can't report a paid order
      // as failed. The order doesn't wait for the sheet to close.
      void finish(response, 'success');
      onSuccess(placed);
    }

    private supportedMethods(isTest: boolean): SheetMethod[] {
      const currencyCode = 'USD';
      const googlePay = this.googlePayKey && {
        supportedMethods: ['android-pay'],
        data: {
          supportedNetworks,
          currencyCode,
          environment: isTest ? 'TEST' : undefined,
          paymentMethodTokenizationParameters: {
            tokenizationType: 'NETWORK_TOKEN',
            parameters: { publicKey: this.googlePayKey },
          },
        },
      };
      const applePay = this.iosMerchantIdentifier && {
        supportedMethods: ['apple-pay'],
        data: {
          merchantIdentifier: this.iosMerchantIdentifier,
          supportedNetworks,
          countryCode: 'US',
          currencyCode,
        },
      };
      // A wallet that isn't configured becomes an empty list, which `flat` removes. With a
      // merchant identifier alone, `[[], applePay]` turns into `[applePay]`; with neither, the
      // result is empty and `startWalletCheckout` throws.
      return [googlePay || [], applePay || []].flat();
    }

    private async setPayer(id: string, known: string | null, response: SheetResponse): Promise<void> {
      // An empty email from the sheet falls back to the checkout's own, as `||` passes over empty
      // texts.
      const email = response.payerEmail || known;
      if (!email) throw new ShopifyAPIError('email address is required', response);
      // Saves a request when the checkout has this address already.
      if (email !== known) await this.api.checkoutEmailUpdate(id, email);
    }

    private async payByToken({ id, payment }: WalletOrder, token: string): Promise<OrderRecord> {
      // The token is its own idempotency key, so sending the same token again carries the same
      // key. The copy leaves the shared `payment` as it was.
      const paid = { ...payment, type: 'apple_pay', paymentData: token, idempotencyKey: token };
      return this.orderResolver(await this.api.checkoutCompleteWithTokenizedPayment(id, paid));
    }

    /** The shop needs a moment to work out the rates for an address. */
    private async prepareDelivery({ id, details }: WalletOrder, address: SheetAddress): Promise<void> {
      await this.api.checkoutShippingAddressUpdate(id, toShopifyAddress(address));
      await this.timeout(2 * SECOND);
      const checkout = await this.api.getCheckout(id, true);
      // Rates that aren't ready yet don't replace the options that `followSheet` may have stored
      // while the sheet was open. The error below comes only if neither source gave any.
      if (checkout.availableShippingRates?.ready) details.shippingOptions = getShippingMethods(checkout);
      if (!details.shippingOptions) {
        throw new ShopifyAPIError('unable to update shipping method and request options');
      }
    }

    /** Google's sheet knows no delivery, so that a screen of the host asks for it and pays. */
    private showDelivery(
      { id, details, payment }: WalletOrder,
      methods: SheetMethod[],
      onSuccess: OnSuccess,
      navigator?: ModalNavigator,
    ): void {
      const name = this.config.googlePayScreenName;
      // The constructor can check the name but not the navigator, which arrives with the call.
      // Thrown here, the error still reaches the `catch` of `startWalletCheckout`, which closes
      // the sheet as failed.
      if (!name || !navigator) throw new Error(NO_SCREEN);
      // The screen gets this object as `datasource`, so the public methods here are open to it,
      // and renaming them or these props can break the host.
      const passProps = {
        datasource: this,
        checkoutId: id,
        onSuccess,
        test: payment.test,
        payment,
        ShopifySupportedMethods: methods,
        orderDetails: details,
      };
      const options = { topBar: { title: { text: 'Google Pay' } } };
      // Isn't awaited: `startWalletCheckout` ends while the screen is still opening, and a failure
      // to open it is a warning, not an error for the caller.
      navigator
        .showModal({ component: { name, options, passProps } })
        .catch((error) => console.warn('Google Pay SHOWMODAL error:', error));
    }
  };
