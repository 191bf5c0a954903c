/*
 * Drives the listing components as a shopper would, by pressing what is on the screen, against a
 * small shop held in memory. The shop writes down each query it is asked, and the titles of its
 * products name the order and the page they answer, so a test can compare both what was asked and
 * what was drawn. Most of the tests look at sorting, filtering and paging; the last ones cover
 * owners that hold the listing themselves, and a load that fails.
 */
import type { CommerceProductIndex, CommerceProductQuery } from '@framework/commerce/records';
import { TextButton } from '@framework/commerce-widgets/TextButton';
import { press } from '@platform/in-tests';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { ProductIndex } from './ProductIndex';
import { ProductIndexGrid } from './ProductIndexGrid';
import { ProductIndexSearch, UnwrappedProductIndexSearch } from './ProductIndexSearch';

const product = (title: string) => ({ id: title, title });
const filter = (id: string, title: string, ...values: string[]) => ({
  id,
  title,
  values: values.map((value) => ({ value, title: value })),
});
const refinements = [filter('brand', 'Brand', 'Halo'), filter('color', 'Colour', 'Black', 'Rose')];
const sortingOptions = ['Newest', 'Cheapest'].map((title) => ({ id: title, title }));

/** A shop with three pages of a product each, none of them in rose. */
function openShop() {
  // Shared by fetchProductIndex and the test, in the order of asking.
  const queries: CommerceProductQuery[] = [];
  const fetchProductIndex = async (query: CommerceProductQuery): Promise<CommerceProductIndex> => {
    queries.push(query);
    // A query without sortBy is answered as "Newest" and one without a page as page 1, so an empty
    // query gives the product "Newest 1".
    const { page = 1, sortBy = 'Newest', refinements: chosen = {} } = query;
    const selectedRefinements = { ...chosen } as Record<string, string[]>;
    // Rose is offered as a filter but matches nothing, which is how a test reaches the empty
    // listing.
    const isEmpty = selectedRefinements.color?.includes('Rose');
    return {
      products: isEmpty ? [] : [product(`${sortBy} ${page}`)],
      page,
      limit: 1,
      total: isEmpty ? 0 : 3,
      sortingOptions,
      selectedSortingOption: sortBy,
      refinements,
      selectedRefinements,
    };
  };
  const search = (keyword: string, query: CommerceProductQuery = {}) =>
    fetchProductIndex({ ...query, keyword });
  // One filter counts as set by the shop itself, so the grid has a minimum to compare with when it
  // decides whether a reset is offered.
  return { queries, source: { fetchProductIndex, search, minRefinements: 1 } };
}

type Props = Partial<ComponentProps<typeof ProductIndex>>;
const productQuery = { categoryId: 'tanks' };

/**
 * Waits for the first page, whose title ends in " 1", and then forgets the query that fetched it:
 * tests see only the queries that their own presses cause.
 */
async function open(props?: Props) {
  const shop = openShop();
  await render(<ProductIndex productQuery={productQuery} commerceDataSource={shop.source} {...props} />);
  await screen.findByText(/ 1$/);
  // Empties the array in place, since the shop goes on pushing to this very one.
  shop.queries.length = 0;
  return shop;
}

const isOpen = (title: string) => screen.queryByText(title) !== null;

test('a listing is sorted and filtered in the lists that its bar opens', async () => {
  const { queries } = await open({ defaultSortOption: 'Our picks' });
  await press('Sort');
  await press('Cheapest');
  await screen.findByText('Cheapest 1');
  await press('Filter');
  await press(/^Colour/);
  await press('Black');
  await press('APPLY');
  await waitFor(() => expect(isOpen('Filter By')).toBe(false));
  // "Our picks" is the name of the default order, which the shop doesn't know. Going back to it
  // leaves sortBy out of the third query, and the shop answers with "Newest 1", while the filter
  // for Black stays.
  await press('Sort');
  await press('Our picks');
  await screen.findByText('Newest 1');
  expect(queries).toEqual([
    { ...productQuery, sortBy: 'Cheapest', refinements: {} },
    { ...productQuery, sortBy: 'Cheapest', refinements: { color: ['Black'] } },
    { ...productQuery, refinements: { color: ['Black'] } },
  ]);
});

