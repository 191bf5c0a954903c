import { type Baskets, chooseBasket } from './baskets';
import type { BasketDocument, GiftCertificateItemDocument, ProductItemDocument } from './documents';
import { isRefusal } from './failures';

type Contents = Pick<BasketDocument, 'product_items' | 'gift_certificate_items'>;

/** A product's id, or what tells one gift certificate from another. */
type Thing = string | undefined;

const thingOf = ({ c_pid, amount, recipient_email }: GiftCertificateItemDocument): Thing =>
  JSON.stringify([c_pid, amount, recipient_email]);

/** Tells how many of a thing there are in these baskets together. */
function countIn(...baskets: (Contents | undefined)[]) {
  const counts = new Map<Thing, number>();
  const add = (thing: Thing, count: number) => counts.set(thing, (counts.get(thing) ?? 0) + count);
  for (const { product_items = [], gift_certificate_items = [] } of baskets.flatMap((one) => one ?? [])) {
    for (const { product_id, quantity } of product_items) add(product_id, quantity);
    for (const certificate of gift_certificate_items) add(thingOf(certificate), 1);
  }
  return (thing: Thing) => counts.get(thing) ?? 0;
}

/** Those of the contents that a basket still lacks when it should hold so many of each thing. */
function findMissing(contents: Contents, basket: Contents | undefined, goal: (thing: Thing) => number) {
  const products: ProductItemDocument[] = [];
  const certificates: GiftCertificateItemDocument[] = [];
  const missing = { product_items: products, gift_certificate_items: certificates };
  const isMissing = (thing: Thing) => countIn(basket, missing)(thing) < goal(thing);
  for (const item of contents.product_items ?? []) {
    if (isMissing(item.product_id)) products.push(item);
  }
  for (const item of contents.gift_certificate_items ?? []) {
    if (isMissing(thingOf(item))) certificates.push(item);
  }
  return missing;
}

/**
 * Takes what is in a guest's basket along to their account. When a request gets no answer, `run` fails and may
 * be called again; nothing is sent that has arrived.
 */
export class CarryOver {
  /** The guest's basket, without what has arrived in the customer's. */
  private left?: BasketDocument;
  /** What the customer's basket holds when all that was sent has arrived. */
  private goal?: (thing: Thing) => number;

  constructor(
    private readonly guest: Baskets,
    private readonly customer: Baskets,
    private shouldMerge: boolean,
  ) {}

  async run(): Promise<void> {
    this.left ??= chooseBasket(await this.guest.list());
    if (!this.left) return;
    let basket = await this.settle();
    const { product_items = [], gift_certificate_items = [], coupon_items = [] } = this.left;
    if (product_items.length + gift_certificate_items.length + coupon_items.length === 0) return;
    if (basket && !this.shouldMerge) {
      // Not a second time: by then the customer may have put something in.
      this.shouldMerge = true;
      await this.customer.remove(basket.basket_id);
      basket = undefined;
    }
    this.goal = countIn(basket, this.left);
    basket ??= await this.createBasket(this.left);
    await this.fill(basket, { ...this.left, ...findMissing(this.left, basket, this.goal) });
  }

  /** Finds out what has arrived. Once others change the customer's basket, nobody can tell any more. */
  async settle(): Promise<BasketDocument | undefined> {
    const basket = chooseBasket(await this.customer.list());
    if (this.left && this.goal) {
      this.left = { ...this.left, ...findMissing(this.left, basket, this.goal) };
      this.goal = undefined;
    }
    return basket;
  }

  private async createBasket(model: BasketDocument): Promise<BasketDocument> {
    try {
      return await this.customer.create(model);
    } catch (failure) {
      if (!isRefusal(failure)) throw failure;
      return this.customer.create();
    }
  }

  /** What the shop refuses stays behind, such as a product that is sold out. */
  private async fill(basket: BasketDocument, contents: BasketDocument): Promise<void> {
    const { basket_id: id } = basket;
    const { product_items = [], gift_certificate_items = [], coupon_items = [] } = contents;
    const isGranted = async (change: Promise<BasketDocument>) => {
      try {
        await change;
        return true;
      } catch (failure) {
        if (!isRefusal(failure)) throw failure;
        return false;
      }
    };
    if (product_items.length && !(await isGranted(this.customer.addItems(id, product_items)))) {
      for (const item of product_items) await isGranted(this.customer.addItems(id, [item]));
    }
    for (const item of gift_certificate_items) await isGranted(this.customer.addGiftCertificate(id, item));
    for (const { code } of coupon_items) {
      const isApplied = basket.coupon_items?.some((coupon) => coupon.code === code);
      if (!isApplied) await isGranted(this.customer.addCoupon(id, code));
    }
  }
}
