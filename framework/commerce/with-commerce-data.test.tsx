/*
 * Drives the loader against a fake shop whose requests stay open until a test settles them, so
 * answers can arrive in any order the test picks. Showing the list sends the first request; later
 * ones go through the loader props that the list's latest render left in a shared variable. The
 * checks read the text on screen, where a failure shows beside the products still held.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { CommerceProductIndex, CommerceProductQuery } from './records';
import type { CommerceDataProps } from './use-commerce-data';
import { withCommerceData } from './with-commerce-data';

interface Listing {
  productQuery: CommerceProductQuery;
}

/** A shop whose answers come when the test says so. */
function openShop() {
  const requests: Array<CommerceProductQuery & { answer: (products?: string[]) => Promise<void> }> = [];
  const fetchProductIndex = (query: CommerceProductQuery) =>
    new Promise<CommerceProductIndex>((resolve, reject) => {
      const answer = (products?: string[]) =>
        act(async () => {
          if (products) resolve({ page: query.page, products: products.map((id) => ({ id, title: id })) });
          else reject(new Error('The shop is closed'));
        });
      // A promise's executor runs at once, so a request's index is its place in the order of
      // asking.
      requests.push({ ...query, answer });
    });
  return { requests, fetchProductIndex };
}

let loader: CommerceDataProps<CommerceProductIndex>;

const List = withCommerceData(
  (shop: Pick<ReturnType<typeof openShop>, 'fetchProductIndex'>, { productQuery }: Listing) =>
    shop.fetchProductIndex(productQuery),
)((props: Listing & CommerceDataProps<CommerceProductIndex>) => {
  loader = props;
  const products = props.commerceData?.products.map(({ id }) => id).join(' ') ?? 'nothing';
  return <Text>{props.commerceLoadFailed ? `failed, with ${products}` : products}</Text>;
});

async function show(onDataLoaded?: () => void) {
  const shop = openShop();
  const list = (keyword: string) => (
    <List commerceDataSource={shop} productQuery={{ keyword, page: 1 }} onDataLoaded={onDataLoaded} />
  );
  await render(list('dress'));
  // New props alone fetch nothing, as the loader's effect runs only on mounting. The rerender has
  // to come first: it replaces `loader` with one whose fetch reads the new keyword.
  const search = async (keyword: string) => {
    await screen.rerender(list(keyword));
    await act(() => loader.commerceLoadData());
  };
  return { requests: shop.requests, search };
}

test('a late answer to an earlier query is left out', async () => {
  const { requests, search } = await show();
  expect(screen.getByText('nothing')).toBeOnTheScreen();
  await search('shoes');
  expect(requests.map(({ keyword }) => keyword)).toEqual(['dress', 'shoes']);
  await requests[1]?.answer(['boots']);
  // The search raised the request count from 1 to 2, so this answer, which belongs to 1, isn't
  // held.
  await requests[0]?.answer(['gown']);
  expect(screen.getByText('boots')).toBeOnTheScreen();
});

test('a failed load keeps what is there', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const { requests, search } = await show();
  await requests[0]?.answer(['gown']);
  await search('shoes');
  await requests[1]?.answer();
  expect(screen.getByText('failed, with gown')).toBeOnTheScreen();
  expect(log).toHaveBeenCalledTimes(1);
  await search('boots');
  await requests[2]?.answer(['boots']);
  expect(screen.getByText('boots')).toBeOnTheScreen();
  log.mockRestore();
});

test('a further page is added once, however often it is asked for', async () => {
  const onDataLoaded = jest.fn();
  const { requests } = await show(onDataLoaded);
  await requests[0]?.answer(['gown']);
  const loads: Promise<CommerceProductIndex>[] = [];
  await act(async () => {
    // Neither call raises the request count, so both answers are still accepted. Awaiting them
    // here would hang, since they are answered only below.
    loads.push(...[1, 2].map(() => loader.commerceProviderLoadMore({ page: 2 })));
  });
  await requests[1]?.answer(['skirt']);
  await requests[2]?.answer(['skirt']);
  expect(screen.getByText('gown skirt')).toBeOnTheScreen();
  expect((await Promise.all(loads)).map(({ products }) => products.length)).toEqual([2, 2]);
  // Once for the first page and once for the joined one: the repeated page must yield the very
  // object already held, or it would be reported a third time.
  expect(onDataLoaded).toHaveBeenCalledTimes(2);

  await act(async () => {
    loads.push(loader.commerceProviderLoadMore({ page: 3 }));
  });
  // The expectation is attached before the answer is awaited, so the rejection has a handler.
  // Unlike a load, a further page passes its error to the caller and sets no failed state.
  await Promise.all([requests[3]?.answer(), expect(loads.at(-1)).rejects.toThrow('closed')]);
  expect(screen.getByText('gown skirt')).toBeOnTheScreen();
});
