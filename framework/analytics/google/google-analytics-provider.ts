/*
 * Translates the app's analytics events into Measurement Protocol hits. Clicks, contacts,
 * searches, pages, screens and lifecycle changes become a hit that is sent, while calls about
 * products, promotions and campaigns only leave something with the client for the next hit to
 * carry. Both kinds pass through one gate, which runs the work at once if the client exists and
 * otherwise queues it until asyncInit has the ids. Hits and entries for products and impressions
 * are built before that gate, so they hold the values of the moment of the call.
 */
import { plainAmount } from '@framework/analytics/amounts';
import { AnalyticsProvider, type AnalyticsProviderConfig } from '@framework/analytics/analytics-provider';
import type {
  AnalyticsCheckoutStep,
  AnalyticsEvent,
  AnalyticsProduct,
  AnalyticsProductAction,
  AnalyticsProductsEvent,
  AnalyticsPromotion,
  AnalyticsTrafficSource,
  AnalyticsTransaction,
} from '@framework/analytics/events';
import { TLNetwork } from '@framework/network';
import { Actions, type Hit, Hits } from './hits';
import { Analytics } from './sender';

export interface GoogleAnalyticsProviderConfig {
  trackerId: string | Promise<string>;
  /** Stays the same for a device. Without one, each run of the app counts as a new visitor. */
  clientId?: string | Promise<string | undefined>;
}

/**
 * The arguments are matched by position to the names in Hits.Product, so a swap here would
 * silently send a value under another name. One coupon fits, and the first is taken: A and B give
 * cc A. Absent fields stay undefined and drop out when the hit is written.
 */
const productEntry = (product: AnalyticsProduct) =>
  new Hits.Product(
    product.identifier,
    product.name,
    product.brand,
    product.category,
    product.variant,
    product.coupons?.[0],
    plainAmount(product.price),
    product.quantity,
    product.index,
  );

/**
 * The slot goes out as ps, the fourth name of Hits.Promo.
 */
const promotionEntry = ({ identifier, name, creative, slot }: AnalyticsPromotion) =>
  new Hits.Promo(identifier, name, creative, slot);

/** The router knows a page by its path alone. */
const placeOf = (url?: string): { host?: string; pathname?: string } =>
  url && URL.canParse(url) ? new URL(url) : { pathname: url };

/**
 * Reports to Google Analytics. What happens to products and promotions travels with the next hit, as the service
 * wants it.
 */
export class GoogleAnalyticsProvider extends AnalyticsProvider {
  /** There as soon as the visitor is known. */
  client?: Analytics;
  /** What is to be done when there is a client. */
  readonly queue: Array<(client: Analytics) => void> = [];

  constructor(
    config: AnalyticsProviderConfig,
    readonly configuration: GoogleAnalyticsProviderConfig,
  ) {
    // The queue and the configuration are set only once this returns, so code that the base
    // constructor runs synchronously can't use them.
    super(config);
  }

  /**
   * Ids given as plain strings pass through Promise.all as well. If either promise is rejected, no
   * client is made and the tasks stay in the queue.
   */
  async asyncInit(): Promise<void> {
    const { trackerId, clientId } = this.configuration;
    const [tid, cid] = await Promise.all([trackerId, clientId]);
    // An empty client id counts as none and gets a random one, which lasts as long as this client.
    const client = new Analytics(new TLNetwork(), {
      tid,
      cid: cid || crypto.randomUUID(),
      ua: this.userAgent,
    });
    // Set in the same synchronous stretch as the emptying of the queue, so no event can come in
    // between and overtake older ones.
    this.client = client;
    // splice empties the queue and hands over its tasks in order of arrival, so none runs twice.
    for (const task of this.queue.splice(0)) task(client);
  }

  contactCall(event: AnalyticsEvent): void {
    this.sendEvent(event, event.number);
  }

  contactEmail(event: AnalyticsEvent): void {
    this.sendEvent(event, event.to);
  }

  /**
   * The index becomes the numeric value of the event. With identifier '' and name Sale at index 2,
   * the hit has el Sale and ev 2.
   */
  clickGeneric(event: AnalyticsEvent): void {
    this.sendEvent(event, event.identifier || event.name, event.index);
  }

  impressionGeneric(event: AnalyticsEvent): void {
    this.clickGeneric(event);
  }

  locationDirections(event: AnalyticsEvent): void {
    this.sendEvent(event, event.identifier || event.address);
  }

  searchGeneric(event: AnalyticsEvent): void {
    this.sendEvent(event, event.term, event.count);
  }

  /**
   * Fills the places differently from sendEvent: the event's action becomes the category, the app
   * id the action, and the new state the label.
   */
  lifecycle(event: AnalyticsEvent): void {
    this.send(new Hits.Event(event.eventAction, this.appId, event.lifecycle), event);
  }

  /**
   * The event's category serves as the title of the page.
   */
  pageview(event: AnalyticsEvent): void {
    const { host, pathname } = placeOf(event.url);
    this.send(new Hits.PageView(host, pathname, event.eventCategory), event);
  }

