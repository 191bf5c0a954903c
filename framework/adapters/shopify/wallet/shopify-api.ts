/*
 * Builds the GraphQL texts of the wallet's checkout once, when the module loads, and sends them by
 * name. A public method hands its variables to `ask`, which looks up the operation, sends it
 * through `postQuery` and unwraps the answer; `changeCheckout` goes one step further, to the
 * checkout inside. Failures of the request and refusals by the shop both end as a
 * `ShopifyAPIError`, so callers needn't look at error lists.
 */
import { ShopifyAPIError } from '@framework/adapters/shopify/shopify-api-error';
import { TLNetwork } from '@framework/network';
import { Checkout, Order, Payment, shippingRatesFragment } from './fragments';
import type {
  CompletedCheckout,
  LegacyCheckout,
  LegacyOrder,
  LegacyPayment,
  ShopifyAddress,
  TokenizedPayment,
} from './types';

type Data = Record<string, { userErrors?: object[]; checkout?: unknown } | null>;

interface Operation {
  text: string;
  /** Where the answer stands in the data. */
  root: string;
  /**
   * The message of the error when the root is missing or the shop refuses the input.
   */
  failure: string;
}

/** A change that takes variables by the names of its own arguments. */
function change(root: string, types: Record<string, string>, selection: string, failure: string): Operation {
  // Keys are names and values are GraphQL types. The lists are put into the text with commas
  // between their entries, which GraphQL accepts: `{ checkoutId: 'ID!', email: 'String!' }`
  // declares `$checkoutId: ID!,$email: String!` and passes `checkoutId: $checkoutId,email:
  // $email`.
  const declared = Object.entries(types).map(([name, type]) => `$${name}: ${type}`);
  const passed = Object.keys(types).map((name) => `${name}: $${name}`);
  return {
    text: `mutation ${root}(${declared}) { ${root}(${passed}) { userErrors { field message } ${selection} } }`,
    root,
    failure,
  };
}

/**
 * `id` is the name of the variable, not its value, and must match the key that the calling method
 * sends: `getCheckout` sends `checkoutId`, `getPayment` sends `id`. The field's own argument is
 * `id` in both cases.
 */
const read = (type: string, selection: string, failure: string, id = 'id'): Operation => ({
  text: `query($${id}: ID!) { node(id: $${id}) { ... on ${type} { ${selection} } } }`,
  root: 'node',
  failure,
});

const checkout = `checkout { ${Checkout} }`;
const noCheckout = 'Unable to get checkout';

/** All that the wallet's checkout asks the shop. */
const operations = {
  checkoutCreate: {
    text: `mutation { checkoutCreate(input: {}) { userErrors { field message } ${checkout} } }`,
    root: 'checkoutCreate',
    failure: 'Unable to create checkout',
  },
  checkoutEmailUpdate: change(
    'checkoutEmailUpdate',
    { checkoutId: 'ID!', email: 'String!' },
    checkout,
    'Unable to attach email',
  ),
  checkoutShippingAddressUpdate: change(
    'checkoutShippingAddressUpdate',
    { shippingAddress: 'MailingAddressInput!', checkoutId: 'ID!' },
    checkout,
    'Unable to attach shipping address',
  ),
  checkoutShippingLineUpdate: change(
    'checkoutShippingLineUpdate',
    { checkoutId: 'ID!', shippingRateHandle: 'String!' },
    `checkout { ${Checkout} ${shippingRatesFragment} }`,
    'Unable to attach shipping method',
  ),
  checkoutCompleteWithTokenizedPayment: change(
    'checkoutCompleteWithTokenizedPayment',
    { checkoutId: 'ID!', payment: 'TokenizedPaymentInput!' },
    'checkout { id completedAt order { id } } payment { id }',
    'Unable to complete checkout',
  ),
  getPayment: read('Payment', Payment, 'Unable to get payment'),
  getOrder: read('Order', Order, 'Unable to get order'),
  getCheckout: read('Checkout', Checkout, noCheckout, 'checkoutId'),
  getCheckoutWithRates: read('Checkout', `${Checkout} ${shippingRatesFragment}`, noCheckout, 'checkoutId'),
} satisfies Record<string, Operation>;

