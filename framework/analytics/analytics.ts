import get from 'lodash/get';
import { Component } from 'react';
import { Platform } from 'react-native';
import type { AnalyticsProvider } from './analytics-provider';
import type {
  AnalyticsCheckoutStep,
  AnalyticsEvent,
  AnalyticsLifecycle,
  AnalyticsProduct,
  AnalyticsProductAction,
  AnalyticsTrafficSource,
  AnalyticsTransaction,
} from './events';

export type * from './events';

type PlainOperation =
  | 'clickGeneric'
  | 'contactCall'
  | 'contactEmail'
  | 'impressionGeneric'
  | 'locationDirections'
  | 'searchGeneric'
  | 'impressionPromotion'
  | 'impressionProduct'
  | 'clickPromotion'
  | 'addProduct'
  | 'removeProduct';

/** Builds for browsers shorten the names of classes, but not a `displayName`. That of another class isn't inherited. */
function classNameOf(source: Component): string {
  const own = source.constructor;
  const displayName: unknown = Object.getOwnPropertyDescriptor(own, 'displayName')?.value;
  return typeof displayName === 'string' ? displayName : own.name;
}

/**
 * Tells all analytics services what happens. The source of an event is the component that it happened on, or a name.
 * What has no place in a family is an ordinary method; all others can be passed around without their dispatcher.
 */
export class Analytics {
  readonly clickGeneric = this.reporter('clickGeneric', 'click', 'generic');
  readonly contactCall = this.reporter('contactCall', 'contact', 'call');
  readonly contactEmail = this.reporter('contactEmail', 'contact', 'email');
  readonly impressionGeneric = this.reporter('impressionGeneric', 'impression', 'generic');
  readonly locationDirections = this.reporter('locationDirections', 'location', 'directions');
  readonly searchGeneric = this.reporter('searchGeneric', 'search', 'generic');
  readonly impressionPromotion = this.reporter('impressionPromotion', 'impression', 'promotion');
  readonly impressionProduct = this.reporter('impressionProduct', 'impression', 'product');
  readonly clickPromotion = this.reporter('clickPromotion', 'click', 'promotion');
  readonly addProduct = this.reporter('addProduct', 'add', 'product');
  readonly removeProduct = this.reporter('removeProduct', 'remove', 'product');

  readonly clickProduct = (source: unknown, properties?: AnalyticsEvent, action?: AnalyticsProductAction) =>
    this.send({ ...this.originOf(source, 'click', 'product'), ...properties }, (provider, event) =>
      provider.clickProduct(event, action),
    );

  readonly detailProduct = (source: unknown, properties?: AnalyticsEvent, action?: AnalyticsProductAction) =>
    this.send({ ...this.originOf(source, 'detail', 'product'), ...properties }, (provider, event) =>
      provider.detailProduct(event, action),
    );

  readonly refundAll = (source: unknown, transaction: AnalyticsTransaction) =>
    this.send(this.originOf(source, 'refund', 'all'), (provider, event) =>
      provider.refundAll(event, transaction),
    );

  readonly refundPartial = (
    source: unknown,
    products: readonly AnalyticsProduct[],
    transaction: AnalyticsTransaction,
  ) =>
    this.send({ ...this.originOf(source, 'refundPartial', 'partial'), products }, (provider, event) =>
      provider.refundPartial(event, transaction),
    );

  readonly lifecycleActive = this.lifecycleReporter('active');
  readonly lifecycleBackground = this.lifecycleReporter('background');
  readonly lifecycleClose = this.lifecycleReporter('close');
  readonly lifecycleCreate = this.lifecycleReporter('create');
  readonly lifecycleInactive = this.lifecycleReporter('inactive');
  readonly lifecycleStart = this.lifecycleReporter('start');
  readonly lifecycleSuspend = this.lifecycleReporter('suspend');

