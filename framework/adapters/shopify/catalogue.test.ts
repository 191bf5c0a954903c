/*
 * Checks the catalogue methods of ShopifyDataSource against a sandbox shop: paging and sorting,
 * lookup by id or handle, overriding in a subclass, and what extra access scopes add to a product.
 * The last test needs no shop and calls the price rule directly.
 */
import { startSandbox } from '@sandbox/in-tests';
import Decimal from 'decimal.js';
import { ShopifyDataSource } from './data-source';
import { shopAt } from './in-tests';
import { validateOriginalPrice } from './normalizers';

const sandbox = startSandbox();

test('a collection is read page by page, and sorted by price', async () => {
  const shop = new ShopifyDataSource(shopAt(sandbox));
  const query = { categoryId: 'clothing', limit: 8, sortBy: 'PRICE ASC' };
  const first = await shop.fetchProductIndex(query);
  const second = await shop.fetchProductIndex({ ...query, nextCursor: first.nextCursor });
  const third = await shop.fetchProductIndex({ ...query, nextCursor: second.nextCursor });
  const products = [first, second, third].flatMap((page) => page.products);
  // Three pages of 8 make 24 different ids only if no product is repeated across pages.
  expect(new Set(products.map(({ id }) => id)).size).toBe(24);
  const prices = products.flatMap(({ price }) => price?.value.toNumber() ?? []);
  expect(prices).toEqual(prices.toSorted((one, other) => one - other));
  expect(third).toMatchObject({ title: 'Clothing', hasPrevPage: true, hasNextPage: true });
  // Going back from the third page must give the second one in the same order, not reversed.
  const back = await shop.fetchProductIndex({ ...query, prevCursor: third.prevCursor });
  expect(back.products).toEqual(second.products);
});

test.each(['2021-10', '2023-07'])('ids and names lead to the same on %s', async (version) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const shop = new ShopifyDataSource(shopAt(sandbox, version));
  const { title, products } = await shop.fetchProductIndex({});
  expect(title).toBe('All Categories');
  const { id = '', handle = '' } = products[0] ?? {};
  expect(await shop.fetchProduct(handle)).toEqual(await shop.fetchProduct(id));
  // The handle is dropped with a warning, silenced above, so one product comes back for two
  // entries.
  expect((await shop.fetchProducts([handle, id])).map((product) => product.id)).toEqual([id]);
  const { categories = [] } = await shop.fetchCategory();
  const [category] = categories;
  expect(await shop.fetchCategory(category?.id)).toEqual(await shop.fetchCategory(category?.handle));
  // A collection's id passes the check for shop ids, so only the type of the returned node can
  // rule it out.
  await expect(shop.fetchProduct(category?.id ?? '')).rejects.toThrow('No product was returned');
});

test('another app leaves out collections by a class of its own', async () => {
  const all = (await new ShopifyDataSource(shopAt(sandbox)).fetchCategory()).categories ?? [];
  const hidden = all[0]?.id;
  class OutletDataSource extends ShopifyDataSource {
    /**
     * fetchCategory calls this method on the instance, so filtering here is enough to change its
     * result. The arguments are passed on untouched to keep limit and cursor working.
     */
    protected override async _fetchAllCategories(...page: [number?, number?, string?]) {
      return (await super._fetchAllCategories(...page)).filter(({ id }) => id !== hidden);
    }
  }
  const shop = new OutletDataSource(shopAt(sandbox));
  expect((await shop.fetchCategory()).categories).toEqual(all.slice(1));
});

// The spaces around the comma show that scopes are recognised despite padding.
test.each([
  ['unauthenticated_read_product_inventory , other', true],
  ['', false],
])('with the scopes "%s" a hook sees the stock: %s', async (extraAccessScopes, isTold) => {
  // The hook returns the product as it got it, so the stock checked below is what the normalizer
  // made of the raw node.
  const fetchProduct = jest.fn((_raw: { node: object }, product: object) => product);
  const config = { ...shopAt(sandbox), extraAccessScopes, middleware: { fetchProduct } };
  const shop = new ShopifyDataSource(config);
  const { products } = await shop.search('socks');
  const { inventory } = await shop.fetchProduct(products[0]?.id ?? '');
  expect('totalInventory' in (fetchProduct.mock.calls[0]?.[0].node ?? {})).toBe(isTold);
  expect(typeof inventory?.stock).toBe(isTold ? 'number' : 'undefined');
});

// An original price is shown only if it is higher and in the same currency: 10.00 against 10.00 is
// no reduction, and 12.00 AUD can't be compared with 10.00 USD.
test.each([
  ['12.00', 'USD', true],
  ['10.00', 'USD', false],
  ['8.00', 'USD', false],
  ['12.00', 'AUD', false],
])('%s %s is shown as the price before 10.00 USD: %s', (value, currencyCode, isShown) => {
  const original = { value: new Decimal(value), currencyCode };
  const price = { value: new Decimal('10.00'), currencyCode: 'USD' };
  expect(validateOriginalPrice(original, price)).toBe(isShown ? original : undefined);
});
