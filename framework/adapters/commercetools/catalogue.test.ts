/*
 * Runs the data source against a sandbox shop and checks two things: the records it returns, and
 * the queries that reached the shop. Each test that needs the shop opens its own data source,
 * makes its calls, then reads the sandbox's list of requests. The last test sends nothing and only
 * reads settings back from the constructed object.
 */
import { startSandbox } from '@sandbox/in-tests';
import { CommercetoolsDataSource } from '.';
import { projectAt } from './in-tests';

const sandbox = startSandbox();

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

const openShop = () => new CommercetoolsDataSource(projectAt(sandbox));

/**
 * Picks requests by the end of their path, so the project key in front of it doesn't matter.
 */
const queries = async (end: string) =>
  (await sandbox.requests()).filter(({ path }) => path.endsWith(end)).map(({ query }) => query);

test('categories are read level by level, and page by page', async () => {
  const shop = openShop();
  const top = await shop.fetchCategory();
  expect(top).toMatchObject({ id: 'root', title: 'Top Categories' });
  expect(top.categories?.map(({ title }) => title)).toEqual(['Clothing', 'Accessories', 'Collections']);
  const clothing = await shop.fetchCategory('', { id: 'clothing', limit: 2, page: 1 });
  expect(clothing).toMatchObject({ title: 'Clothing', parentId: undefined, dataSourceType: 'commercetools' });
  // The empty object matches whatever the second category holds, but the list must still have
  // exactly two entries, as the limit asks.
  expect(clothing.categories).toMatchObject([{ title: 'Tops', parentId: 'clothing' }, {}]);
  // As a script may leave them out.
  await shop.fetchCategory('clothing', JSON.parse('{ "limit": null, "page": null }'));
  // Pages count from zero: page 1 with a limit of 2 skips 2 categories. Limits and pages that are
  // null leave no trace in the query.
  expect(await queries('/categories')).toEqual([
    { where: 'parent is not defined', sort: 'orderHint' },
    { where: 'parent(id="clothing")', limit: '2', sort: 'orderHint', offset: '2' },
    { where: 'parent(id="clothing")', sort: 'orderHint' },
  ]);
});

test('a listing asks for its products in the shop’s own language', async () => {
  const shop = openShop();
  const { products, total } = await shop.fetchProductIndex({
    categoryId: 'clothing-tanks',
    sortBy: 'price asc',
    limit: 3,
  });
  expect(products).toHaveLength(3);
  expect(total).toBeGreaterThan(3);
  const [first, second] = products.map(({ id }) => id);
  const both = await shop.search('tank', { categoryId: 'clothing', productIds: [`${second}`, `${first}`] });
  expect(both).toMatchObject({ total: 2, keyword: 'tank' });
  // Has to stand before the calls below, because the lengths of the lists are compared too and a
  // further search would add an entry. A lone filter arrives as a text, several as a list.
  expect(await queries('/search')).toMatchObject([
    { filter: 'categories.id: subtree("clothing-tanks")', sort: 'price asc', limit: '3' },
    { filter: ['categories.id: subtree("clothing")', `id:"${second}","${first}"`], 'text.en-US': 'tank' },
  ]);
  // An id can't say more than itself.
  expect(await shop.fetchProductIndex({ productIds: ['x","TK201'] })).toMatchObject({ total: 0 });
  await expect(shop.fetchProduct('search?limit=1')).rejects.toThrow('404');
});

test('what stands beside a product is recommended with it', async () => {
  const shop = openShop();
  const { products } = await shop.search('leggings');
  const [first, ...others] = products.map(({ id }) => id);
  const recommended = await shop.fetchProductRecommendations(`${first}`);
  expect(recommended.map(({ id }) => id)).toEqual(others);
});

test('settings may come as texts', () => {
  const read = (variantOptions?: string | string[]) =>
    new CommercetoolsDataSource({ variantOptions, locale: '', countryCode: '' });
  expect(read()).toMatchObject({ locale: 'en-US', countryCode: 'US', storeCurrencyCode: 'USD' });
  // A text is split at its commas and trimmed, and the gap between two commas stays as an item. A
  // list is taken as it stands, spaces included.
  const names = ([undefined, '', ' size ,,color', [' fit ']] as const).map(
    (names) => read(names as string).variantOptions,
  );
  expect(names).toEqual([['size', 'color'], ['size', 'color'], ['size', '', 'color'], [' fit ']]);
});
