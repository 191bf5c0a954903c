/*
 * Turns the app's camelCase records into the snake_case bodies and parameters that the shop API
 * takes. Small mappers build on each other: a customer's address extends an address, which extends
 * the core, and payments and payment methods share their means. Whether an empty field is sent
 * depends on the mapper: those that use `compact` drop it, the others pass it on or fill in a
 * default. The mappers keep no state and leave their input unchanged.
 */
import { ifAny } from '@framework/adapters/if-any';
import type { GiftOptions, OrderUpdate } from '@framework/commerce';
import type {
  CommerceAddress,
  CommerceCustomerAddress,
  CommercePayment,
  CommercePaymentBankAccount,
  CommercePaymentCard,
  CommercePaymentMethod,
  CommercePriceRange,
  CommerceProductList,
  CommerceProductListItem,
  CommerceProductQuery,
} from '@framework/commerce/records';
import type {
  AddressDocument,
  BankAccountDocument,
  OrderDocument,
  PaymentCardDocument,
  PaymentInstrumentDocument,
  ShipmentDocument,
} from './mapping/documents';
import { PAGE_SIZE } from './mapping/listing';

const ORDER_STATUSES = ['created', 'new', 'open', 'completed', 'cancelled', 'replaced', 'failed'];

type Refinements = NonNullable<CommerceProductQuery['refinements']>;

/** Leaves out what is empty. */
const compact = <Body extends object>(body: Body): Partial<Body> => {
  // A shallow copy, because the loop deletes from it and the caller's record must stay as it is.
  const filled: Partial<Body> = { ...body };
  for (const name in filled) {
    // 0, false and null aren't empty here, so an amount of 0 is still sent. Nested bodies aren't
    // looked into: an empty field of a payment card stays.
    if (filled[name] === undefined || filled[name] === '') delete filled[name];
  }
  return filled;
};

/**
 * The ends may come in either order: { min: 100, max: 20 } gives (20..100).
 */
const serializePrice = ({ min, max }: CommercePriceRange) => `(${Math.min(min, max)}..${Math.max(min, max)})`;

function serializeValue(value: Refinements[string]) {
  // Lists have to be caught first, since `typeof` calls them objects too and they would be taken
  // for a price range.
  if (Array.isArray(value)) return value.join('|');
  return typeof value === 'object' ? serializePrice(value) : value;
}

/**
 * Keeps the order of the keys, which decides the numbers in `productQuery`. An empty list would
 * come out as `c_size=`, so that caller removes it beforehand.
 */
const serializeRefinements = (refinements: Refinements = {}) =>
  Object.entries(refinements).map(([id, value]) => `${id}=${serializeValue(value)}`);

function productQuery({
  categoryId,
  refinements = {},
  limit,
  page,
  keyword,
  sortBy,
}: CommerceProductQuery): Record<string, string | number> {
  // A filter that the shopper has emptied again stays in the selection without values.
  const chosen = Object.fromEntries(
    Object.entries(refinements).filter(([, value]) => !(Array.isArray(value) && value.length === 0)),
  );
  // A category among the chosen filters wins over `categoryId`. An emptied `cgid` of '' counts as
  // none and is overwritten in its place, while a new one goes to the end. `chosen` is a fresh
  // object, so the query's own refinements don't change.
  if (categoryId && !chosen.cgid) chosen.cgid = categoryId;
  // A limit of 0 also falls back to the page size. `start` below multiplies by the same count, so
  // pages neither overlap nor skip.
  const count = limit || PAGE_SIZE;
  // Filters are numbered from 1 after the empty ones are gone, so the numbers have no gaps. Pages
  // count from 1 too: with 24 a page, page 1 starts at 0 and page 2 at 24. Without a page, or with
  // 0, no `start` is sent.
  return {
    ...Object.fromEntries(serializeRefinements(chosen).map((entry, index) => [`refine_${index + 1}`, entry])),
    count,
    ...(page && { start: (page - 1) * count }),
    ...(keyword && { q: keyword }),
    ...(sortBy && { sort: sortBy }),
  };
}

/** The fields that every address is sent with. */
export const toAddressCore = (address: CommerceAddress): AddressDocument => ({
  address_id: address.id,
  first_name: address.firstName,
  last_name: address.lastName,
  address1: address.address1,
  postal_code: address.postalCode,
  city: address.city,
  state_code: address.stateCode,
  country_code: address.countryCode,
});

/**
 * `compact` covers the optional lines alone; a core field that is '' is still sent as ''.
 */
const toAddress = (address: CommerceAddress): AddressDocument => ({
  ...toAddressCore(address),
  ...compact({
    salutation: address.salutation,
    title: address.title,
    second_name: address.secondName,
    full_name: address.fullName,
    suffix: address.suffix,
    company_name: address.companyName,
    job_title: address.jobTitle,
    address2: address.address2,
    suite: address.suite,
    post_box: address.postBox,
    phone: address.phone,
  }),
});