  readonly add = { product: this.addProduct };
  readonly click = {
    generic: this.clickGeneric,
    product: this.clickProduct,
    promotion: this.clickPromotion,
  };
  readonly contact = { call: this.contactCall, email: this.contactEmail };
  readonly detail = { product: this.detailProduct };
  readonly impression = {
    generic: this.impressionGeneric,
    product: this.impressionProduct,
    promotion: this.impressionPromotion,
  };
  readonly location = { directions: this.locationDirections };
  readonly refund = { all: this.refundAll, partial: this.refundPartial };
  readonly remove = { product: this.removeProduct };
  readonly search = { generic: this.searchGeneric };
  readonly lifecycle = {
    active: this.lifecycleActive,
    background: this.lifecycleBackground,
    close: this.lifecycleClose,
    create: this.lifecycleCreate,
    inactive: this.lifecycleInactive,
    start: this.lifecycleStart,
    suspend: this.lifecycleSuspend,
  };

  constructor(readonly providers: readonly AnalyticsProvider[]) {}

  /** Phones have screens where browsers have pages. */
  screenview(source: unknown, properties?: AnalyticsEvent): void {
    const eventCategory = this.geteventCategoryFromComponent(source, 'screenview');
    const operation = Platform.OS === 'ios' || Platform.OS === 'android' ? 'screenview' : 'pageview';
    this.send({ eventCategory, ...properties }, (provider, event) => provider[operation](event));
  }

  checkout(source: unknown, products: readonly AnalyticsProduct[], step: AnalyticsCheckoutStep): void {
    this.send({ ...this.originOf(source, 'checkout'), products }, (provider, event) =>
      provider.checkout(event, step),
    );
  }

  checkoutOption(source: unknown, step: AnalyticsCheckoutStep): void {
    this.send(this.originOf(source, 'checkoutOption'), (provider, event) =>
      provider.checkoutOption(event, step),
    );
  }

  purchase(source: unknown, products: readonly AnalyticsProduct[], transaction: AnalyticsTransaction): void {
    this.send({ ...this.originOf(source, 'purchase'), products }, (provider, event) =>
      provider.purchase(event, transaction),
    );
  }

  setTrafficSource(source: AnalyticsTrafficSource): void {
    this.triggerTask((provider) => provider.setTrafficSource(source));
  }

  /**
   * A component can name its events in a table `analytics`, by action and label in lower case; else they go by the
   * name of its class.
   */
  geteventCategoryFromComponent(source: unknown, action: string, label?: string): string {
    if (source instanceof Component) {
      const path = ['analytics', action, ...(label ? [label] : [])].map((key) => key.toLowerCase());
      const name: unknown = get(source, path);
      return typeof name === 'string' && name ? name : classNameOf(source);
    }
    return typeof source === 'string' ? source : 'unknown';
  }

  /** Services don't depend on each other: when one fails, the others are told all the same. */
  triggerTask(task: (provider: AnalyticsProvider) => void): void {
    for (const provider of this.providers) {
      try {
        task(provider);
      } catch (error) {
        console.warn('An analytics provider missed an event', error);
      }
    }
  }

  /** For developers who want to see an event. */
  log(eventAction: string, eventCategory: string, properties: object, action: object): void {
    console.log(
      `%cAnalytics\n%c eventAction: ${eventAction}\n eventCategory: ${eventCategory}\n\n      Properties:`,
      'color: blue',
      'color: grey',
      properties,
      '\n Action:',
      action,
    );
  }

  private originOf(source: unknown, eventAction: string, label?: string) {
    return { eventAction, eventCategory: this.geteventCategoryFromComponent(source, eventAction, label) };
  }

  private reporter(operation: PlainOperation, eventAction: string, label: string) {
    return (source: unknown, properties?: AnalyticsEvent) =>
      this.send({ ...this.originOf(source, eventAction, label), ...properties }, (provider, event) =>
        provider[operation](event),
      );
  }

  private lifecycleReporter(lifecycle: AnalyticsLifecycle) {
    return () =>
      this.send({ eventAction: 'lifecycle', lifecycle }, (provider, event) => provider.lifecycle(event));
  }

  /** Each provider gets an event of its own, which it may change. */
  private send<Event extends AnalyticsEvent>(
    event: Event,
    tell: (provider: AnalyticsProvider, event: Event) => void,
  ) {
    this.triggerTask((provider) => tell(provider, { ...event }));
  }
}
