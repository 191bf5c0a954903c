/*
 * Runs the search domain as a whole, from the facade through the store and its effects to a
 * sandbox that answers as the shop. The tests open a store, send commands through the facade and
 * wait until the state shows the expected status and counts. Faults set in the sandbox delay or
 * replace answers, which brings about late pages, failures and empty results. The expected counts
 * rest on the sandbox's catalog, so a change there changes them too.
 */
import { domainsLens, follow, startDomains } from '@framework/domains/in-tests';
import { waitFor } from '@testing-library/react-native';
import { createSearchSource } from './commerce-source';
import {
  createInstanceAdaptor,
  type DomainProductIndex,
  makeSearchFacade,
  searchDomainActionCreators,
  searchDomainInternalActionCreators,
} from './index';

const TIGHTS = 'clothing-tights_and_leggings';
const firstPage = { pageData: { limit: 24 } };
const black = { c_color: ['Black'] };

const domains = startDomains();
const facadeOf = makeSearchFacade({ lens: domainsLens.extendWithPath('search') });

/**
 * Gives a function and not the instance itself, so that each call reads the current state.
 */
async function openSearch() {
  const { store } = await domains.openStore();
  const facade = follow(facadeOf(store));
  return () => facade().getSearchInstance();
}

/**
 * The number of products held, then the total that the service tells, as in '24 of 54'. Without a
 * listing both parts read undefined.
 */
const countOf = (listing?: DomainProductIndex) => `${listing?.products.length} of ${listing?.total}`;

/**
 * For checks that something does not happen, where there is no state to wait for.
 */
const pass = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Opens the listing of the tights, as far as its first page. */
async function openTights() {
  const search = await openSearch();
  search()?.addProductIndex(TIGHTS);
  const tights = () => search()?.getProductIndex(TIGHTS);
  // Joins status and counts in one text, so that a single expectation compares both at the same
  // moment.
  const seen = () => `${tights()?.productIndex.status}: ${countOf(tights()?.productIndex.payload)}`;
  tights()?.fetch(firstPage);
  await waitFor(() => expect(seen()).toBe('success: 24 of 54'));
  return { search, tights, seen };
}

test('a listing grows page by page, and begins anew with each filter and order', async () => {
  const { tights, seen } = await openTights();
  const more = (page: number) => tights()?.fetch({ pageData: { limit: 24, page } });
  more(2);
  // Read right after the command: the first page stays in view while the next one loads.
  expect(seen()).toBe('loading-more: 24 of 54');
  await waitFor(() => expect(seen()).toBe('success: 48 of 54'));
  more(3);
  await waitFor(() => expect(seen()).toBe('success: 54 of 54'));
  const ids = tights()?.productIndex.payload?.products.map(({ id }) => id);
  // The pages bring 24, 24 and 6 products. A set of 54 ids shows that none of them came twice.
  expect(new Set(ids).size).toBe(54);

  // The last argument asks for the listing again at once, beyond setting the mark.
  tights()?.toggleRefinement(black, true, true);
  await waitFor(() => expect(seen()).toBe('success: 16 of 16'));
  tights()?.selectSortOption('price-low-to-high', true);
  // The order changes, but the 16 products held before stay until the answer is there.
  expect(seen()).toBe('loading: 16 of 16');
  await waitFor(() => expect(seen()).toBe('success: 16 of 16'));
  expect(tights()).toMatchObject({ selectedRefinements: black, selectedSort: 'price-low-to-high' });
  const prices = tights()?.productIndex.payload?.products.map(({ price }) => Number(price?.value));
  // toSorted gives a sorted copy, so the prices are compared with their own ascending order and
  // not with themselves.
  expect(prices).toEqual(prices?.toSorted((one, other) => one - other));

  tights()?.toggleRefinement(black, false, true);
  await waitFor(() => expect(seen()).toBe('success: 24 of 54'));
  // With its last value taken off the filter disappears from the selection, while the order
  // survives the new request.
  expect(tights()).toMatchObject({ selectedRefinements: {}, selectedSort: 'price-low-to-high' });
});

test('a page that is late for the filter stays out', async () => {
  const { tights, seen } = await openTights();
  // With a limit of 24 page 2 starts at (2 - 1) * 24 = 24, so only that page is delayed and the
  // filtered listing overtakes it.
  await domains.sandbox.fault({ match: 'start=24', delay: 500 });
  tights()?.fetch({ pageData: { limit: 24, page: 2 } });
  tights()?.toggleRefinement(black, true, true);
  await waitFor(() => expect(seen()).toBe('success: 16 of 16'));
  // Longer than the delay of 500, so the late page would have shown by now.
  await pass(700);
  expect(seen()).toBe('success: 16 of 16');
});