/** The shop's API as far as a wallet needs it. Its texts are valid in version 2021-10 alone. */
export class ShopifyAPI {
  readonly networkClient: TLNetwork;

  constructor(baseURL: string, storefrontAccessToken?: string) {
    this.networkClient = new TLNetwork({
      baseURL,
      headers: { 'X-Shopify-Storefront-Access-Token': storefrontAccessToken },
    });
  }

  async postQuery(query: string, variables?: object): Promise<Data> {
    const { status, data: body } = await this.networkClient.post<{ errors?: object[]; data?: Data }>('', {
      query,
      variables,
    });
    if (status !== 200) throw new ShopifyAPIError('Non 200', body);
    // GraphQL can report errors with status 200 and even beside partial data, so the status alone
    // proves little. Partial data is given up here.
    if (body.errors?.length) throw new ShopifyAPIError('Shopify returned errors', body);
    if (!body.data) throw new ShopifyAPIError('No second key of data?', body);
    return body.data;
  }

  checkoutCreate = () => this.changeCheckout('checkoutCreate');

  checkoutEmailUpdate = (checkoutId: string, email: string) =>
    this.changeCheckout('checkoutEmailUpdate', { checkoutId, email });

  /**
   * Picks the fields one by one, because the input type refuses others that the address carries,
   * such as `latitude`. The shop's `country` is filled from the code, and `zip` from `postalCode`.
   */
  checkoutShippingAddressUpdate = (checkoutId: string, address: ShopifyAddress) =>
    this.changeCheckout('checkoutShippingAddressUpdate', {
      checkoutId,
      shippingAddress: {
        address1: address.address1,
        address2: address.address2 || '',
        city: address.city,
        company: address.company,
        country: address.countryCode,
        firstName: address.firstName,
        lastName: address.lastName,
        phone: address.phone || '',
        province: address.province,
        zip: address.postalCode,
      },
    });

  checkoutShippingLineUpdate = (checkoutId: string, shippingRateHandle: string) =>
    this.changeCheckout('checkoutShippingLineUpdate', { checkoutId, shippingRateHandle });

  getPayment = (id: string) => this.ask<LegacyPayment>('getPayment', { id });
  getOrder = (id: string) => this.ask<LegacyOrder>('getOrder', { id });

  /**
   * Rates are asked for on demand. Without them `availableShippingRates` is missing, and
   * `getShippingMethods` throws on such a checkout.
   */
  getCheckout = (checkoutId: string, isWithRates = false) =>
    this.ask<LegacyCheckout>(isWithRates ? 'getCheckoutWithRates' : 'getCheckout', { checkoutId });

  async checkoutCompleteWithTokenizedPayment(
    checkoutId: string,
    payment: TokenizedPayment,
  ): Promise<CompletedCheckout> {
    // Checked before anything is sent, as the payment starts without an address and gets one only
    // after the sheet has answered.
    if (!payment.billingAddress) {
      throw new ShopifyAPIError('Billing address required', JSON.stringify(payment));
    }
    return this.ask('checkoutCompleteWithTokenizedPayment', { checkoutId, payment });
  }

  /**
   * Fits operations that select `checkout` under their root. For a `read` operation, whose root is
   * the object itself, use `ask`.
   */
  private async changeCheckout(name: keyof typeof operations, variables?: object): Promise<LegacyCheckout> {
    return (await this.ask<{ checkout: LegacyCheckout }>(name, variables)).checkout;
  }

  /** Gives what stands at the root of the answer. */
  private async ask<Answer>(name: keyof typeof operations, variables?: object): Promise<Answer> {
    const { text, root, failure } = operations[name];
    const data = await this.postQuery(text, variables);
    const answer = data[root];
    // An unknown id gives a null root, and refused input a filled `userErrors`; both throw with
    // the whole data attached. Reads select no `userErrors`, so for them the root alone decides.
    if (!answer || answer.userErrors?.length) throw new ShopifyAPIError(failure, data);
    // The type is a promise by the caller and isn't checked. When a selection in `operations`
    // changes, the matching type has to change with it.
    return answer as Answer;
  }
}
