import { path } from '@framework/adapters/paths';
import type { NetworkResponse, RequestOptions } from '@framework/network';
import equal from 'fast-deep-equal';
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

type Send = <Data>(method: string, path: Path, options?: RequestOptions) => Promise<NetworkResponse<Data>>;

/** Tells by the basket whether a change has arrived. */
type IsMade = (now: BasketDocument) => boolean;

const MINUTE = 60_000;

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

const certificateIdsIn = ({ gift_certificate_items }: BasketDocument) =>
  listOf(gift_certificate_items).map(({ gift_certificate_item_id: id = '' }) => id);

/** Some shops take the greeting with the certificate. */
const isComplete = (item: GiftCertificateItemDocument, greeting?: string) =>
  Boolean(item.message && item.message !== greeting) ||
  Object.keys(item).some((name) => name.startsWith('c_'));

/**
 * Greeting, date of delivery and the retailer's own fields are taken only for a gift certificate that is already there.
 * These are waiting for them.
 */
const halvesOf = (basket: BasketDocument | undefined, { c_pid, ...half }: GiftCertificateItemDocument) =>
  listOf(basket?.gift_certificate_items)
    .filter((one) => thingOf(one) === thingOf(half) && !isComplete(one, half.message))
    .map(({ gift_certificate_item_id: id = '' }) => id);

/** What came too often goes out again. If that fails, the shopper sees in the bag that there are more. */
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
  /** When that was; 0 while nobody knows what has come of a later change. */
  private toldAt = 0;
  /** Additions of which nobody knows whether they have arrived. */
  unanswered: readonly { wish: unknown; isMade: IsMade; until: number }[] = [];

  constructor(private readonly send: Send) {}

  list = async (options?: RequestOptions): Promise<BasketDocument[]> => {
    const { data } = await this.send<CustomerBasketsDocument>('get', customerPath('/baskets'), options);
    const baskets = listOf(data.baskets);
    this.last = chooseBasket(baskets);
    this.toldAt = Date.now();
    return baskets;
  };

  /** The shopper has seen what has arrived, or somebody else has changed it: the same press is a new wish. */
  forgetUnanswered = (some = this.unanswered): void => {
    this.unanswered = this.unanswered.filter((one) => !some.includes(one));
  };

  /** Whether the shop has told the basket in the last so many milliseconds. */
  wasToldWithin = (time: number): boolean => Date.now() - this.toldAt < time;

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

  addItems = async (
    id: string,
    items: ProductItemDocument[],
    wish: unknown = items,
  ): Promise<BasketDocument> => {
    const before = this.last;
    // What another device has added since would look like a repetition.
    const isRecent = this.wasToldWithin(MINUTE);
    const wanted = countIn({ product_items: items });
    const surplus = (now: BasketDocument, product?: string) =>
      growthOf(now, before)(product) - wanted(product);
    const isMade: IsMade = (now) => items.every(({ product_id }) => surplus(now, product_id) >= 0);
    let basket = await this.add(wish, isMade, () =>
      this.once(() => this.change('post', id, '/items', items), isMade),
    );
    if (!isRecent) return basket;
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
    const isMade: IsMade = (now) => hasCoupon(now, code) && !hasCoupon(before, code);
    return this.add({ code }, isMade, () =>
      this.once(() => this.change('post', id, '/coupons', { code }), isMade),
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

  addGiftCertificate = (id: string, item: GiftCertificateItemDocument): Promise<BasketDocument> => {
    const before = this.last;
    const isMade: IsMade = (now) => growthOf(now, before)(thingOf(item)) > 0;
    const isNew = (one: string) => !before || !hasPart(before, one);
    const added = (now: BasketDocument) => halvesOf(now, item).filter(isNew);
    const complete = (half: string) =>
      this.once(() => this.changeGiftCertificate(id, { ...item, gift_certificate_item_id: half }), isMade);
    return this.add(item, isMade, async () => {
      // Of a certificate without a product, nobody can tell which half it would be.
      const [left] = item.c_pid ? halvesOf(before, item) : [];
      if (left) return complete(left);
      const basket = await this.once(
        () => this.change('post', id, '/gift_certificate_items', item),
        (now) => added(now).length > 0,
      );
      const takeOut = (half: string) =>
        corrected(basket, this.removePart(id, 'gift_certificate_items', half));
      // Some shops change the greeting, such as a blank at its end: then it is the one that wasn't there before.
      const [made = certificateIdsIn(basket).findLast(isNew) ?? '', ...surplus] = added(basket);
      for (const half of surplus) await takeOut(half);
      return complete(made).catch(async (failure) => {
        // It may be whole by now. The next press finds out.
        if (this.toldAt) await takeOut(made);
        throw failure;
      });
    });
  };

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
    this.toldAt = 0;
    this.last = (await this.send<BasketDocument>(method, path, options)).data;
    this.toldAt = Date.now();
    return this.last;
  }

  /**
   * What is added can't be told as a wanted end, as a quantity can. When the line breaks with it, the shopper presses the
   * same again: then the basket tells first whether it has arrived.
   */
  private async add(
    wish: unknown,
    isMade: IsMade,
    change: () => Promise<BasketDocument>,
  ): Promise<BasketDocument> {
    const { last } = this;
    // What hasn't arrived by now would be taken for what comes next.
    const arrived = this.unanswered.filter((one) => last && Date.now() < one.until && one.isMade(last));
    const repeated = arrived.find((one) => equal(wish, one.wish));
    this.unanswered = arrived.filter((one) => one !== repeated);
    if (last && repeated) return last;
    try {
      return await change();
    } catch (failure) {
      const addition = { wish, isMade, until: Date.now() + 2 * MINUTE };
      if (!this.toldAt) this.unanswered = [...this.unanswered, addition];
      throw failure;
    }
  }

  private once(change: () => Promise<BasketDocument>, isMade: IsMade): Promise<BasketDocument> {
    return once(change, async () => {
      // What has arrived must not look as if it had failed for lack of one more answer.
      const now = chooseBasket(await this.list().catch(() => this.list()));
      return now && isMade(now) ? now : undefined;
    });
  }
}