test('a listing that is added while another one loads leaves that alone', async () => {
  const search = await openSearch();
  // The delay covers the requests of both listings, so the second one is added while the first
  // still loads.
  await domains.sandbox.fault({ match: '/product_search', delay: 200, times: 2 });
  for (const id of [TIGHTS, 'clothing-tanks']) {
    search()?.addProductIndex(id);
    search()?.getProductIndex(id)?.fetch(firstPage);
  }
  const statuses = () =>
    [TIGHTS, 'clothing-tanks'].map((id) => search()?.getProductIndex(id)?.productIndex.status);
  expect(statuses()).toEqual(['loading', 'loading']);
  await waitFor(() => expect(statuses()).toEqual(['success', 'success']));
});

test('a choice that isn’t asked for yet only marks', async () => {
  const { tights, seen } = await openTights();
  // Without the last argument the choice is marked and no request follows, so the status and the
  // counts below stay as they were.
  tights()?.toggleRefinement(black, true);
  tights()?.selectSortOption('price-low-to-high');
  expect(tights()).toMatchObject({ selectedRefinements: black, selectedSort: 'price-low-to-high' });
  expect(seen()).toBe('success: 24 of 54');
});

const openBox = async () => {
  const search = await openSearch();
  search()?.addSearchComponent('box');
  // Asks without an id, which finds 'box' as the only search of the instance.
  return () => search()?.getSearchComponent();
};

test('one request brings all kinds of suggestions, and none once the field is empty', async () => {
  const box = await openBox();
  // Sends the four commands one after the other without waiting, as a search field would for a
  // typed term.
  const suggest = (term: string) => {
    box()?.fetchBrandSuggestions(term);
    box()?.fetchCategorySuggestions(term);
    box()?.fetchProductSuggestions(term);
    box()?.fetchQuerySuggestions(term);
  };
  const records = () =>
    [
      box()?.brandSuggestions,
      box()?.categorySuggestions,
      box()?.productSuggestions,
      box()?.querySuggestions,
    ].map((record) => `${record?.status}: ${record?.payload?.length}`);
  suggest('leg');
  // In the order of the records: no brands, one category, eight products and no queries. Kinds
  // without a hit succeed with an empty list.
  await waitFor(() => expect(records()).toEqual(['success: 0', 'success: 1', 'success: 8', 'success: 0']));
  expect(box()).toMatchObject({
    searchTerm: 'leg',
    categorySuggestions: { payload: [{ id: TIGHTS, title: 'Tights & Leggings' }] },
  });
  const requests = await domains.sandbox.requests();
  // The four commands for 'leg' led to a single request, although each kind has its own effect and
  // record.
  expect(requests.filter(({ path }) => path.endsWith('/search_suggestion'))).toHaveLength(1);

  await domains.sandbox.fault({ match: '/search_suggestion', delay: 200 });
  suggest('legg');
  // The reset comes while the delayed answers for 'legg' are still out, and the pause of 400
  // outlasts their delay of 200.
  box()?.resetSuggestions();
  await pass(400);
  expect(records()).toEqual(['idle: 0', 'idle: 0', 'idle: 0', 'idle: 0']);
  expect(box()?.searchTerm).toBeUndefined();
});

