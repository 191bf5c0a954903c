import { path } from '@framework/adapters/paths';
import type { NetworkResponse, RequestOptions } from '@framework/network';
import { type ChosenGift, countIn, grownLines, growthOf, hasSameContents, thingOf } from './contents';
import { isMissing, isRefusal, once } from './failures';
import type {
  BasketDocument,
  CustomerBasketsDocument,
  GiftCertificateItemDocument,
  ProductItemDocument,
} from './mapping/documents';
import { listOf } from './mapping/list-of';
import { customerPath, type Path } from './paths';
import { certificateIdsIn, findUnfinished, unfinishedCertificate } from './unfinished-certificate';

type Send = <Data>(method: string, path: Path, options?: RequestOptions) => Promise<NetworkResponse<Data>>;

/** The parts of a basket that a shopper takes out one by one. */
export type BasketPart = 'items' | 'coupons' | 'gift_certificate_items';

const hasItems = ({ product_items, gift_certificate_items }: BasketDocument) =>
  listOf(product_items).length + listOf(gift_certificate_items).length > 0;

/** A shopper has one basket. Should there be more, it is the last one with something in it. */
export const chooseBasket = (baskets: readonly BasketDocument[]): BasketDocument | undefined =>
  baskets.findLast(hasItems) ?? baskets[0];

const hasPart = (basket: BasketDocument, id: string) =>
  listOf(basket.product_items).some(({ item_id }) => item_id === id) ||
  listOf(basket.coupon_items).some(({ coupon_item_id }) => coupon_item_id === id) ||
  listOf(basket.gift_certificate_items).some((item) => item.gift_certificate_item_id === id);

/** Shoppers may type a code in small letters. */
const hasCoupon = (basket: BasketDocument | undefined, code: string) =>
  listOf(basket?.coupon_items).some((coupon) => coupon.code.toLowerCase() === code.toLowerCase());

/** The ids of the gift certificates like this one that have come since. */
function newCertificates(
  now: BasketDocument,
  before: BasketDocument | undefined,
  item: GiftCertificateItemDocument,
) {
  const growth = growthOf(now, before)(thingOf(item));
  const ids = listOf(now.gift_certificate_items)
    .filter((one) => thingOf(one) === thingOf(item))
    .map(({ gift_certificate_item_id: id = '' }) => id);
  // In a copy of the basket the earlier ones have new ids, too.
  return growth > 0 ? ids.filter((id) => !before || !hasPart(before, id)).slice(-growth) : [];
}

/** What came twice, or only in part, goes out again. If that fails, the shopper sees in the bag that there are more. */
const corrected = (basket: BasketDocument, correction: Promise<BasketDocument>): Promise<BasketDocument> =>
  correction.catch((failure) => {
    console.warn('The bag has more than was wanted', failure);
    return basket;
  });

/**
 * The baskets of one session's shopper. Whatever happens to its request or to the answer, a change fails or is in
 * the basket once.
 */
export class Baskets {
  /** The shopper's basket as the shop told it last. Nobody changes one that they haven't read or opened. */
  private last?: BasketDocument;

  constructor(private readonly send: Send) {}

  list = async (options?: RequestOptions): Promise<BasketDocument[]> => {
    const { data } = await this.send<CustomerBasketsDocument>('get', customerPath('/baskets'), options);
    const baskets = listOf(data.baskets);
    this.last = chooseBasket(baskets);
    return baskets;
  };

  /** Lists the baskets without a gift certificate that has come only in part. */
  listWhole = async (): Promise<BasketDocument[]> => {
    const [baskets, unfinished] = await Promise.all([this.list(), unfinishedCertificate.read()]);
    const basket = chooseBasket(baskets);
    if (!unfinished || !basket) return baskets;
    let whole = basket;
    try {
      for (const itemId of findUnfinished(basket, unfinished)) {
        whole = await this.removePart(basket.basket_id, 'gift_certificate_items', itemId);
      }
    } catch (failure) {
      console.warn('The bag has a gift certificate that is none', failure);
      // Without an answer, the next reading tries again.
      if (!isRefusal(failure)) return baskets;
    }
    await unfinishedCertificate.remove();
    return baskets.map((one) => (one === basket ? whole : one));
  };

  /** Reads the basket again, and tells whether it holds something else than before. It isn't worth a long wait. */
  hasChanged = async (): Promise<boolean> => {
    const before = this.last;
    await this.list({ timeout: 3000 });
    return !hasSameContents(this.last, before);
  };

  /** Makes an empty basket, or one like another shopper's. */
  create = (model?: BasketDocument) => this.open('/baskets', model);

  /** Makes a copy of a guest's basket. It lacks the coupons. */
  copy = (reference: { basket_id: string; customer_id: string }) =>
    this.open('/baskets/reference', reference);

  remove = async (id: string): Promise<void> => {
    await this.send('delete', path`/baskets/${id}`).catch((failure) => {
      if (!isMissing(failure)) throw failure;
    });
    if (this.last?.basket_id === id) this.last = undefined;
  };