// The last value of a row is the number of buttons named "Close the modal!": none where the list
// fills the screen, one where it covers half.
test.each([
  ['the whole screen', {}, 0],
  ['half of it, with room to press beside them', { modalType: 'half-screen' }, 1],
])('the lists cover %s', async (_, props, ways) => {
  await open(props);
  await press('Sort');
  await screen.findByText('Cheapest');
  expect(screen.queryAllByRole('button', { name: 'Close the modal!' })).toHaveLength(ways);
});

describe('in one list with the filters', () => {
  const merged = { filterType: 'drilldown', mergeSortToFilter: true };

  test('a press on another order closes it, and goes with what was chosen before', async () => {
    const { queries } = await open(merged);
    expect(screen.queryByRole('button', { name: 'Sort' })).toBeNull();
    await press('Filter');
    await press(/^Colour/);
    await press('Black');
    await press('Colour');
    await press(/^Sort By/);
    await press('Cheapest');
    await screen.findByText('Cheapest 1');
    expect(isOpen('Refine')).toBe(false);
    // Black was chosen but never applied by a button. The press on an order takes it along, so one
    // query carries both.
    expect(queries).toEqual([{ ...productQuery, sortBy: 'Cheapest', refinements: { color: ['Black'] } }]);
  });

  test('each filter can count at once, while the list stays', async () => {
    const { queries } = await open({ ...merged, filterInBackground: true });
    await press('Filter');
    await press(/^Colour/);
    await press('Black');
    // The query goes out on the press on Black, before the list is closed.
    await waitFor(() => expect(queries).toHaveLength(1));
    await press('Colour');
    await press('Done');
    await waitFor(() => expect(isOpen('Refine')).toBe(false));
    // Done adds no second query. The order "Newest" was never pressed: it is the one the shop's
    // first answer gave as selected.
    expect(queries).toEqual([{ ...productQuery, sortBy: 'Newest', refinements: { color: ['Black'] } }]);
  });

  test('the owner can sort and filter by itself', async () => {
    const owner = { handleSortChange: jest.fn(), handleFilterApply: jest.fn() };
    const { queries } = await open({ ...merged, ...owner });
    await press('Filter');
    await press(/^Sort By/);
    await press('Cheapest');
    expect(owner.handleSortChange.mock.calls).toEqual([['Cheapest']]);
    await press('Filter');
    await press(/^Colour/);
    await press('Black');
    await press('Colour');
    await press('Done');
    expect(owner.handleFilterApply.mock.calls).toEqual([[{ color: ['Black'] }, { isButtonPress: true }]]);
    // With both handlers given, the order and the filter go to the owner and the shop is asked
    // nothing.
    expect(queries).toEqual([]);
  });
});

test('where a filter leaves nothing, it can be taken back; what nobody sees stays', async () => {
  // This filter comes from the owner's query and is on the blacklist, so the shopper neither sees
  // it nor can take it back.
  const brand = { brand: ['Halo'] };
  const { queries } = await open({
    productQuery: { refinements: brand },
    refinementBlacklist: ['brand'],
    filterListProps: { accordionProps: { state: 'open' } },
  });
  await press('Filter');
  expect(isOpen('Brand')).toBe(false);
  await press('Rose');
  await press('APPLY');
  await press('RESET FILTER');
  await screen.findByText('Newest 1');
  // The reset removes Rose alone: the second query still has the brand.
  expect(queries.map((query) => query.refinements)).toEqual([{ ...brand, color: ['Rose'] }, brand]);
});

