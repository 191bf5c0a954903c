import { toAddressCore } from '@framework/adapters/commerce-cloud/denormalizer';
import {
  toCartFrame,
  toLine,
  toPromos,
  toShipment,
  toTotal,
} from '@framework/adapters/commerce-cloud/mapping/basket';
import { toCustomerAccount, toCustomerAddress } from '@framework/adapters/commerce-cloud/mapping/customer';
import type {
  AddressDocument,
  ApproachingDiscountsDocument,
  BasketDocument,
  CustomerDocument,
  ListDocument,
  OrderDocument,
  PaymentInstrumentDocument,
  ProductItemDocument,
  PromotionDocument,
  ShipmentDocument,
  StoreDocument,
} from '@framework/adapters/commerce-cloud/mapping/documents';
import { listOf } from '@framework/adapters/commerce-cloud/mapping/list-of';
import { toOrderFrame } from '@framework/adapters/commerce-cloud/mapping/order';
import { toCardPayment, toPaymentMethod } from '@framework/adapters/commerce-cloud/mapping/payment';
import { ifAny } from '@framework/adapters/if-any';
import { toMoney } from '@framework/adapters/money';
import type {
  AddressFormValues,
  CommerceApproachingDiscount,
  CommerceCart,
  CommerceCartItem,
  CommerceCustomerAccount,
  CommerceOrder,
  CommercePayment,
  CommercePromotion,
  CommerceSessionToken,
  CommerceShipment,
  CommerceStore,
} from '@framework/commerce/records';
import { mapEach } from '@framework/map-each';
import { getStoreCurrencyCode } from '@src/environment/regions';
import Decimal from 'decimal.js';
import { product, products } from './product-mapping';

const MILES_PER_KILOMETRE = 0.621371;
const OUT_OF_STOCK = 'Out of Stock Products';

function customerAccount(document: CustomerDocument): CommerceCustomerAccount {
  const { addresses, payment_instruments, c_customer_groups } = document;
  return {
    ...toCustomerAccount(document),
    phoneMobile: document.phone_mobile,
    birthday: document.birthday,
    signupToEmailList: document.c_signupToEmailList,
    customerGroups: c_customer_groups
      ? Object.fromEntries(c_customer_groups.map((group) => [group, true]))
      : undefined,
    // Most answers come without these two. The app's state merges records, so that a field which is there
    // without a value would wipe out the known ones.
    ...(addresses && { addresses: addresses.map(toCustomerAddress) }),
    ...(payment_instruments && { paymentInstruments: payment_instruments.map(toPaymentMethod) }),
  };
}

const shipment = (document: ShipmentDocument, currencyCode: string): CommerceShipment => ({
  ...toShipment(document, currencyCode),
  isShipToStore: document.c_shipmentType === 'instore',
});

const payment = (document: PaymentInstrumentDocument, currencyCode: string): CommercePayment => ({
  ...toCardPayment(document, currencyCode),
  payPalMerchantURL: document.c_paypalMerchUrl,
  payPalRequestID: document.c_paypalRequestID,
  payPalToken: document.c_paypalToken,
  payPalTransactionId: document.c_paypalTransactionID,
  afterPayCheckoutURL: document.c_afterPayRedirectUrl,
  afterPayToken: document.c_afterPayToken,
  passwordDigest: document.c_cybersourcePasswordDigest ?? '',
});

function cartItem(
  document: ProductItemDocument,
  { product_details }: BasketDocument,
  currencyCode: string,
): CommerceCartItem {
  const details = product_details?.find(({ id }) => id === document.product_id);
  return {
    ...toLine(document, currencyCode),
    masterID: details?.masterID,
    isMarketplace: details?.isMarketplace,
    deliveryOption: document.c_delivery_option,
    fromStoreId: document.c_fromStoreId,
    ispuStatus: document.c_ispuStatus,
    availableInStore: document.c_availableInStore,
  };
}

/** A basket without the products behind its lines. */
function cart(document: BasketDocument, fallbackCurrency: string): CommerceCart {
  const currencyCode = document.currency || fallbackCurrency;
  return {
    ...toCartFrame(document, currencyCode),
    items: listOf(document.product_items).map((item) => cartItem(item, document, currencyCode)),
    subtotal: toMoney(document.product_sub_total, currencyCode),
    promos: toPromos(document, currencyCode),
    shipments: listOf(document.shipments).map((each) => shipment(each, currencyCode)),
    payments: listOf(document.payment_instruments).map((each) => payment(each, currencyCode)),
  };
}