  /** Sends a change to a part of the basket. The answer is the whole basket. */
  change = (
    method: 'post' | 'put' | 'patch' | 'delete',
    id: string,
    part: string,
    data?: unknown,
    params?: object,
  ): Promise<BasketDocument> => this.request(method, path`/baskets/${id}` + part, { data, params });

  addItems = async (id: string, items: ProductItemDocument[]): Promise<BasketDocument> => {
    const before = this.last;
    const wanted = countIn({ product_items: items });
    const surplus = (now: BasketDocument, product?: string) =>
      growthOf(now, before)(product) - wanted(product);
    let basket = await this.once(
      () => this.change('post', id, '/items', items),
      (now) => items.every(({ product_id }) => surplus(now, product_id) >= 0),
    );
    for (const { item_id = '', product_id, quantity = 0, growth } of grownLines(basket, before)) {
      const count = wanted(product_id) && Math.min(growth, surplus(basket, product_id));
      if (count <= 0) continue;
      basket = await corrected(basket, this.changeQuantity(basket.basket_id, item_id, quantity - count));
    }
    return basket;
  };

  changeQuantity = (id: string, itemId: string, quantity: number): Promise<BasketDocument> =>
    this.once(
      () => this.change('patch', id, path`/items/${itemId}`, { quantity }),
      (now) => {
        const line = listOf(now.product_items).find(({ item_id }) => item_id === itemId);
        // A line that is gone has no quantity to change.
        return now.basket_id === id && (!line || line.quantity === quantity);
      },
    );

  addCoupon = (id: string, code: string): Promise<BasketDocument> => {
    const before = this.last;
    return this.once(
      () => this.change('post', id, '/coupons', { code }),
      (now) => hasCoupon(now, code) && !hasCoupon(before, code),
    );
  };

  /** Chooses the gifts of another basket again, as far as this one has offers for them. */
  addGifts = async (id: string, gifts: readonly ChosenGift[]): Promise<void> => {
    for (const { promotion_id, ...gift } of gifts) {
      const offers = listOf(this.last?.bonus_discount_line_items);
      const offer = offers.find((one) => one.promotion_id === promotion_id);
      if (!offer) continue;
      await this.addItems(id, [{ ...gift, bonus_discount_line_item_id: offer.id }]).catch((failure) => {
        if (!isRefusal(failure)) throw failure;
      });
    }
  };

  addGiftCertificate = async (id: string, item: GiftCertificateItemDocument): Promise<BasketDocument> => {
    const before = this.last;
    await unfinishedCertificate.write({ item, basketId: id, knownIds: certificateIdsIn(before) });
    try {
      const basket = await this.addWholeCertificate(id, item, before);
      await unfinishedCertificate.remove();
      return basket;
    } catch (failure) {
      // Without an answer, it goes out when the bag is read the next time.
      await this.listWhole().catch(() => {});
      throw failure;
    }
  };

  private async addWholeCertificate(
    id: string,
    item: GiftCertificateItemDocument,
    before?: BasketDocument,
  ): Promise<BasketDocument> {
    const arrivedIn = (now: BasketDocument) => newCertificates(now, before, item);
    const basket = await this.once(
      () => this.change('post', id, '/gift_certificate_items', item),
      (now) => arrivedIn(now).length > 0,
    );
    const [itemId, ...surplus] = arrivedIn(basket);
    for (const one of surplus) {
      await corrected(basket, this.removePart(id, 'gift_certificate_items', one));
    }
    // Greeting and date of delivery are taken only for a certificate that is already there.
    const complete = () => this.changeGiftCertificate(id, { ...item, gift_certificate_item_id: itemId });
    return complete().catch((failure) => {
      if (isRefusal(failure)) throw failure;
      return complete();
    });
  }

  changeGiftCertificate = (id: string, item: GiftCertificateItemDocument): Promise<BasketDocument> =>
    this.change('patch', id, path`/gift_certificate_items/${item.gift_certificate_item_id ?? ''}`, item);

  removePart = (id: string, part: BasketPart, partId: string): Promise<BasketDocument> =>
    this.once(
      () => this.change('delete', id, `/${part}${path`/${partId}`}`),
      (now) => now.basket_id === id && !hasPart(now, partId),
    );

  /** A shopper who has a basket gets no second one: the first will do. */
  private open = (path: string, data?: object): Promise<BasketDocument> =>
    this.once(
      () => this.request('post', path, { data }),
      () => true,
    );

  private async request(method: string, path: string, options: RequestOptions): Promise<BasketDocument> {
    this.last = (await this.send<BasketDocument>(method, path, options)).data;
    return this.last;
  }

  private once(
    change: () => Promise<BasketDocument>,
    isMade: (now: BasketDocument) => boolean,
  ): Promise<BasketDocument> {
    return once(change, async () => {
      // What has arrived must not look as if it had failed for lack of one more answer.
      const now = chooseBasket(await this.list().catch(() => this.list()));
      return now && isMade(now) ? now : undefined;
    });
  }
}
