import type { Decimal } from 'decimal.js';

export type AnalyticsAmount = number | string | Decimal;

export interface AnalyticsProduct {
  identifier?: string;
  name?: string;
  brand?: string;
  category?: string;
  variant?: string;
  coupons?: readonly string[];
  price?: AnalyticsAmount;
  quantity?: number;
  /** Place in the list that shows it. */
  index?: number;
  /** Name of that list. */
  list?: string;
}

export interface AnalyticsPromotion {
  identifier?: string;
  name?: string;
  creative?: string;
  slot?: string;
}

/** What led to a product. */
export interface AnalyticsProductAction {
  list?: string;
}

export interface AnalyticsCheckoutStep {
  step?: number;
  /** What the shopper chose there. */
  option?: string;
}

export interface AnalyticsTransaction {
  identifier?: string;
  affiliation?: string;
  revenue?: number | string;
  tax?: number | string;
  shippingCost?: number | string;
  coupons?: readonly string[];
}

/** The campaign that brought the shopper. */
export interface AnalyticsTrafficSource {
  id?: string;
  source?: string;
  medium?: string;
  campaign?: string;
  term?: string;
  content?: string;
}

export type AnalyticsLifecycle =
  'active' | 'background' | 'close' | 'create' | 'inactive' | 'start' | 'suspend';

/** What every service is told of an event. Each kind of event has some of the fields. */
export interface AnalyticsEvent extends AnalyticsProduct, AnalyticsPromotion {
  eventAction?: string;
  /** Where the event came from. */
  eventCategory?: string;
  /** The number that was called. */
  number?: string;
  /** The address that was written to. */
  to?: string;
  /** The place that the shopper wants to go to. */
  address?: string;
  /** What was searched for, and how much was found. */
  term?: string;
  count?: number;
  /** Of the page that is seen: a whole address, or a path of the app. */
  url?: string;
  lifecycle?: AnalyticsLifecycle;
  /** For Google Analytics alone: more parameters of its protocol. */
  gaQueryParams?: Readonly<Record<string, string | number>>;
}

export interface AnalyticsProductsEvent extends AnalyticsEvent {
  products: readonly AnalyticsProduct[];
}
