import type { MailingAddressInput } from '@framework/adapters/shopify/storefront/generated/types';
import type { SheetDetails } from '@platform/payment-sheet';

// What the wallet's checkout reads of the shop's answers. Amounts are texts without a currency.

export interface LegacyAddress {
  id: string;
  address1: string | null;
  address2: string | null;
  city: string | null;
  company: string | null;
  country: string | null;
  countryCode: string | null;
  firstName: string | null;
  lastName: string | null;
  name: string | null;
  phone: string | null;
  province: string | null;
  provinceCode: string | null;
  zip: string | null;
}

export interface LegacyVariant {
  id: string;
  title: string;
  price: string;
  compareAtPrice: string | null;
  available: boolean | null;
  image: { src: string; altText: string | null } | null;
}

export interface LegacyLineItem {
  /** Only in a checkout. */
  id?: string;
  title: string;
  quantity: number;
  variant: LegacyVariant | null;
  customAttributes: Array<{ key: string; value: string | null }>;
}

export interface LegacyLineItemEdge {
  cursor?: string;
  node?: LegacyLineItem;
}

export interface LegacyOrder {
  id: string;
  processedAt: string;
  orderNumber: number;
  totalPrice: string;
  totalTax: string | null;
  currencyCode?: string | null;
  lineItems: { edges: LegacyLineItemEdge[] };
}

export interface LegacyShippingRate {
  handle: string;
  price: string;
  title: string;
}

export interface LegacyCheckout {
  id: string;
  email: string | null;
  paymentDue: string;
  currencyCode: string;
  shippingLine: LegacyShippingRate | null;
  order: LegacyOrder | null;
  lineItems: { edges: LegacyLineItemEdge[] };
  /** Only where they were asked for. */
  availableShippingRates?: { ready: boolean; shippingRates: LegacyShippingRate[] | null } | null;
}

export interface LegacyPayment {
  id: string;
  amount: string;
  transaction: { status: string } | null;
  billingAddress: LegacyAddress | null;
  checkout: LegacyCheckout;
  creditCard: {
    firstName: string | null;
    lastName: string | null;
    expiryMonth: number | null;
    expiryYear: number | null;
    lastDigits: string | null;
  } | null;
}

/** What a wallet gives to pay a checkout with. */
export interface TokenizedPayment {
  test: boolean;
  amount: string;
  type: string;
  paymentData: string;
  idempotencyKey: string;
  billingAddress?: MailingAddressInput;
}

export interface CompletedCheckout {
  checkout: { id: string; completedAt: string | null; order: { id: string } | null } | null;
  payment: { id: string } | null;
}

/** A sheet's address in the words of this app and of the shop at once. */
export interface ShopifyAddress {
  firstName: string;
  lastName: string;
  address1: string;
  address2: string;
  city?: string;
  stateCode?: string;
  countryCode?: string;
  latitude: number;
  longitude: number;
  zip?: string;
  postalCode?: string;
  province?: string;
  company: string;
  country?: string;
  name: string;
  provinceCode: string;
  formatted: string[];
  phone?: string;
}

/** What the sheet shows and what will be paid. Whatever the shopper chooses there changes both. */
export interface WalletOrder {
  readonly id: string;
  readonly details: SheetDetails;
  readonly payment: TokenizedPayment;
}