test('a search keeps its term when it is refined, and a new one ends what is on its way', async () => {
  const box = await openBox();
  const seen = () => `${box()?.searchResults.status}: ${countOf(box()?.searchResults.payload)}`;
  const search = (searchTerm: string) => box()?.fetchProductResults({ searchTerm, pageData: { limit: 5 } });
  // Spells out the term, the page and the filters, because loading more adds none of them from the
  // state.
  const more = () =>
    box()?.loadMoreProductResults({
      searchTerm: 'leggings',
      pageData: { limit: 5, page: 2 },
      refinements: box()?.selectedRefinements,
    });
  search('leggings');
  await waitFor(() => expect(seen()).toBe('success: 5 of 54'));
  box()?.toggleRefinement(black, true, true);
  // The limit of 5 still holds after the filter: the page size is kept, and only the total falls
  // from 54 to 16.
  await waitFor(() => expect(seen()).toBe('success: 5 of 16'));
  more();
  await waitFor(() => expect(seen()).toBe('success: 10 of 16'));

  // Matches the further page for 'leggings' but not the search for 'tempo', so the older request
  // is answered last.
  await domains.sandbox.fault({ match: 'q=leggings', delay: 200 });
  more();
  search('tempo');
  await waitFor(() => expect(seen()).toBe('success: 5 of 33'));
  // Gives the delayed page time to arrive. Had it been added, there would be more than 5 products.
  await pass(400);
  expect(seen()).toBe('success: 5 of 33');
  expect(box()?.searchTerm).toBe('tempo');

  await domains.sandbox.fault({ match: 'q=halo', status: 500, times: 5 });
  search('halo');
  // A failed search leaves the products of the last successful one in place, here those of
  // 'tempo'.
  await waitFor(() => expect(seen()).toBe('failure: 5 of 33'));
  expect(box()?.searchResults.failure).toContain('500');

  search('leggings');
  // Sent right after the search, before its answer can be there. The pause then shows that the
  // answer doesn't bring the results back.
  box()?.resetResults();
  await pass(400);
  expect(box()).toMatchObject({
    searchTerm: undefined,
    searchResults: { status: 'idle', payload: undefined },
  });
});

test('what is chosen can be taken off also where nothing is left of it', async () => {
  const box = await openBox();
  const purple = { c_color: ['Purple'] };
  const search = (searchTerm: string) =>
    box()?.fetchProductResults({ searchTerm, refinements: box()?.selectedRefinements });
  // Gives the status, whether nothing was found, and the titles of the colors that are marked.
  const seen = () => {
    const { status, payload } = box()?.searchResults ?? {};
    const colors = payload?.refinements?.find(({ id }) => id === 'c_color')?.values ?? [];
    return [
      status,
      payload?.total === 0,
      colors.flatMap(({ title, isSelected }) => (isSelected ? title : [])),
    ];
  };
  search('leggings');
  await waitFor(() => expect(seen()).toEqual(['success', false, []]));
  box()?.toggleRefinement(purple, true, true);
  await waitFor(() => expect(seen()).toEqual(['success', false, ['Purple']]));
  // An answer without a single filter. Purple has to be marked in the listing all the same, or
  // there would be nothing to take off.
  const nothing = { query: 'gloves', count: 0, total: 0 };
  await domains.sandbox.fault({ match: 'q=gloves', status: 200, body: nothing });
  for (const term of ['gloves', 'jacket']) {
    search(term);
    // Waits for the term that the answer names, since the payload of the search before stays in
    // place until the new one arrives.
    await waitFor(() => expect(box()?.searchResults.payload?.keyword).toBe(term));
    expect(seen()).toEqual(['success', true, ['Purple']]);
  }
  // The last term was 'jacket', which has hits again once the color is gone.
  box()?.toggleRefinement(purple, false, true);
  await waitFor(() => expect(seen()).toEqual(['success', false, []]));
});

test('of what a search without a hit was asked for, a text by itself is marked and a range is not', async () => {
  const box = await openBox();
  // The color is a bare text and not a list, and the price is an object with two bounds.
  const refinements = { c_color: 'Purple', priceRange: { min: 1, max: 2 } };
  box()?.fetchProductResults({ searchTerm: 'leggings', refinements });
  await waitFor(() => expect(box()?.searchResults.status).toBe('success'));
  const purple = { value: 'Purple', title: 'Purple', isSelected: true };
  // toMatchObject compares the length of arrays, so a second entry for the price range would fail
  // here.
  expect(box()?.searchResults.payload).toMatchObject({
    total: 0,
    refinements: [{ id: 'c_color', values: [purple] }],
  });
});

test('another app brings an instance of its own, and takes it away again', async () => {
  const { store, shop } = await domains.openStore();
  // Reads the instances straight from the state, without the facade.
  const { selectors } = createInstanceAdaptor({ lens: domainsLens.extendWithPath('search') });
  const findOutlet = () => selectors.selectById('outlet')(store.state);
  const context = { instanceId: 'outlet', implementationName: 'own', instance: createSearchSource(shop) };
  // The instance comes with its source in the action, so nothing has to be configured for it
  // beforehand.
  store.dispatch(searchDomainInternalActionCreators.setInstance.create(context));
  expect(findOutlet()).toMatchObject({ implementationName: 'own' });
  store.dispatch(searchDomainActionCreators.removeInstance.create('outlet'));
  expect(findOutlet()).toBeUndefined();
});
