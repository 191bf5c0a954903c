/*
 * Translates between the shapes of the shop, the payment sheet and the older order records,
 * without requests or state. On the way in, a sheet's address becomes either the adapter's address
 * for shipping or the shop's input for billing. On the way out, rates become options of the sheet,
 * and an order joined with its payment becomes the record that `onSuccess` receives. Missing
 * recipients and missing rates throw, while most gaps in lines and cards are filled with defaults.
 */
import { toMoney } from '@framework/adapters/money';
import { wholeName } from '@framework/adapters/shopify/mapping/orders';
import { ShopifyAPIError } from '@framework/adapters/shopify/shopify-api-error';
import { splitName } from '@framework/adapters/shopify/split-name';
import type { MailingAddressInput } from '@framework/adapters/shopify/storefront/generated/types';
import type { SheetAddress, SheetShippingOption } from '@platform/payment-sheet';
import type { LegacyCheckout, LegacyLineItemEdge, LegacyOrder, LegacyPayment, ShopifyAddress } from './types';

export const makeCurrencyLegacy = toMoney;

/** The variant stands where others have a handle, and the product in an attribute of the line. */
export function cartItemLegacy({ node }: LegacyLineItemEdge, currencyCode: string) {
  const { id, title, quantity, variant, customAttributes } = node ?? {};
  // The product's id is found only if the line was added with a `productId` attribute; otherwise
  // it becomes an empty text.
  const product = customAttributes?.find(({ key }) => key === 'productId');
  return {
    itemId: id,
    productId: product?.value ?? '',
    title: `${title}, ${variant?.title ?? ''}`,
    quantity: quantity ?? 0,
    handle: variant?.id ?? '',
    price: makeCurrencyLegacy(variant?.price, currencyCode),
    available: variant?.available ?? undefined,
    itemText: variant?.title,
    images: [{ uri: variant?.image?.src }],
  };
}

const productItemLegacy = (edge: LegacyLineItemEdge, currencyCode: string) => ({
  gift: false,
  ...cartItemLegacy(edge, currencyCode),
});

export function orderLegacy(order: LegacyOrder, payment: LegacyPayment, storeCurrencyCode = '') {
  // An empty code counts as missing too, so the store's currency takes its place.
  const currencyCode = order.currencyCode || storeCurrencyCode;
  const { billingAddress, creditCard, transaction } = payment;
  const status = transaction?.status;
  // A payment without a card goes in as an empty object. The result serves both as the customer's
  // name and as the card's holder.
  const holder = wholeName(creditCard ?? {});
  return {
    billingAddress,
    customerName: holder,
    orderId: String(order.orderNumber),
    orderTotal: makeCurrencyLegacy(order.totalPrice, currencyCode),
    payments: [
      {
        amount: makeCurrencyLegacy(payment.amount, currencyCode),
        paymentCard: {
          expirationMonth: creditCard?.expiryMonth ?? 0,
          expirationYear: creditCard?.expiryYear ?? 0,
          holder,
          numberLastDigits: creditCard?.lastDigits ?? undefined,
        },
      },
    ],
    productItems: order.lineItems.edges.map((edge) => productItemLegacy(edge, currencyCode)),
    status,
    creationDate: new Date(order.processedAt),
    orderTax: makeCurrencyLegacy(order.totalTax, currencyCode),
    orderToken: order.id,
    paymentStatus: status,
  };
}

export type OrderRecord = ReturnType<typeof orderLegacy>;

/** The rates of a checkout as the payment sheet shows them. */
export function getShippingMethods(checkout: LegacyCheckout): SheetShippingOption[] {
  // Missing rates throw, but an empty list passes and gives no options. The checkout must have
  // been read with its rates, as the plain `Checkout` fragment leaves them out.
  const rates = checkout.availableShippingRates?.shippingRates;
  if (!rates) throw new ShopifyAPIError('No available shipping rates');
  // The option whose handle equals that of the checkout's shipping line is selected. Without a
  // shipping line, none is.
  return rates.map(({ handle, title, price }) => ({
    id: handle,
    label: title,
    amount: { currency: checkout.currencyCode, value: price },
    selected: checkout.shippingLine?.handle === handle,
    detail: '',
  }));
}

/** What both forms of a sheet's address begin with. */
function toRecipient({ addressLine }: SheetAddress, recipient: string) {
  // Takes a list or a single text: `['1 Main St', 'Apt 2']` fills both fields, while `'1 Main St'`
  // leaves `address2` empty.
  const [address1 = '', address2 = ''] = Array.isArray(addressLine) ? addressLine : [addressLine];
  return { ...splitName(recipient), address1, address2 };
}

export function toShopifyAddress(address: SheetAddress | null | undefined): ShopifyAddress {
  if (!address?.recipient) throw new ShopifyAPIError('ShippingAddress or fields missing');
  // Region, country and postal code go out under two names each, because readers differ:
  // `checkoutShippingAddressUpdate` takes `countryCode`, `province` and `postalCode`. The
  // coordinates are fixed at 0 and say nothing about the place.
  const { recipient, city, region, country, postalCode, organization = '' } = address;
  return {
    ...toRecipient(address, recipient),
    city,
    stateCode: region,
    countryCode: country,
    latitude: 0,
    longitude: 0,
    zip: postalCode,
    postalCode,
    province: region,
    company: organization,
    country,
    name: recipient,
    provinceCode: '',
    formatted: [],
  };
}

export function toMailingAddressInput(address: SheetAddress | null | undefined): MailingAddressInput {
  if (!address?.recipient) throw new ShopifyAPIError('address or recipient missing');
  const { recipient, city, region, country, postalCode, organization = '', phone = '' } = address;
  // Sent to the shop as it stands, as the payment's billing address. GraphQL refuses unknown
  // fields of an input, so the extra names of `toShopifyAddress` can't be added here.
  return {
    ...toRecipient(address, recipient),
    city,
    company: organization,
    country,
    phone,
    province: region,
    zip: postalCode,
  };
}
