/*
 * Opens, copies, reads and closes baskets, and changes their items, coupons and gift certificates.
 * The caller's site and customer id come from the context, and ownBasket finds the basket that a
 * path names. Changes are made on copies that go to saveBasket, which also gives the answer. Both
 * ways to get a new basket pass through newOwner, so the limit of one basket per customer holds
 * for each.
 */
import { type Context, Hono } from 'hono';
import {
  addCoupon,
  addItem,
  changeItem,
  copyBasket,
  type ItemBody,
  newBasket,
  newGiftCertificate,
} from '../../buying/basket.ts';
import type { Basket, GiftCertificate } from '../../buying/basket-records.ts';
import { existing } from '../../buying/refusal.ts';
import { answer, answerList, bodyOf, refusal } from './answers.ts';
import { approachingDiscountsDocument, basketDocument } from './basket-document.ts';
import { type BasketBody, fillBasket } from './fill-basket.ts';
import { memory } from './memory.ts';
import { closeBasket, openBasket, ownBasket, saveBasket, unknownBasket } from './open-baskets.ts';
import type { ShopEnv } from './tokens.ts';

/** Who a new basket belongs to. A customer who has one can't get a second. */
function newOwner(c: Context<ShopEnv>) {
  const { site, customerId } = c.var;
  // Open baskets are looked up by site as well as customer, so the limit counts for one site at a
  // time.
  const open = openBasket(site, customerId);
  if (open) {
    const details = { limit: 1, basketIds: open.id };
    throw refusal(400, 'CustomerBasketsQuotaExceededException', 'The customer has an open basket.', details);
  }
  // A guest has no account, so the number and the email stay undefined and just the customer id is
  // set.
  const { customer_no, email } = memory.accounts.get(customerId)?.profile ?? {};
  return { customer_id: customerId, customer_no, email };
}

/**
 * Finds the entry itself, not a copy. The routes below rely on this when they compare by identity.
 */
const giftCertificateOf = ({ giftCertificates }: Basket, itemId: string) =>
  existing(giftCertificates, ({ gift_certificate_item_id: id }) => id === itemId, 'GiftCertificateItem');

interface Reference {
  basket_id: string;
  customer_id: string;
}

export const basketsApi = new Hono<ShopEnv>()
  .get('/customers/:customer/baskets', (c) => {
    const basket = openBasket(c.var.site, c.var.customerId);
    // Without an open basket the answer has a count of 0 and no "baskets" field, since empty lists
    // are left out.
    return answerList(c, basket ? [basketDocument(basket)] : [], 'baskets');
  })
  .post('/baskets', async (c) => {
    const body = await bodyOf<BasketBody>(c);
    // newOwner runs first and throws if there is an open basket, so nothing is filled or saved in
    // that case.
    return saveBasket(c, fillBasket(newBasket(c.var.site, newOwner(c)), body));
  })
  .post('/baskets/reference', async (c) => {
    const { basket_id, customer_id = '' } = await bodyOf<Reference>(c);
    // The customer id in the body names the holder of the basket to copy, which can be someone
    // other than the caller.
    const basket = openBasket(c.var.site, customer_id);
    const isGuest = !memory.accounts.has(customer_id);
    // A missing basket, another basket's id and a holder who has an account all get the same
    // refusal. A basket can thus be copied from a guest, but not from a registered customer.
    if (!basket || basket.id !== basket_id || !isGuest) throw unknownBasket(basket_id);
    // The copy belongs to the caller, and newOwner refuses it if the caller has an open basket
    // already. The guest's basket is not closed here.
    return saveBasket(c, copyBasket(basket, newOwner(c)));
  })
  .get('/baskets/:basket', (c) => answer(c, basketDocument(ownBasket(c))))
  .delete('/baskets/:basket', (c) => {
    closeBasket(ownBasket(c));
    return c.body(null, 204);
  })
  .post('/baskets/:basket/items', async (c) => {
    // The body is a list, so it is read directly and not through bodyOf, which is for objects and
    // allows an empty body.
    const items = await c.req.json<ItemBody[]>();
    // Items are added one after the other, each to the result of the one before, and the basket is
    // saved once at the end. If one of them throws, none is saved. An empty list saves the basket
    // unchanged. reduce also passes an index and the array, so a third parameter of addItem would
    // receive the index.
    return saveBasket(c, items.reduce(addItem, ownBasket(c)));
  })
  .patch('/baskets/:basket/items/:item', async (c) => {
    const body = await bodyOf<ItemBody>(c);
    return saveBasket(c, changeItem(ownBasket(c), c.req.param('item'), body));
  })
  .delete('/baskets/:basket/items/:item', (c) =>
    saveBasket(c, changeItem(ownBasket(c), c.req.param('item'), { quantity: 0 })),
  )
  .post('/baskets/:basket/coupons', async (c) => {
    const body = await bodyOf<{ code: string }>(c);
    return saveBasket(c, addCoupon(ownBasket(c), body));
  })
  .delete('/baskets/:basket/coupons/:coupon', (c) => {
    const basket = ownBasket(c);
    // Looked up before filtering, so that an unknown id is refused and does not pass as a removal
    // that changed nothing.
    const coupon = existing(basket.coupons, ({ id }) => id === c.req.param('coupon'), 'CouponItem');
    return saveBasket(c, { ...basket, coupons: basket.coupons.filter((one) => one !== coupon) });
  })
  .post('/baskets/:basket/gift_certificate_items', async (c) => {
    // The retailer's own fields, such as the date of delivery, are taken only for one that is already there.
    const { amount, recipient_email, recipient_name, sender_name, message } =
      await bodyOf<GiftCertificate>(c);
    // Copying the five fields by name drops whatever else the request brought.
    const told = { amount, recipient_email, recipient_name, sender_name, message };
    const giftCertificate = newGiftCertificate(told);
    const basket = ownBasket(c);
    return saveBasket(c, { ...basket, giftCertificates: [...basket.giftCertificates, giftCertificate] });
  })
  .patch('/baskets/:basket/gift_certificate_items/:item', async (c) => {
    const changes = await bodyOf<GiftCertificate>(c);
    const basket = ownBasket(c);
    const old = giftCertificateOf(basket, c.req.param('item'));
    // The certificate keeps its place in the list, and fields that the request leaves out keep
    // their old values.
    const giftCertificates = basket.giftCertificates.map((one) =>
      one === old ? { ...old, ...changes } : one,
    );
    return saveBasket(c, { ...basket, giftCertificates });
  })
  .delete('/baskets/:basket/gift_certificate_items/:item', (c) => {
    const basket = ownBasket(c);
    const old = giftCertificateOf(basket, c.req.param('item'));
    return saveBasket(c, {
      ...basket,
      giftCertificates: basket.giftCertificates.filter((one) => one !== old),
    });
  })
  .get('/baskets/:basket/approaching_discounts', (c) =>
    answer(c, approachingDiscountsDocument(ownBasket(c))),
  );
