/*
 * Flattens analytics events into a name and plain parameters and hands them to the marketing SDK
 * straight away. The constructor starts the SDK, so there is no queue here and nothing is held
 * back for a later event. Methods pick the fields of their kind and pass them to one private
 * method, which adds the component and drops what is undefined. Events with a list of products
 * become one call for each product, followed by one for the whole.
 */
import * as marketing from '@platform/marketing-sdk';
import { Decimal } from 'decimal.js';
import pickBy from 'lodash/pickBy';
import { plainAmount } from './amounts';
import { AnalyticsProvider, type AnalyticsProviderConfig } from './analytics-provider';
import type {
  AnalyticsCheckoutStep,
  AnalyticsEvent,
  AnalyticsProduct,
  AnalyticsProductAction,
  AnalyticsProductsEvent,
  AnalyticsTransaction,
} from './events';

export interface LeanplumProviderConfig {
  appId: string;
  key: string;
  /** The event that tells what was paid. */
  monetizationEventName?: string;
}

type Parameter = string | number;

/**
 * Drops undefined alone, so a count of 0 or an empty text is still sent.
 */
const isGiven = (value: Parameter | undefined): value is Parameter => value !== undefined;

/** The service takes no lists: codes become coupon1, coupon2 … */
const couponFields = (codes: readonly string[] = []) =>
  Object.fromEntries(codes.map((code, index) => [`coupon${index + 1}`, code]));

/**
 * Names the fields one by one because callers also pass whole events, whose action, category and
 * other fields must not slip in. Coupons A and B are spread out as coupon1 and coupon2.
 */
const productFields = (product: AnalyticsProduct) => ({
  identifier: product.identifier,
  name: product.name,
  brand: product.brand,
  category: product.category,
  variant: product.variant,
  price: plainAmount(product.price),
  quantity: product.quantity,
  index: product.index,
  ...couponFields(product.coupons),
});

/**
 * Revenue may be text: '69.98' becomes 69.98, while a missing or empty one becomes 0. Text that is
 * no number makes Decimal throw. Coupons are left to the callers, as not all of them send any.
 */
const transactionFields = (transaction: AnalyticsTransaction) => ({
  identifier: transaction.identifier,
  affiliation: transaction.affiliation,
  tax: transaction.tax,
  shippingCost: transaction.shippingCost,
  total: new Decimal(transaction.revenue || 0).toNumber(),
});

/** Reports to Leanplum. Its SDK sends what comes at once, and an event with several products as several events. */
export class LeanplumProvider extends AnalyticsProvider {
  readonly monetizationEventName: string;

  constructor(
    config: AnalyticsProviderConfig,
    { appId, key, monetizationEventName }: LeanplumProviderConfig,
  ) {
    super(config);
    // An empty name falls back to Purchase too.
    this.monetizationEventName = monetizationEventName || 'Purchase';
    // The id and key are set before the start, so that the SDK starts for the right app.
    marketing.setAppIdForProduction(appId, key);
    marketing.start();
  }

  /**
   * Nothing to wait for, as the constructor has already started the SDK.
   */
  async asyncInit(): Promise<void> {}

  contactCall(event: AnalyticsEvent): void {
    this.track(event, { number: event.number });
  }

  contactEmail(event: AnalyticsEvent): void {
    this.track(event, { to: event.to });
  }

  clickGeneric(event: AnalyticsEvent): void {
    const { identifier, name, index } = event;
    this.track(event, { identifier, name, index });
  }

  /**
   * Sends the same fields as a click; the action in the event gives it its own name.
   */
  impressionGeneric(event: AnalyticsEvent): void {
    this.clickGeneric(event);
  }

  locationDirections(event: AnalyticsEvent): void {
    const { identifier, address } = event;
    this.track(event, { identifier, address });
  }

  /** The service knows screens alone. */
  pageview(): void {}

