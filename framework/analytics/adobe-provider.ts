/*
 * Turns analytics events into `trackAction` and `trackState` calls of the Adobe SDK. `usualHits`
 * holds a function per operation that builds a hit, and `reporter` wraps each operation: it drops
 * disabled ones, prefers a hit function from the config and splits the result into name, type and
 * context data. The constructor sets up and starts the SDK, which has to be registered by then.
 * Errors of a hit function go to the caller; the `Analytics` dispatcher catches them.
 */
import { type AdobeSdk, type AdobeTracking, type ContextData, getAdobeSdk } from '@platform/adobe-core';
import { Decimal } from 'decimal.js';
import isEmpty from 'lodash/isEmpty';
import { AnalyticsProvider, type AnalyticsProviderConfig } from './analytics-provider';
import type {
  AnalyticsEvent,
  AnalyticsProduct,
  AnalyticsProductsEvent,
  AnalyticsTransaction,
} from './events';

/** A call of the SDK. Every further field is context data of the hit. */
export interface AdobeHit extends ContextData {
  hitName: string;
  /**
   * Names the SDK method that `reporter` calls with this hit.
   */
  hitType: keyof AdobeTracking;
}

/** One product as the service reads it: category, id, quantity and what the line costs. */
function serializeProduct({ category = '', identifier = '', quantity = 0, price }: AnalyticsProduct): string {
  // Decimals keep the sum exact: 19.99 × 2 gives 39.98. A missing or empty price counts as 0, and
  // `toFixed` without digits neither rounds nor writes an exponent.
  const total = new Decimal(price || 0).times(quantity).toFixed();
  return [category, identifier, quantity, total].join(';');
}

const serializeProducts = (products: readonly AnalyticsProduct[]): string =>
  products.map(serializeProduct).join(',');

/**
 * The action comes first: `Home` and `click` give `click Home`. Without an action the category
 * stands alone.
 */
const generateActionName = (category = '', action = ''): string =>
  action ? `${action} ${category}` : category;

const toAction = ({ eventCategory, eventAction }: AnalyticsEvent): AdobeHit => ({
  hitType: 'trackAction',
  hitName: generateActionName(eventCategory, eventAction),
});

const toState = ({ eventCategory = '' }: AnalyticsEvent): AdobeHit => ({
  hitType: 'trackState',
  hitName: eventCategory,
});

/**
 * The keys make up `Operation`, so an entry added here can also be disabled or replaced by the
 * config, and needs a method of the same name in `AnalyticsProvider`.
 */
const usualHits = {
  clickGeneric: toAction,
  contactCall: toAction,
  contactEmail: toAction,
  impressionGeneric: toState,
  locationDirections: toAction,
  pageview: toState,
  screenview: toState,
  searchGeneric: toAction,
  // The product text reads `category`, not `eventCategory`: an event from `Home` with just the
  // identifier 123 gives `;123;0;0`.
  addProduct: (event: AnalyticsEvent): AdobeHit => ({
    hitType: 'trackAction',
    hitName: 'addToCart',
    '&&events': 'scAdd',
    '&&products': serializeProduct(event),
  }),
  checkout: (event: AnalyticsProductsEvent): AdobeHit => ({
    ...toState(event),
    '&&events': 'scCheckout',
    '&&products': serializeProducts(event.products),
  }),
  checkoutOption: toState,
  clickProduct: (event: AnalyticsEvent): AdobeHit => ({
    ...toAction(event),
    '&&products': serializeProduct(event),
  }),
  clickPromotion: toAction,
  impressionProduct: toState,
  impressionPromotion: toState,
  detailProduct: (event: AnalyticsEvent): AdobeHit => ({
    ...toState(event),
    '&&events': 'prodView',
    '&&products': serializeProduct(event),
  }),
  // The order's identifier comes from the second argument, as the event holds only the products.
  purchase: (event: AnalyticsProductsEvent, { identifier }: AnalyticsTransaction): AdobeHit => ({
    hitType: 'trackAction',
    hitName: 'purchase',
    '&&events': 'purchase',
    '&&products': serializeProducts(event.products),
    purchaseId: identifier,
  }),
  refundAll: toAction,
  refundPartial: toAction,
  removeProduct: (event: AnalyticsEvent): AdobeHit => ({
    hitType: 'trackAction',
    hitName: 'removeFromCart',
    '&&events': 'scRemove',
    '&&products': serializeProduct(event),
  }),
};

