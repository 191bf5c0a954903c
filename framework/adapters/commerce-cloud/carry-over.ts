import { type Baskets, chooseBasket, hasItems } from './baskets';
import type { BasketDocument, GiftCertificateItemDocument } from './documents';
import { isRefusal } from './failures';

/** A product's id, or what tells one gift certificate from another. */
type Thing = string | undefined;

const certificateThing = ({ c_pid, amount, recipient_email }: GiftCertificateItemDocument): Thing =>
  JSON.stringify([c_pid, amount, recipient_email]);

/** How many of a thing there are in these baskets together. */
function countIn(...baskets: (BasketDocument | undefined)[]) {
  const counts = new Map<Thing, number>();
  const add = (thing: Thing, count: number) => counts.set(thing, (counts.get(thing) ?? 0) + count);
  for (const basket of baskets) {
    for (const { product_id, quantity } of basket?.product_items ?? []) add(product_id, quantity);
    for (const certificate of basket?.gift_certificate_items ?? []) add(certificateThing(certificate), 1);
  }
  return (thing: Thing) => counts.get(thing) ?? 0;
}

/**
 * Takes what is in a guest's basket along to their account. When a request gets no answer, `run` fails and may
 * be called again: it goes on where it stopped, and sends nothing that has arrived.
 */
export class CarryOver {
  private guestBasket?: BasketDocument;
  /** What the customer's basket has to hold in the end. */
  private goal?: (thing: Thing) => number;

  constructor(
    private readonly guest: Baskets,
    private readonly customer: Baskets,
    private readonly shouldMerge: boolean,
  ) {}

  async run(): Promise<void> {
    this.guestBasket ??= chooseBasket(await this.guest.list());
    if (!this.guestBasket || !hasItems(this.guestBasket)) return;
    let basket = chooseBasket(await this.customer.list());
    if (!this.goal) {
      if (basket && !this.shouldMerge) {
        await this.customer.remove(basket.basket_id);
        basket = undefined;
      }
      this.goal = countIn(basket, this.guestBasket);
    }
    await this.fill(basket ?? (await this.createBasket(this.guestBasket)), this.guestBasket, this.goal);
  }

  private async createBasket(model: BasketDocument): Promise<BasketDocument> {
    try {
      return await this.customer.create(model);
    } catch (failure) {
      if (!isRefusal(failure)) throw failure;
      return this.customer.create();
    }
  }

  private async fill(basket: BasketDocument, guestBasket: BasketDocument, goal: (thing: Thing) => number) {
    const { basket_id: id } = basket;
    const { product_items = [], gift_certificate_items = [], coupon_items = [] } = guestBasket;
    const isMissing = (thing: Thing) => countIn(basket)(thing) < goal(thing);
    /** What the shop refuses stays behind, such as a product that is sold out. */
    const isGranted = async (change: Promise<BasketDocument>) => {
      try {
        basket = await change;
        return true;
      } catch (failure) {
        if (!isRefusal(failure)) throw failure;
        return false;
      }
    };

    const items = product_items.filter(({ product_id }) => isMissing(product_id));
    if (items.length && !(await isGranted(this.customer.addItems(id, items)))) {
      for (const item of items) await isGranted(this.customer.addItems(id, [item]));
    }
    for (const certificate of gift_certificate_items) {
      if (isMissing(certificateThing(certificate))) {
        await isGranted(this.customer.addGiftCertificate(id, certificate));
      }
    }
    for (const { code } of coupon_items) {
      const isApplied = basket.coupon_items?.some((coupon) => coupon.code === code);
      if (!isApplied) await isGranted(this.customer.addCoupon(id, code));
    }
  }
}
