/*
 * Checks how the navigation that editors publish becomes a tree of categories. A test first hands
 * its entries to publish, level by level, and then calls fetchCategory, which opens a Commerce
 * Cloud shop under the mixin and reads that document. Entries find their parents by parentID on
 * the level above, and the cases cover order, lookup, failure and the hook.
 */
import type { DataSourceMiddleware } from '@framework/commerce';
import { startSandbox } from '@sandbox/in-tests';

const sandbox = startSandbox();

/** Answers the next request for the published document. */
const publish = (...levels: Array<object | null>[]) =>
  sandbox.fault({
    match: 'GET /prod/property7/cms/4.json',
    status: 200,
    body: {
      navigation: Object.fromEntries(
        levels.map((entries, index) => {
          // The first list becomes L1, with its entries under instances.L1_Navigation, the second
          // L2 and so on.
          const level = `L${index + 1}`;
          return [level, { instances: { [`${level}_Navigation`]: entries } }];
        }),
      ),
    },
  });

async function fetchCategory(id?: string, query?: { id: string }, middleware?: DataSourceMiddleware) {
  // The address of the service is read when its module loads.
  process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  // Imported only after the address is set. Later calls get the module already loaded, which does
  // no harm as the address stays the same.
  const { CmsCategoriesMixin } = await import('./cms-categories');
  const { CommerceCloudDataSource } = await import('@framework/adapters/commerce-cloud');
  const Source = CmsCategoriesMixin(CommerceCloudDataSource, { cmsPropertyId: '7' });
  return new Source({ endpoint: sandbox.url, middleware }).fetchCategory(id, query);
}

/**
 * Positions are texts but count as numbers: Sale with '2' comes before Clothing with '10', which
 * the order of texts would reverse.
 */
const clothing = { Identifier: 'Clothing', displayName: 'Clothes', position: '10', URL: null };
const sale = { Identifier: 'Sale', position: '2', displayName: 'Sale' };
const tops = { Identifier: 'Tops', parentID: 'Clothing', displayName: 'Tops', categoryID: 'clothing-tops' };
const bras = { Identifier: 'Bras', parentID: 'Clothing', displayName: 'Bras' };
/**
 * Its parent is on no level, so it has no place in the tree.
 */
const lost = { Identifier: 'Lost', parentID: 'Gone', displayName: 'Lost' };
const tanks = { Identifier: 'Tanks', parentID: 'Tops', displayName: 'Tanks' };

test('the levels become one tree, each in the order of its positions or names', async () => {
  // The null entry is passed over. Bras and Tops have no position, so their names decide, though
  // Tops is published first. Lost must be absent, since the expected arrays also fix the number of
  // children.
  await publish([null, clothing, sale], [tops, bras, lost], [tanks]);
  expect(await fetchCategory()).toMatchObject({
    id: 'root',
    title: 'Root Category',
    categories: [
      { id: 'Sale', categories: [] },
      {
        id: 'Clothing',
        title: 'Clothes',
        URL: '',
        categories: [
          { id: 'Bras', categories: [] },
          { id: 'Tops', categoryID: 'clothing-tops', categories: [{ id: 'Tanks', categories: [] }] },
        ],
      },
    ],
  });
});

// An empty id gives way to that of the query. Tanks lies on the third level and still names its
// parent when read alone.
test.each([
  ['Tanks', undefined],
  ['', { id: 'Tanks' }],
])('a category is found on any level by the id %j or the query %j', async (id, query) => {
  await publish([clothing], [tops], [tanks]);
  expect(await fetchCategory(id, query)).toMatchObject({ id: 'Tanks', parentId: 'Tops', categories: [] });
});

test('what is not in the tree fails', async () => {
  // Lost is in the document but can't be reached from the root, so it counts as not found. A
  // document without navigation fails even for the root, with a message of its own.
  await publish([clothing], [lost]);
  await expect(fetchCategory('Lost')).rejects.toThrow('Error fetching category Lost in CmsCategoriesMixin');
  await sandbox.fault({ match: 'cms', status: 200, body: {} });
  await expect(fetchCategory()).rejects.toThrow('Error fetching CMS navigation data in CmsCategoriesMixin');
});

test('the hook of the data source has the last word', async () => {
  await publish([clothing]);
  // The hook gets the raw document first. L1 has the single key 'instances', so that title proves
  // it was given the document and not the finished tree.
  const rename = (navigation: { L1: object }, category: object) => ({
    ...category,
    title: Object.keys(navigation.L1).join(),
  });
  expect(await fetchCategory('Clothing', undefined, { fetchCategory: rename })).toMatchObject({
    id: 'Clothing',
    title: 'instances',
  });
});
