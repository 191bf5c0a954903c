import { type DataSourceMiddleware, type LoginOptions, runMiddleware } from '@framework/commerce';
import type { CommerceCart, CommerceProduct, CommerceSessionToken } from '@framework/commerce/records';
import { mapEach } from '@framework/map-each';
import { TaskQueue } from '@framework/task-queue';
import { BagChanges } from './bag-changes';
import { Baskets } from './baskets';
import { CarryOver, carryOverProgress } from './carry-over';
import { isRefusal } from './failures';
import type {
  BasketDocument,
  ListDocument,
  ProductDocument,
  ProductSearchHitDocument,
} from './mapping/documents';
import { listOf } from './mapping/list-of';
import { DemandwareNormalizer } from './normalizer';
import { idList } from './paths';
import { isGuestWithToken, isSameCustomer } from './session-manager';
import { ShopSession, type ShopSessionConfig } from './shop-session';

/** The most products that the shop gives in one answer. */
const BATCH_SIZE = 24;

export interface DemandwareConfig extends ShopSessionConfig {
  /** The currency of documents that name none. */
  storeCurrencyCode?: string;
  middleware?: DataSourceMiddleware;
  /** Which product a listing shows for a hit of its search. */
  masterToVariantProductId?: (hit: ProductSearchHitDocument) => string;
}

/** The master of physical gift cards is no product that could be shown. */
export const withShownMaster = <Product extends Pick<CommerceProduct, 'id' | 'master'>>(
  product: Product,
): Product =>
  product.master && product.id.includes('PHYGC')
    ? { ...product, master: { ...product.master, id: product.id } }
    : product;

/** What the operations of every subject build on. */
export class DemandwareBase extends ShopSession {
  /** The category counts as a filter here. */
  readonly minRefinements = 1;
  readonly productExtraFields = ['availability', 'promotions', 'options', 'images', 'prices', 'variations'];
  readonly storeCurrencyCode: string;
  readonly middleware: DataSourceMiddleware;
  readonly masterToVariantProductId: (hit: ProductSearchHitDocument) => string;

  /**
   * Whatever changes the bag has its turn here, as a whole: it starts from what the change before has left. Within a
   * turn the session may change, but never the other way round: two windows would wait for each other.
   */
  protected readonly basketTurns = new TaskQueue('bag');
  protected readonly bagChanges = new BagChanges();
  protected readonly baskets = new Baskets(async (method, path, options) => {
    if (method !== 'get') await this.bagChanges.tell();
    return this.authRequest(method, path, options, true);
  });

  constructor(config: DemandwareConfig) {
    super(config);
    this.storeCurrencyCode = config.storeCurrencyCode ?? '';
    this.middleware = config.middleware ?? {};
    this.masterToVariantProductId = config.masterToVariantProductId ?? ((hit) => hit.product_id);
  }

  async fetchProducts(productIds: readonly string[]): Promise<CommerceProduct[]> {
    const batches: Promise<ListDocument<ProductDocument>>[] = [];
    for (let start = 0; start < productIds.length; start += BATCH_SIZE) {
      const ids = idList(productIds.slice(start, start + BATCH_SIZE));
      batches.push(this.fetchDocument(`/products/${ids}?expand=${this.productExtraFields.join(',')}`));
    }
    const documents = await Promise.all(batches);
    const sum = (field: 'count' | 'total') =>
      documents.reduce((total, document) => total + (document[field] ?? 0), 0);
    // The last batch comes first, which callers know.
    const data = documents.reverse().flatMap((document) => listOf(document.data));
    return runMiddleware(
      { count: sum('count'), total: sum('total'), data },
      mapEach(data, (document) => DemandwareNormalizer.product(document, this.storeCurrencyCode)),
      this.middleware.fetchProducts,
    );
  }