const toCustomerAddress = (address: CommerceCustomerAddress): AddressDocument => ({
  ...toAddress(address),
  preferred: address.preferred,
});

const toPaymentCard = (card: CommercePaymentCard): PaymentCardDocument => ({
  card_type: card.cardType,
  credit_card_token: card.creditCardToken,
  expiration_month: card.expirationMonth,
  expiration_year: card.expirationYear,
  holder: card.holder,
  issue_number: card.issueNumber,
  number: card.number,
  security_code: card.securityCode,
  valid_from_month: card.validFromMonth,
  valid_from_year: card.validFromYear,
});

const toBankAccount = (account: CommercePaymentBankAccount): BankAccountDocument => ({
  drivers_license: account.driversLicense,
  drivers_license_state_code: account.driversLicenseStateCode,
  holder: account.holder,
  number: account.number,
});

const toMeans = (payment: CommercePayment | Partial<CommercePaymentMethod>): PaymentInstrumentDocument => ({
  bank_routing_number: payment.bankRoutingNumber,
  gift_certificate_code: payment.giftCertificateCode,
  payment_card: payment.paymentCard && toPaymentCard(payment.paymentCard),
  payment_bank_account: payment.paymentBankAccount && toBankAccount(payment.paymentBankAccount),
});

/**
 * `customerPaymentId` counts when `id` is missing or empty.
 */
const toPayment = (payment: CommercePayment): PaymentInstrumentDocument =>
  compact({
    ...toMeans(payment),
    amount: payment.amount?.value.toNumber(),
    customer_payment_instrument_id: payment.id || payment.customerPaymentId,
    payment_method_id: payment.paymentMethodId,
  });

/** Before it is saved, a payment method may have the id of its kind in the place of its own. */
const toPaymentMethod = (method: Partial<CommercePaymentMethod>): PaymentInstrumentDocument =>
  compact({ ...toMeans(method), payment_method_id: method.paymentMethodId || method.id });

const toGiftOptions = ({ gift, giftMessage, shipmentId }: GiftOptions): ShipmentDocument => ({
  gift,
  gift_message: giftMessage,
  shipment_id: shipmentId,
});

/**
 * No status becomes '', which isn't in the list, so it ends like an unknown one: undefined instead
 * of a body.
 */
const toOrderUpdate = ({ status = '' }: OrderUpdate): OrderDocument | undefined =>
  ORDER_STATUSES.includes(status) ? { status } : undefined;

const toText = (date?: Date) => date && String(date);

/**
 * A quantity of 0 or none becomes 1, while a missing purchased quantity becomes 0.
 */
const toProductListItem = (item: CommerceProductListItem) => ({
  id: item.id,
  priority: item.priority,
  product_id: item.productId,
  public: item.public ?? false,
  purchased_quantity: item.purchasedQuantity || 0,
  quantity: item.quantity || 1,
  type: item.type,
  product_details_link: item.productDetailsLink,
});

/**
 * Missing texts are filled with '' and missing items with an empty list, where the address mappers
 * leave fields out. The address and the event stay undefined as a whole when the list has none.
 */
const toProductList = ({ shippingAddress: address, event, ...list }: Partial<CommerceProductList>) => ({
  id: list.id,
  type: list.type,
  name: list.name ?? '',
  description: list.description ?? '',
  public: list.public ?? false,
  creation_date: toText(list.creationDate),
  last_modified: toText(list.modifiedDate),
  customer_product_list_items: list.items?.map(toProductListItem) ?? [],
  items_link: list.itemsLink,
  registrant: list.registrant,
  co_registrant: list.coRegistrant,
  shipping_address_link: list.shippingAddressLink,
  current_shipping_address_link: list.currentShippingAddressLink,
  post_event_shipping_address_link: list.postEventShippingAddressLink,
  product_list_shipping_address: address && {
    address_id: address.id,
    city: address.city ?? '',
    first_name: address.firstName ?? '',
    last_name: address.lastName ?? '',
  },
  event: event && {
    date: toText(event.date),
    city: event.city ?? '',
    country: event.country ?? '',
    state: event.state ?? '',
    type: event.type ?? '',
  },
});

/** Makes the shop API's request bodies and parameters of the app's records; nothing of nothing. */
export const DemandwareDenormalizer = {
  productQuery,
  serializeRefinements,
  serializePrice,
  address: ifAny(toAddress),
  customerAddress: ifAny(toCustomerAddress),
  giftOptions: ifAny(toGiftOptions),
  payment: ifAny(toPayment),
  paymentMethod: ifAny(toPaymentMethod),
  paymentCard: ifAny(toPaymentCard),
  paymentBankAccount: ifAny(toBankAccount),
  updateOrder: ifAny(toOrderUpdate),
  externalProductList: ifAny(toProductList),
};
