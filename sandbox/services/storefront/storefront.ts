/*
 * Serves the shop's web pages: checkout, shared wishlists, help texts and products. The checkout
 * and wishlist have paths of their own, and a path of one part is tried as a help page and then as
 * a product. Each page that is found goes through `page`.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Service } from '../../service.ts';
import { findListed } from '../../shop/listing.ts';
import { memory } from '../shop-api/memory.ts';
import { checkout } from './checkout.ts';
import { helpPages } from './help-pages.ts';
import { page } from './page.ts';

const app = new Hono()
  .route('/', checkout)
  .get('/on/demandware.store/:folder/:locale/Wishlist-ShowOthers', (c) => {
    const lists = [...memory.accounts.values()].flatMap((account) => account.lists);
    // Searches the lists of all accounts by id alone, so a shared list opens without a session.
    const list = lists.find(({ id }) => id === c.req.query('id'));
    if (!list) return c.notFound();
    // Items whose product is not found are left out, and the rest keep their order.
    const products = list.customer_product_list_items.flatMap((item) => findListed(item.product_id) ?? []);
    const tiles = products.map(
      ({ id, name, image }) => html`<a href="/${id}.html"><img src="${image}" alt="">${name}</a>`,
    );
    return c.html(page('Wishlist', 'Wishlist-ShowOthers', html`<div class="grid">${tiles}</div>`));
  })
  .get('/:page', (c) => {
    // `faq.html` and `faq` give the same name.
    const name = c.req.param('page').replace(/\.html$/, '');
    const help = helpPages[name];
    if (help) {
      const paragraphs = help.paragraphs.map((text) => html`<p>${text}</p>`);
      return c.html(page(help.title, 'Page-Show', html`${paragraphs}`));
    }
    const product = findListed(name);
    if (!product) return c.notFound();
    const picture = html`<div class="product"><img src="${product.image}" alt=""></div>`;
    return c.html(page(product.name, 'Product-Show', picture));
  });

/** The retailer's web shop, as far as the app leads there. */
export const storefront: Service = {
  name: 'storefront',
  paths: ['/on/demandware.store', /^\/(?!index\.)[^/]+\.html$/],
  app,
};