  /**
   * Goes out under the fixed name ScreenView instead of the event's action, with the screen as
   * component.
   */
  screenview(event: AnalyticsEvent): void {
    const { appId, appInstallerId, appName, appVersion } = this;
    this.track(event, { appId, appInstallerId, appName, appVersion }, 'ScreenView');
  }

  searchGeneric(event: AnalyticsEvent): void {
    const { term, count } = event;
    this.track(event, { term, count });
  }

  addProduct(event: AnalyticsEvent): void {
    this.track(event, productFields(event));
  }

  removeProduct(event: AnalyticsEvent): void {
    this.addProduct(event);
  }

  /**
   * The list comes from the action, not from the event. Without an action it is undefined and
   * falls away.
   */
  clickProduct(event: AnalyticsEvent, action?: AnalyticsProductAction): void {
    this.track(event, { ...productFields(event), list: action?.list });
  }

  detailProduct(event: AnalyticsEvent): void {
    this.clickProduct(event);
  }

  /** Of a product that was only seen, nobody has chosen a quantity yet. */
  impressionProduct(event: AnalyticsEvent): void {
    // The event itself serves as the action, because an impression carries its list among its own
    // fields. The two undefined values must follow the spread to win over those of the event.
    this.clickProduct({ ...event, quantity: undefined, coupons: undefined }, event);
  }

  clickPromotion(event: AnalyticsEvent): void {
    const { identifier, name, creative, slot } = event;
    this.track(event, { identifier, name, creative, slot });
  }

  impressionPromotion(event: AnalyticsEvent): void {
    this.clickPromotion(event);
  }

  /**
   * The step is repeated on the event of each product, while the option is told once in a closing
   * event. With an empty bag only that closing event is sent.
   */
  checkout(event: AnalyticsProductsEvent, { step, option }: AnalyticsCheckoutStep): void {
    for (const product of event.products) this.track(event, { ...productFields(product), step });
    this.track(event, { step, option }, 'checkoutOption');
  }

  checkoutOption(event: AnalyticsEvent, { step, option }: AnalyticsCheckoutStep): void {
    this.track(event, { step, option });
  }

  /**
   * The details carry the order's identifier under another name, since identifier is already that
   * of the product. The total comes last and uses the configured name, so that what was paid is
   * counted once.
   */
  purchase(event: AnalyticsProductsEvent, transaction: AnalyticsTransaction): void {
    const transactionIdentifier = transaction.identifier;
    for (const product of event.products) {
      this.track(event, { ...productFields(product), transactionIdentifier }, 'purchaseDetail');
    }
    const total = { ...transactionFields(transaction), ...couponFields(transaction.coupons) };
    this.track(event, total, this.monetizationEventName);
  }

  refundAll(event: AnalyticsEvent, transaction: AnalyticsTransaction): void {
    this.track(event, { ...transactionFields(transaction), ...couponFields(transaction.coupons) });
  }

  /**
   * Details hold just what identifies and values the returned goods. The closing event goes out
   * under the event's own action and, unlike that of refundAll, without coupons.
   */
  refundPartial(event: AnalyticsProductsEvent, transaction: AnalyticsTransaction): void {
    const transactionIdentifier = transaction.identifier;
    for (const { identifier, price, quantity } of event.products) {
      const product = { identifier, transactionIdentifier, price: plainAmount(price), quantity };
      this.track(event, product, 'refundPartialDetail');
    }
    this.track(event, transactionFields(transaction));
  }

  lifecycle({ eventAction, lifecycle }: AnalyticsEvent): void {
    // Passes on the action alone, so no component is sent.
    this.track({ eventAction }, { appId: this.appId, lifecycle });
  }

  /**
   * The name defaults to the event's action, or to an empty text if there is none. A parameter
   * called component would replace the one taken from the category.
   */
  private track(
    { eventAction = '', eventCategory: component }: AnalyticsEvent,
    parameters: Record<string, Parameter | undefined>,
    name = eventAction,
  ) {
    marketing.track(name, pickBy({ component, ...parameters }, isGiven));
  }
}
