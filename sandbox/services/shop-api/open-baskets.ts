import type { Context } from 'hono';
import { withEarnedGifts } from '../../buying/basket.ts';
import type { Basket } from '../../buying/basket-records.ts';
import type { Site } from '../../shop/skus.ts';
import { answer, refusal } from './answers.ts';
import { basketDocument } from './basket-document.ts';
import { memory } from './memory.ts';
import type { ShopEnv } from './tokens.ts';

/** Every customer has one open basket at most on each site. */
const keyOf = (site: Site, customerId: string) => `${site}/${customerId}`;

export const openBasket = (site: Site, customerId: string) => memory.baskets.get(keyOf(site, customerId));

export const closeBasket = ({ site, customer }: Basket) =>
  memory.baskets.delete(keyOf(site, customer.customer_id));

export const unknownBasket = (id = '') =>
  refusal(404, 'BasketNotFoundException', `There is no basket '${id}'.`);

/** The basket that a path names, if it belongs to the customer who asks. */
export function ownBasket(c: Context<ShopEnv>): Basket {
  const basket = openBasket(c.var.site, c.var.customerId);
  if (basket && basket.id === c.req.param('basket')) return basket;
  throw unknownBasket(c.req.param('basket'));
}

/** Keeps a changed basket and answers with the whole of it. */
export function saveBasket(c: Context<ShopEnv>, changed: Basket): Response {
  const basket = withEarnedGifts(changed);
  memory.baskets.set(keyOf(basket.site, basket.customer.customer_id), basket);
  return answer(c, basketDocument(basket));
}
