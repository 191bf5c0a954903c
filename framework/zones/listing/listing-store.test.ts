/*
 * Drives a real listing store against a fake shop and checks both the queries sent and the
 * products held. A helper opens a category and returns the means to dispatch actions, read the
 * state and make a page fail. Each test opens a listing of its own, so no state is shared between
 * them.
 */
import type { Action } from '@framework/cellary';
import type { CommerceProductIndex, CommerceProductQuery } from '@framework/commerce/records';
import {
  ProductIndexFilter,
  ProductIndexNextPage,
  ProductIndexOpen,
  ProductIndexPreviousPage,
  ProductIndexRemoveFilter,
  ProductIndexSearch,
  ProductIndexSort,
} from './actions';
import { noListing, selectProducts } from './listing-state';
import { createListingStore, fetchFrom } from './listing-store';

/**
 * A timer fires after the pending promise callbacks, so the shop's immediate answers have reached
 * the store by then.
 */
const pause = () => new Promise((resolve) => setTimeout(resolve));

/** A shop with three pages of one product each, of which the last can fail. */
async function openListing(pagination?: string, start: CommerceProductQuery = {}) {
  const queries: CommerceProductQuery[] = [];
  // Pages put in here fail on their next request.
  const failing = new Set<number>();
  const fetchProductIndex = async (query: CommerceProductQuery): Promise<CommerceProductIndex> => {
    queries.push(query);
    const { page = 0 } = query;
    // Deleting returns true only if the page was in the set, so it fails once and the next try
    // succeeds.
    if (failing.delete(page)) throw new Error('busy');
    // The id shows the page and whether refinements were sent, as in "chosen 1" or "product 2".
    // Pages 1 and 2 have a next one, pages 2 and 3 a previous one.
    return {
      products: [{ id: `${query.refinements ? 'chosen' : 'product'} ${page}`, title: '' }],
      hasNextPage: page < 3,
      hasPrevPage: page > 1,
      nextCursor: `after ${page}`,
      prevCursor: `before ${page}`,
      refinements: ['cgid', 'color', 'c_Permissions'].map((id) => ({ id, title: id, values: [] })),
      selectedRefinements: { cgid: ['tops'], color: ['black'] },
    };
  };
  const store = createListingStore(start);
  // The effect must be in place before the open action, or the first page would not be fetched.
  store.registerEffect(fetchFrom(fetchProductIndex, pagination));
  store.dispatch(ProductIndexOpen.create({ categoryId: 'tops', firstPage: 1, pagination }));
  await pause();
  return {
    failing,
    queries,
    listing: () => store.state.productIndex,
    products: () =>
      selectProducts((store.state.productIndex.payload ?? noListing).products).map(({ id }) => id),
    // Dispatches all its actions before waiting, so two in one call act like presses made before
    // any answer.
    async act(...actions: Action[]) {
      for (const action of actions) store.dispatch(action);
      await pause();
    },
  };
}

const next = ProductIndexNextPage.create();
const previous = ProductIndexPreviousPage.create();
/**
 * "rose" stands in two filters, and taking it back removes it from both, leaving trim as an empty
 * list.
 */
const colours = { color: ['black', 'rose'], trim: ['rose'] };

test.each<[string, Action, CommerceProductQuery]>([
  ['a filter', ProductIndexFilter.create(colours), { refinements: colours }],
  ['no filter', ProductIndexFilter.create(), { refinements: undefined }],
  [
    'one value less',
    ProductIndexRemoveFilter.create('rose'),
    { refinements: { color: ['black'], trim: [] } },
  ],
  ['an order', ProductIndexSort.create({ id: 'price', title: 'Price' }), { sortBy: 'price' }],
  ['other words', ProductIndexSearch.create('bra'), { keyword: 'bra' }],
  ['another category', ProductIndexOpen.create({ categoryId: 'bras', firstPage: 1 }), { categoryId: 'bras' }],
])('with %s a listing begins at its first page', async (_, action, changes) => {
  const { act, queries, products } = await openListing('concatenate', { refinements: colours });
  // Moves on to page 3, so that beginning again at page 1 is a visible change.
  await act(next);
  await act(next);
  expect(products()).toHaveLength(3);
  await act(action);
  // The cursors must be gone, since they belong to the former selection. The changes are spread
  // last and replace the field that the row is about.
  expect(queries.at(-1)).toEqual({
    categoryId: 'tops',
    refinements: colours,
    page: 1,
    nextCursor: undefined,
    prevCursor: undefined,
    ...changes,
  });
  expect(products()).toHaveLength(1);
});

test('no page is missed by pressing twice or after a failure, and none comes after the last', async () => {
  const { act, failing, listing, products, queries } = await openListing();
  // Both presses count from page 1, which is on show, so both ask for page 2; its product is held
  // once, by its id.
  await act(next, next);
  expect(products()).toEqual(['product 1', 'product 2']);
  failing.add(3);
  await act(next);
  expect(listing()).toMatchObject({ status: 'failure', failure: new Error('busy') });
  await act(next);
  // The failure left page 2 as the last shown, so the retry asks for page 3 with the same cursor.
  expect(queries.at(-1)).toMatchObject({ page: 3, nextCursor: 'after 2' });
  await act(next);
  // Page 3 has no next page, so the query is repeated as it was and adds no new product.
  expect(queries.at(-1)).toMatchObject({ page: 3 });
  expect(products()).toEqual(['product 1', 'product 2', 'product 3']);
  await act(previous);
  expect(queries.at(-1)).toMatchObject({ page: 2, nextCursor: undefined, prevCursor: 'before 3' });
  // Going back replaces the products even without "replace", as the collection is emptied first.
  expect(products()).toEqual(['product 2']);
});

test('filters of the shop’s own are neither offered nor chosen', async () => {
  const { payload } = (await openListing()).listing();
  // Of the three refinements that the shop sends, cgid and c_Permissions are hidden.
  expect(payload?.refinements?.map(({ id }) => id)).toEqual(['color']);
  expect(payload?.selectedRefinements).toEqual({ color: ['black'] });
});

test('an address may tell the page that the first listing begins at', async () => {
  // The store is still idle when opened, so page 2 wins over the first page, 1.
  expect((await openListing('replace', { page: 2 })).products()).toEqual(['product 2']);
});
