import { isListOf } from '@framework/adapters/shapes';
import { storedEntry } from '@framework/adapters/stored-entry';
import type { CommerceSessionToken } from '@framework/commerce/records';
import { isRecord } from '@framework/is-record';
import { type Baskets, chooseBasket } from './baskets';
import { type ChosenGift, type Contents, chosenGiftsOf, countIn, isChosenGift, thingOf } from './contents';
import { isRefusal } from './failures';
import type { BasketDocument, GiftCertificateItemDocument, ProductItemDocument } from './mapping/documents';
import { listOf } from './mapping/list-of';
import { isSession, sessionStorage } from './session-storage';

/** Those of the contents that haven't arrived in a basket, which held something before. */
function findMissing(contents: Contents, basket: Contents | undefined, before: Contents) {
  const products: ProductItemDocument[] = [];
  const certificates: GiftCertificateItemDocument[] = [];
  const missing = { product_items: products, gift_certificate_items: certificates };
  const goal = countIn(before, contents);
  const lack = (thing?: string) => goal(thing) - countIn(basket, missing)(thing);
  for (const item of listOf(contents.product_items)) {
    const quantity = Math.min(item.quantity ?? 0, lack(item.product_id));
    if (quantity > 0) products.push({ ...item, quantity });
  }
  for (const item of listOf(contents.gift_certificate_items)) {
    if (lack(thingOf(item)) > 0) certificates.push(item);
  }
  return missing;
}

const hasContents = (basket?: BasketDocument): basket is BasketDocument =>
  [basket?.product_items, basket?.gift_certificate_items, basket?.coupon_items].some((list) => list?.length);

async function isGranted(change: Promise<BasketDocument>): Promise<boolean> {
  try {
    await change;
    return true;
  } catch (failure) {
    if (!isRefusal(failure)) throw failure;
    return false;
  }
}

interface Progress {
  guest: CommerceSessionToken;
  shouldMerge: boolean;
  /** The guest's basket, without what has arrived in the customer's. */
  left?: BasketDocument;
  /** Not among what is left: they can be chosen again only once their coupons have arrived. */
  gifts?: ChosenGift[];
  /** What was in the customer's basket when this was sent to it. */
  before?: Contents;
}

const isContents = (value: unknown): value is BasketDocument =>
  isRecord(value) &&
  [value.product_items, value.gift_certificate_items, value.coupon_items].every(
    (list) => !list || isListOf(isRecord)(list),
  );

const isProgress = (value: unknown): value is Progress =>
  isRecord(value) &&
  isSession(value.guest) &&
  (!value.gifts || isListOf(isChosenGift)(value.gifts)) &&
  [value.left, value.before].every((contents) => !contents || isContents(contents));

/** Kept on the device, for the app may be closed before everything has arrived. */
export const carryOverProgress = storedEntry(sessionStorage, 'carry-over', isProgress);

/**
 * Takes what is in a guest's basket along to their account. When a request gets no answer, `run` fails and may
 * be called again; nothing is sent that has arrived.
 */
export class CarryOver {
  constructor(
    private readonly guest: Baskets,
    private readonly customer: Baskets,
    private progress: Progress,
  ) {}

  /** The guest's session. */
  get from(): CommerceSessionToken {
    return this.progress.guest;
  }

  /** There is no way to the guest's basket once their session has expired. */
  get isOutOfReach(): boolean {
    const { guest, left } = this.progress;
    return !left && new Date(guest.expiresAt).getTime() < Date.now();
  }

  async run(): Promise<void> {
    if (!this.progress.left) await this.look();
    if (!hasContents(this.progress.left)) return;
    let basket = await this.settle();
    const { left, shouldMerge } = this.progress;
    if (!hasContents(left)) return;
    if (basket && !shouldMerge) {
      await this.customer.remove(basket.basket_id);
      basket = undefined;
    }
    const before = basket ?? {};
    // Not replaced a second time: by then the customer may have put something in.
    await this.note({ before, shouldMerge: true });
    basket ??= await this.createBasket(left);
    await this.fill(basket, { ...left, ...findMissing(left, basket, before) });
  }

  /** Finds out what has arrived. Once others change the customer's basket, nobody can tell any more. */
  async settle(): Promise<BasketDocument | undefined> {
    const basket = chooseBasket(await this.customer.list());
    const { left, before } = this.progress;
    if (left && before) {
      await this.note({ left: { ...left, ...findMissing(left, basket, before) }, before: undefined });
    }
    return basket;
  }

  /** Notes what the guest has. */
  async look(): Promise<void> {
    const basket = chooseBasket(await this.guest.list());
    if (!basket) return;
    const bought = listOf(basket.product_items).filter((item) => !item.bonus_discount_line_item_id);
    await this.note({ left: { ...basket, product_items: bought }, gifts: chosenGiftsOf(basket) });
  }

  private note(news: Partial<Progress>): Promise<void> {
    this.progress = { ...this.progress, ...news };
    return carryOverProgress.write(this.progress);
  }

  private async createBasket(model: BasketDocument): Promise<BasketDocument> {
    try {
      return await this.customer.create(model);
    } catch (failure) {
      if (!isRefusal(failure)) throw failure;
      return this.customer.create();
    }
  }

  /** What the shop refuses stays behind. */
  private async fill(basket: BasketDocument, contents: BasketDocument): Promise<void> {
    const { basket_id: id } = basket;
    await this.addProducts(id, listOf(contents.product_items));
    for (const item of listOf(contents.gift_certificate_items)) {
      await isGranted(this.customer.addGiftCertificate(id, item));
    }
    for (const { code } of listOf(contents.coupon_items)) {
      const isApplied = basket.coupon_items?.some((coupon) => coupon.code === code);
      if (!isApplied) await isGranted(this.customer.addCoupon(id, code));
    }
    await this.customer.addGifts(id, this.progress.gifts ?? []);
  }

  /** Adds as many of each product as there are. The shop refuses them all together for one that can't be had. */
  private async addProducts(id: string, items: ProductItemDocument[]): Promise<void> {
    const add = (some: ProductItemDocument[]) => isGranted(this.customer.addItems(id, some));
    if (!items.length || (await add(items))) return;
    for (const { quantity = 0, ...item } of items) {
      if (await add([{ ...item, quantity }])) continue;
      // Nobody tells how many there are. Of 7 wanted, 4, 2 and 1 make up any smaller number.
      for (let part = 2 ** Math.ceil(Math.log2(quantity) - 1); part >= 1; part /= 2) {
        await add([{ ...item, quantity: part }]);
      }
    }
  }
}
