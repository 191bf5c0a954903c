/*
 * Plays the listing hook through a small grid whose texts can be pressed, against a shop that
 * answers only when a test settles its promise. Each request is appended to `searches`, and its
 * index there is the number that `answer` and `fail` take. The grid is opened and request 0
 * answered before each test, so the first press of a test makes request 1. Answers can thus be
 * given in another order than the requests were made.
 */
import type { CommerceProductIndex, CommerceProductQuery } from '@framework/commerce/records';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useListing } from './use-listing';
import { type ProductIndexData, withProductIndexData } from './with-product-index-data';

/** What the shop was asked for, in this order. The test decides when an answer comes. */
let searches: Array<{ query: CommerceProductQuery; settle: PromiseWithResolvers<CommerceProductIndex> }>;
const shop = {
  fetchProductIndex: (query: CommerceProductQuery) => {
    const settle = Promise.withResolvers<CommerceProductIndex>();
    searches.push({ query, settle });
    return settle.promise;
  },
};

interface ProductsProps extends ProductIndexData {
  productQuery: CommerceProductQuery;
}

const Products = withProductIndexData(
  (source: typeof shop, { productQuery }: Pick<ProductsProps, 'productQuery'>) =>
    source.fetchProductIndex(productQuery),
)((props: ProductsProps) => {
  const { data, loading, failed, ...listing } = useListing(props);
  // A failure hides both the loading state and any products still held.
  const state = failed ? 'failed' : loading ? 'loading' : data?.products.map(({ title }) => title).join(' ');
  return (
    <>
      <Text role="status">{state}</Text>
      <Text onPress={() => listing.loadPage(2)}>More</Text>
      <Text onPress={() => listing.sort({ id: 'price', title: '' })}>Sort</Text>
      <Text onPress={() => listing.applyFilter({ c_color: ['Black'] })}>Filter</Text>
      <Text onPress={() => listing.retry()}>Retry</Text>
    </>
  );
});
const open = (categoryId: string) => (
  <Products productQuery={{ categoryId, page: 1 }} commerceDataSource={shop} />
);

const press = (text: string) => userEvent.press(screen.getByText(text));
/**
 * An index that was never asked for is passed over without an error; the expectation after it then
 * fails.
 */
const answer = (search: number, title: string, page = 1) =>
  act(async () => searches[search]?.settle.resolve({ products: [{ id: title, title }], page }));
const fail = (search: number) => act(async () => searches[search]?.settle.reject(new Error('No answer')));
const shown = () => screen.getByRole('status').props.children;

beforeEach(async () => {
  searches = [];
  jest.spyOn(console, 'error').mockImplementation();
  await render(open('tops'));
  await answer(0, 'Tee');
});

test('a further page joins the products, unless others have taken their place', async () => {
  await press('More');
  await answer(1, 'Tank', 2);
  expect(shown()).toBe('Tee Tank');
  await press('More');
  await press('Sort');
  await answer(3, 'Vest');
  // Request 2 was a further page of the order that "Sort" has replaced, so its late answer must
  // not join "Vest".
  await answer(2, 'Hoodie', 2);
  expect(shown()).toBe('Vest');
});

test('of several changes the last one counts, whichever is answered first', async () => {
  await press('Sort');
  await press('Filter');
  await answer(2, 'Black Tee');
  await answer(1, 'Vest');
  expect(shown()).toBe('Black Tee');
});

test('what has failed is told, and can be tried again', async () => {
  await press('Sort');
  await fail(1);
  expect(shown()).toBe('failed');
  await press('Retry');
  await fail(2);
  // `toEqual` takes a key that is undefined as absent, so `page` needn't be listed.
  expect(searches[2]?.query).toEqual({ categoryId: 'tops', sortBy: 'price' });

  // Another category makes request 3 by itself, without a press. Its retry, request 4, no longer
  // holds the order chosen for "tops".
  await screen.rerender(open('shorts'));
  expect(shown()).toBe('loading');
  await fail(3);
  expect(shown()).toBe('failed');
  await press('Retry');
  await answer(4, 'Shorts');
  expect(searches[4]?.query).toEqual({ categoryId: 'shorts', page: 1 });
  expect(shown()).toBe('Shorts');
});
