import type {
  AnalyticsCheckoutStep,
  AnalyticsEvent,
  AnalyticsProductAction,
  AnalyticsProductsEvent,
  AnalyticsTrafficSource,
  AnalyticsTransaction,
} from './events';

/** Some platforms tell their version as a number. */
type Detail = string | number;

/** What every service wants to know of the device and the app. Some of it is only found out after the start. */
export interface AnalyticsProviderConfig {
  userAgent: Detail | Promise<Detail>;
  osType: Detail | Promise<Detail>;
  osVersion: Detail | Promise<Detail>;
  appName: Detail | Promise<Detail>;
  appId: Detail | Promise<Detail>;
  appVersion: Detail | Promise<Detail>;
  appInstallerId?: Detail | Promise<Detail | undefined>;
}

const requiredDetails = ['userAgent', 'osType', 'osVersion', 'appName', 'appId', 'appVersion'] as const;

/** Tells one analytics service what happens, in its own words. */
export abstract class AnalyticsProvider {
  userAgent = '';
  osType = '';
  osVersion = '';
  appName = '';
  appId = '';
  appVersion = '';
  appInstallerId?: string;

  constructor(config: AnalyticsProviderConfig) {
    void this.start(config);
  }

  /** Completes when the service is ready. Events may come before. */
  abstract asyncInit(): Promise<void>;

  abstract clickGeneric(event: AnalyticsEvent): void;
  abstract contactCall(event: AnalyticsEvent): void;
  abstract contactEmail(event: AnalyticsEvent): void;
  abstract impressionGeneric(event: AnalyticsEvent): void;
  abstract locationDirections(event: AnalyticsEvent): void;
  abstract pageview(event: AnalyticsEvent): void;
  abstract screenview(event: AnalyticsEvent): void;
  abstract searchGeneric(event: AnalyticsEvent): void;
  abstract addProduct(event: AnalyticsEvent): void;
  abstract checkout(event: AnalyticsProductsEvent, step: AnalyticsCheckoutStep): void;
  abstract checkoutOption(event: AnalyticsEvent, step: AnalyticsCheckoutStep): void;
  abstract clickProduct(event: AnalyticsEvent, action?: AnalyticsProductAction): void;
  abstract clickPromotion(event: AnalyticsEvent): void;
  abstract impressionProduct(event: AnalyticsEvent): void;
  abstract impressionPromotion(event: AnalyticsEvent): void;
  abstract detailProduct(event: AnalyticsEvent, action?: AnalyticsProductAction): void;
  abstract purchase(event: AnalyticsProductsEvent, transaction: AnalyticsTransaction): void;
  abstract refundAll(event: AnalyticsEvent, transaction: AnalyticsTransaction): void;
  abstract refundPartial(event: AnalyticsProductsEvent, transaction: AnalyticsTransaction): void;
  abstract removeProduct(event: AnalyticsEvent): void;
  abstract lifecycle(event: AnalyticsEvent): void;

  /** For services that know campaigns. */
  setTrafficSource(_source: AnalyticsTrafficSource): void {}

  private async start(config: AnalyticsProviderConfig) {
    try {
      await this.readDetails(config);
    } catch (error) {
      console.warn('error initializing analytics promises', error);
      return;
    }
    try {
      await this.asyncInit();
    } catch (error) {
      console.warn('error initializing analytics provider', error);
    }
  }

  /** All or none: they are set once every one is known. */
  private async readDetails(config: AnalyticsProviderConfig) {
    const [installerId, ...details] = await Promise.all([
      config.appInstallerId,
      ...requiredDetails.map((name) => config[name]),
    ]);
    for (const [index, name] of requiredDetails.entries()) this[name] = String(details[index] ?? '');
    this.appInstallerId = installerId ? String(installerId) : undefined;
  }
}