  /** Makes a bag with the products behind its lines. */
  async mutateCartDataWithProductDetails(
    basket: BasketDocument,
    known: readonly CommerceProduct[] = [],
  ): Promise<CommerceCart | undefined> {
    const items = listOf(basket.product_items);
    if (!items.length) return DemandwareNormalizer.cart(basket, this.storeCurrencyCode);
    const gifts = listOf(basket.bonus_discount_line_items).flatMap(({ bonus_products }) =>
      listOf(bonus_products),
    );
    const ids = [...items, ...gifts].flatMap(({ product_id }) => product_id ?? []);
    const products = await this.findWithMasters(ids, known);
    return DemandwareNormalizer.cart(basket, this.storeCurrencyCode, products);
  }

  /** Gives these products, followed by their masters. Only those that aren't known yet are fetched. */
  protected async findWithMasters(
    ids: readonly string[],
    known: readonly CommerceProduct[],
  ): Promise<CommerceProduct[]> {
    const products = (await this.findProducts(ids, known)).map(withShownMaster);
    const masterIds = products.flatMap(({ id, master }) => (master && master.id !== id ? master.id : []));
    return [...products, ...(await this.findProducts(masterIds, [...known, ...products]))];
  }

  /** Lets a guest who signs in keep their bag. The sign-in stands, whatever comes of it. */
  async updateUserCartWithGuestCart(
    guest: CommerceSessionToken,
    customer: CommerceSessionToken,
    options?: LoginOptions,
  ): Promise<void> {
    await this.planCarryOver(guest, options);
    await this.runCarryOver(customer);
  }

  /** Best called before the sign-in, for the app may be closed right after it. */
  protected planCarryOver(
    guest: CommerceSessionToken,
    { shouldMergeCart = false }: LoginOptions = {},
  ): Promise<void> {
    this.baskets.forgetUnanswered();
    return isGuestWithToken(guest)
      ? carryOverProgress.write({ guest, shouldMerge: shouldMergeCart })
      : carryOverProgress.remove();
  }

  /** Finds out what there is to take along. What gets no answer is asked for again when it is needed. */
  protected prepareCarryOver(): Promise<void> {
    return this.findCarryOver()
      .then((work) => work?.look())
      .catch(() => {});
  }

  /** The baskets of a session that isn't the current one. */
  protected basketsOf(session: CommerceSessionToken): Baskets {
    return new Baskets((method, path, options) => this.send(session, method, path, options));
  }

  /** Makes up for what got no answer when the shopper signed in. */
  protected async finishCarryOver(): Promise<void> {
    const unfinished = await this.runCarryOver(await this.sessionManager.get());
    await unfinished?.settle();
  }

  /** Gives the work back when it has to go on later. */
  protected async runCarryOver(customer: CommerceSessionToken): Promise<CarryOver | undefined> {
    const work = await this.findCarryOver();
    if (!work) return undefined;
    try {
      if (!isGuestWithToken(customer) && !isSameCustomer(work.from, customer)) await work.run();
    } catch (failure) {
      this.baskets.forgetUnanswered();
      console.warn('Failed to merge or replace user cart with guest cart', failure);
      if (!isRefusal(failure) && !work.isOutOfReach) return work;
    }
    await carryOverProgress.remove();
    return undefined;
  }

  private async findCarryOver(): Promise<CarryOver | undefined> {
    const progress = await carryOverProgress.read();
    return progress && new CarryOver(this.basketsOf(progress.guest), this.baskets, progress);
  }

  /** Reads what is the same for every shopper. */
  protected async fetchDocument<Document>(path: string, params?: object): Promise<Document> {
    return (await this.request<Document>({ method: 'get', url: path, params })).data;
  }

  private async findProducts(ids: readonly string[], known: readonly CommerceProduct[]) {
    const unknown = [...new Set(ids)].filter((id) => !known.some((product) => product.id === id));
    const products = [...known, ...(unknown.length ? await this.fetchProducts(unknown) : [])];
    return ids.flatMap((id) => products.find((product) => product.id === id) ?? []);
  }
}
