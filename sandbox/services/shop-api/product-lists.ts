/*
 * Keeps the product lists of registered customers: reads them, makes new ones, adds items and
 * removes them. The handlers work on the `lists` of the stored account, so pushing to an array or
 * assigning a new one is all the saving there is. Items name their product by id, and its details
 * are looked up at each reading for the site and origin of the request.
 */
import { type Context, Hono } from 'hono';
import { newListItem, type ProductList, type ProductListItem } from '../../buying/account.ts';
import { newId } from '../../buying/ids.ts';
import { existing } from '../../buying/refusal.ts';
import { productDocument } from '../../shop/product-document.ts';
import { answer, answerList, bodyOf, refusal } from './answers.ts';
import { ownAccount } from './customers.ts';
import type { ShopEnv } from './tokens.ts';

const productOf = (c: Context<ShopEnv>, productId: string) =>
  productDocument(productId, { site: c.var.site, origin: new URL(c.req.url).origin });

const ownList = (c: Context<ShopEnv>): ProductList =>
  existing(ownAccount(c).lists, ({ id }) => id === c.req.param('list'), 'CustomerProductList');

export const productListsApi = new Hono<ShopEnv>()
  .basePath('/customers/:customer/product_lists')
  .get('/', (c) => {
    const withProducts = c.req.query('expand')?.split(',').includes('product');
    // Builds copies, so that the product details don't get into the stored lists.
    const lists = ownAccount(c).lists.map((list) => ({
      ...list,
      customer_product_list_items: list.customer_product_list_items.map((item) => {
        // A product that has no document any more gives undefined: its item stays in the answer,
        // but the link has no title.
        const product: { name?: string } | undefined = productOf(c, item.product_id);
        return {
          ...item,
          product_details_link: { title: product?.name },
          product: withProducts ? product : undefined,
        };
      }),
    }));
    return answerList(c, lists);
  })
  .post('/', async (c) => {
    const body = await bodyOf<ProductList>(c);
    const now = new Date().toISOString();
    // Only type, name and `public` are taken from the body; a new list is empty even if items were
    // sent along.
    const list: ProductList = {
      id: newId(),
      type: body.type ?? 'wish_list',
      name: body.name,
      public: body.public ?? false,
      creation_date: now,
      last_modified: now,
      customer_product_list_items: [],
    };
    ownAccount(c).lists.push(list);
    return answer(c, list);
  })
  .post('/:list/items', async (c) => {
    const { product_id = '' } = await bodyOf<ProductListItem>(c);
    // This is the array of the stored list, so the push below is what saves the item.
    const { customer_product_list_items: items } = ownList(c);
    if (!productOf(c, product_id)) {
      throw refusal(400, 'ProductNotFoundException', `There is no product '${product_id}'.`);
    }
    // The platform doesn't mind a product that is there already.
    const item = newListItem(product_id);
    items.push(item);
    return answer(c, item);
  })
  .delete('/:list/items/:item', (c) => {
    const list = ownList(c);
    const items = list.customer_product_list_items;
    const item = existing(items, ({ id }) => id === c.req.param('item'), 'CustomerProductListItem');
    // Comparing the objects removes just this item, even if the same product is in the list twice.
    list.customer_product_list_items = items.filter((one) => one !== item);
    return c.body(null, 204);
  });