type Operation = keyof typeof usualHits;

/**
 * A replacement gets the same arguments as the provider's method, so one for `purchase` sees the
 * transaction too.
 */
type Normalizers = {
  readonly [Name in Operation]?: (...told: Parameters<AnalyticsProvider[Name]>) => AdobeHit;
};

export interface AdobeAnalyticsProviderConfig {
  appId: string;
  /** Lets the SDK log all that it does. */
  debug?: boolean;
  /** Operations that report nothing. */
  disabledEvents?: { readonly [Name in Operation]?: boolean };
  /** Hits that take the place of the usual ones. */
  eventNormalizers?: Normalizers;
}

/** Reports to Adobe Analytics, through the SDK that the app has registered. */
export class AdobeAnalyticsProvider extends AnalyticsProvider {
  static readonly serializeProduct = serializeProduct;
  static readonly serializeProducts = serializeProducts;

  readonly client: AdobeSdk['ACPCore'];
  readonly disabledEvents: NonNullable<AdobeAnalyticsProviderConfig['disabledEvents']>;
  readonly normalizers: Normalizers;

  /**
   * These fields are set before the constructor stores its config. That works because `reporter`
   * looks up `disabledEvents`, `normalizers` and `client` only when an event comes.
   */
  readonly clickGeneric = this.reporter('clickGeneric');
  readonly contactCall = this.reporter('contactCall');
  readonly contactEmail = this.reporter('contactEmail');
  readonly impressionGeneric = this.reporter('impressionGeneric');
  readonly locationDirections = this.reporter('locationDirections');
  readonly pageview = this.reporter('pageview');
  readonly screenview = this.reporter('screenview');
  readonly searchGeneric = this.reporter('searchGeneric');
  readonly addProduct = this.reporter('addProduct');
  readonly checkout = this.reporter('checkout');
  readonly checkoutOption = this.reporter('checkoutOption');
  readonly clickProduct = this.reporter('clickProduct');
  readonly clickPromotion = this.reporter('clickPromotion');
  readonly impressionProduct = this.reporter('impressionProduct');
  readonly impressionPromotion = this.reporter('impressionPromotion');
  readonly detailProduct = this.reporter('detailProduct');
  readonly purchase = this.reporter('purchase');
  readonly refundAll = this.reporter('refundAll');
  readonly refundPartial = this.reporter('refundPartial');
  readonly removeProduct = this.reporter('removeProduct');

  constructor(
    config: AnalyticsProviderConfig,
    { appId, debug, disabledEvents = {}, eventNormalizers = {} }: AdobeAnalyticsProviderConfig,
  ) {
    // Already starts reading the details, but `asyncInit` follows an await and so runs after this
    // constructor has finished.
    super(config);
    const { ACPCore, ACPMobileLogLevel, ...extensions } = getAdobeSdk();
    this.client = ACPCore;
    this.disabledEvents = disabledEvents;
    this.normalizers = eventNormalizers;
    // Set first, so that the level already holds for the steps below.
    if (debug) ACPCore.setLogLevel(ACPMobileLogLevel.DEBUG);
    ACPCore.configureWithAppId(appId);
    // The extensions have to be registered before `start`.
    extensions.ACPLifecycle.registerExtension();
    extensions.ACPIdentity.registerExtension();
    extensions.ACPSignal.registerExtension();
    extensions.ACPAnalytics.registerExtension();
    ACPCore.lifecycleStart();
    // A failed start is only logged: the provider stays in use and goes on passing hits to the
    // SDK.
    ACPCore.start().catch((error) => console.log('ACPCore start error:', error));
  }

  /**
   * Nothing is left to wait for, since the constructor has set up the SDK.
   */
  async asyncInit(): Promise<void> {}

  /** The SDK follows the app's lifecycle itself. */
  lifecycle(): void {}

  private reporter<Name extends Operation>(operation: Name) {
    return (...told: Parameters<AnalyticsProvider[Name]>): void => {
      // Checked first, so a disabled operation doesn't run its hit function either.
      if (this.disabledEvents[operation]) return;
      const normalize = this.normalizers[operation] ?? usualHits[operation];
      const { hitName, hitType, ...contextData } = normalize(...told);
      // A plain click has only a name and a type, so the SDK gets undefined instead of an empty
      // object.
      this.client[hitType](hitName, isEmpty(contextData) ? undefined : contextData);
    };
  }
}