/** The products of a basket that the shop has just taken out, because they are sold out. */
const outOfStockIds = ({ _flash }: BasketDocument): string[] =>
  _flash?.find(({ type }) => type === OUT_OF_STOCK)?.details?.[OUT_OF_STOCK]?.split(',') ?? [];

const promotion = (document: Partial<PromotionDocument>): CommercePromotion => ({
  id: document.id ?? '',
  name: document.name ?? '',
  employeePromo: document.c_employeePromo,
  loyaltyOfferTerms: document.c_loyaltyOfferTerms,
});

/** Takes the document of one promotion or of several. */
const promotions = ({ data, ...document }: ListDocument<PromotionDocument> & Partial<PromotionDocument>) =>
  (data === undefined ? [document] : listOf(data)).map(promotion);

const normalizeApproachingDiscounts = (
  { approaching_discounts }: ApproachingDiscountsDocument,
  currencyCode: string,
): CommerceApproachingDiscount[] =>
  listOf(approaching_discounts).map(({ condition_threshold, merchandise_total, promotion_link }) => ({
    amount: { value: new Decimal(condition_threshold).minus(merchandise_total), currencyCode },
    promotionMessage: promotion_link?.name || promotion_link?.callout_msg,
  }));

/** Makes an order of its document, and fetches nothing. It has all that its page shows; the list of orders has less. */
function fetchNormalizedOrder(document: OrderDocument): CommerceOrder {
  const { customer_info } = document;
  const currency = document.currency || getStoreCurrencyCode();
  const order = toOrderFrame(document, currency);
  return {
    ...order,
    customerInfo: { ...order.customerInfo, customerName: customer_info?.customer_name },
    total: toTotal(document, currency),
    subtotal: toMoney(document.product_sub_total, currency),
    shipping: toMoney(document.shipping_total, currency),
    tax: toMoney(document.tax_total, currency),
    shipments: listOf(document.shipments).map((each) => toShipment(each, currency)),
    payments: listOf(document.payment_instruments).map((each) => toCardPayment(each, currency)),
  };
}

/** By order number. */
const orders = (list: CommerceOrder[]): Record<string, CommerceOrder> =>
  Object.fromEntries(list.map((order) => [order.orderId, order]));

function normalizeBopisStore(document: StoreDocument): CommerceStore {
  const trim = (text = '') => text.trim();
  // The shopper's own store comes without a distance, and some without a place.
  const { distance = 0, distance_unit, latitude = 0, longitude = 0 } = document;
  const isInMiles = distance_unit === 'mi';
  return {
    id: document.id,
    name: document.name,
    address: {
      firstName: trim(document.name),
      lastName: trim(document.name),
      address1: trim(document.address1),
      address2: trim(document.address2),
      city: trim(document.city),
      stateCode: trim(document.state_code),
      postalCode: trim(document.postal_code),
      countryCode: trim(document.country_code),
      phone: document.phone,
      latitude,
      longitude,
    },
    distance: {
      distanceMiles: isInMiles ? distance : distance * MILES_PER_KILOMETRE,
      distanceKilometers: isInMiles ? distance / MILES_PER_KILOMETRE : distance,
    },
    storeHours: document.store_hours
      ?.replace('\n', '')
      .split(/<br ?\/>|<\/br>/)
      .map(trim),
  };
}

/**
 * Makes the app's records where the platform's common mapping isn't enough: with what the retailer has added
 * to the documents, or with less than the common record.
 */
export const sfNormalizer = {
  product,
  products,
  customerAccount: ifAny(customerAccount),
  cart: ifAny(cart),
  outOfStockIds,
  promotions: ifAny(promotions),
  normalizeApproachingDiscounts,
  fetchNormalizedOrder,
  orders,
  normalizeBopisStore,
  bopisStores: (documents: StoreDocument[]) => mapEach(documents, normalizeBopisStore),
};

/** Makes the request bodies that differ from the platform's common ones. */
export const sfDenormalizer = {
  /** Attaches the basket of a guest whose session has ended to the guest's new one. */
  referenceBasket: ({ token }: CommerceSessionToken, basketId: string) => ({
    basket_id: basketId,
    customer_id: token.customer_id,
  }),

  /** Sends empty fields too: a second address line must be clearable. */
  getNormalizeAddress: (address: AddressFormValues): AddressDocument => ({
    ...toAddressCore(address),
    company_name: address.companyName,
    address2: address.address2,
    phone: address.phone,
    preferred: address.preferred,
  }),
};