  screenview(event: AnalyticsEvent): void {
    const { appName, appVersion, appId, appInstallerId } = this;
    this.send(new Hits.ScreenView(appName, event.eventCategory, appVersion, appId, appInstallerId), event);
  }

  addProduct(event: AnalyticsEvent): void {
    this.addProducts([event], new Actions.Add());
  }

  removeProduct(event: AnalyticsEvent): void {
    this.addProducts([event], new Actions.Remove());
  }

  clickProduct(event: AnalyticsEvent, action?: AnalyticsProductAction): void {
    this.addProducts([event], new Actions.Click(action?.list));
  }

  detailProduct(event: AnalyticsEvent, action?: AnalyticsProductAction): void {
    this.addProducts([event], new Actions.Detail(action?.list));
  }

  checkout({ products }: AnalyticsProductsEvent, { step, option }: AnalyticsCheckoutStep): void {
    this.addProducts(products, new Actions.Checkout(step, option));
  }

  /**
   * Sends no products. As its action differs from that of a checkout, a checkout that still waits
   * leaves first on a hit of its own.
   */
  checkoutOption(_event: AnalyticsEvent, { step, option }: AnalyticsCheckoutStep): void {
    this.addProducts([], new Actions.CheckoutOption(step, option));
  }

  purchase({ products }: AnalyticsProductsEvent, transaction: AnalyticsTransaction): void {
    const { identifier, affiliation, revenue, tax, shippingCost, coupons } = transaction;
    // The order follows Actions.Purchase, where tax precedes shipping; Hits.Transaction has them
    // the other way round. Of the coupons the first is sent.
    this.addProducts(
      products,
      new Actions.Purchase(identifier, affiliation, revenue, tax, shippingCost, coupons?.[0]),
    );
  }

  /**
   * Names the transaction without listing products, in contrast to refundPartial.
   */
  refundAll(_event: AnalyticsEvent, { identifier }: AnalyticsTransaction): void {
    this.addProducts([], new Actions.Refund(identifier));
  }

  refundPartial({ products }: AnalyticsProductsEvent, { identifier }: AnalyticsTransaction): void {
    // Strips everything but what was returned and how many, so price, name and coupons don't go
    // out with a refund.
    const returned = products.map(({ identifier, quantity }) => ({ identifier, quantity }));
    this.addProducts(returned, new Actions.Refund(identifier));
  }

  clickPromotion(event: AnalyticsEvent): void {
    this.whenReady((client) => client.add('promotion', [promotionEntry(event)], new Actions.PromoClick()));
  }

  /**
   * Has no action, so a promotion click that still waits is sent before this is stored.
   */
  impressionPromotion(event: AnalyticsEvent): void {
    this.whenReady((client) => client.add('promotion', [promotionEntry(event)]));
  }

  /**
   * The list is what impressions are later grouped and numbered by. Quantity and coupons have no
   * place in this kind of entry.
   */
  impressionProduct(event: AnalyticsEvent): void {
    const { identifier, name, list, brand, category, variant, index, price } = event;
    const seen = new Hits.Impression(
      identifier,
      name,
      list,
      brand,
      category,
      variant,
      index,
      plainAmount(price),
    );
    this.whenReady((client) => client.add('impression', [seen]));
  }

  override setTrafficSource(from: AnalyticsTrafficSource): void {
    const { id, source, medium, campaign, term, content } = from;
    const campaignHit = new Hits.TrafficSource({
      utm_id: id,
      utm_source: source,
      utm_medium: medium,
      utm_campaign: campaign,
      utm_term: term,
      utm_content: content,
    });
    // The campaign travels as the action with no entries, since it needs no numbering. It goes out
    // with one hit and is then forgotten; setting an equal one before that changes nothing.
    this.whenReady((client) => client.add('campaign', [], campaignHit));
  }

  private sendEvent(event: AnalyticsEvent, label?: string, value?: number) {
    this.send(new Hits.Event(event.eventCategory, event.eventAction, label, value), event);
  }

  private send(hit: Hit, { gaQueryParams = {} }: AnalyticsEvent) {
    // Extra parameters replace the hit's own of the same name. They are merged before the gate, so
    // a queued hit already has them.
    hit.set(gaQueryParams);
    this.whenReady((client) => client.send(hit));
  }

  /**
   * Entries with an equal action gather on one hit and are numbered on: two adds become pr1 and
   * pr2. Nothing is sent until another hit follows or a different action arrives.
   */
  private addProducts(products: readonly AnalyticsProduct[], action: Hit) {
    const entries = products.map(productEntry);
    this.whenReady((client) => client.add('product', entries, action));
  }

  /**
   * The queue fills only while there is no client, which keeps the order of calls across the
   * moment when it appears.
   */
  private whenReady(task: (client: Analytics) => void) {
    if (this.client) task(this.client);
    else this.queue.push(task);
  }
}