test('further pages come before and after the first one', async () => {
  const onLoadComplete = jest.fn();
  const onNavigate = jest.fn();
  const shop = openShop();
  await render(
    <ProductIndexSearch
      productQuery={{ keyword: 'tank', page: 2 }}
      commerceDataSource={shop.source}
      renderLoadPrev={(loadPrev, hasPrev) => hasPrev && <TextButton label="Back" onPress={loadPrev} />}
      onLoadComplete={onLoadComplete}
      onNavigate={onNavigate}
    />,
  );
  await press('Load More');
  await screen.findByText('Newest 3');
  // Page 3 is the last, with a total of 3 at one product a page.
  expect(screen.queryByRole('button', { name: 'Load More' })).toBeNull();
  await press('Back');
  await fireEvent.press(await screen.findByText('Newest 1'));
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  expect(onNavigate.mock.calls).toEqual([[product('Newest 1')]]);
  expect(shop.queries).toMatchObject([2, 3, 1].map((page) => ({ keyword: 'tank', page })));
  // The first argument of each call is cut off before comparing. The call after page 1 tells 3 and
  // 3, the same as the one after page 3, though page 1 came later.
  expect(onLoadComplete.mock.calls.map(([, ...told]) => told)).toEqual([
    [true, 2, 2],
    [false, 3, 3],
    [false, 3, 3],
  ]);
});

test('a grid whose owner holds the listing sorts it by itself, and loads pages as its owner does', async () => {
  const { queries, source } = openShop();
  // Stands in for the shop's next page. Its answer says page 3, and its product is the one the
  // owner holds afterwards.
  const loadMore = jest.fn(async () => ({ products: [product('All of them')], page: 3 }));
  function Owner() {
    const [commerceData, commerceLoadData] = useState<CommerceProductIndex>();
    return (
      <>
        <TextButton label="Fill" onPress={async () => commerceLoadData(await source.fetchProductIndex({}))} />
        <TextButton label={`Held: ${commerceData?.products[0]?.title}`} />
        <ProductIndexGrid
          {...{ commerceData, commerceLoadData, productQuery }}
          commerceProviderLoadMore={loadMore}
          commerceDataSource={source}
        />
      </>
    );
  }
  await render(<Owner />);
  // The grid loads nothing by itself here; it waits for its owner to fill it.
  expect(queries).toEqual([]);
  await press('Fill');
  await press('Sort');
  await press('Cheapest');
  await screen.findByText('Held: Cheapest 1');
  await press('Load More');
  await screen.findByText('Held: All of them');
  // The empty query is the owner's own, from Fill. Load More adds none, because it goes to
  // loadMore, with the order chosen before.
  expect(queries).toEqual([{}, { ...productQuery, sortBy: 'Cheapest', refinements: {} }]);
  expect(loadMore.mock.calls).toMatchObject([[{ ...productQuery, sortBy: 'Cheapest', page: 2 }]]);
});

test('a search whose owner gives a copy each time can be sorted, and is still one', async () => {
  const { queries, source } = openShop();
  const found = await source.search('tank');
  function Owner() {
    const [, drawAgain] = useState({});
    // Draws the owner again while the search is under way, so the grid gets a fresh copy of the
    // old listing just then. The sorted answer must still be the one that is shown.
    const search: typeof source.search = (...asked) => {
      drawAgain({});
      return source.search(...asked);
    };
    return (
      <UnwrappedProductIndexSearch
        productQuery={{ keyword: 'tank' }}
        commerceData={{ ...found }}
        commerceDataSource={{ search }}
        refinementBlacklist={['brand']}
      />
    );
  }
  await render(<Owner />);
  await press('Sort');
  await press('Cheapest');
  await screen.findByText('Cheapest 1');
  await press('Filter');
  expect([isOpen('Colour'), isOpen('Brand')]).toEqual([true, false]);
  // The first query is the test's own, made for found before anything was drawn.
  expect(queries).toMatchObject([{ keyword: 'tank' }, { keyword: 'tank', sortBy: 'Cheapest' }]);
});

test('what could not be loaded can be asked for again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { source } = openShop();
  // Only the first call fails; later ones reach the shop.
  const fetchProducts = jest.fn(source.fetchProductIndex).mockRejectedValueOnce(new Error('No answer'));
  const setTitleTotalItem = jest.fn();
  await render(
    <ProductIndex
      productQuery={productQuery}
      commerceDataSource={undefined}
      fetchProducts={fetchProducts}
      setTitleTotalItem={setTitleTotalItem}
    />,
  );
  await press(/Please try again/);
  await screen.findByText('Newest 1');
  // Told once, after the retry: the failed load gave no total.
  expect(setTitleTotalItem.mock.calls).toEqual([[3]]);
});
