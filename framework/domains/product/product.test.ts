/*
 * Runs the product domain as a whole, from the facade through reducers and effects to a sandbox
 * that answers as the shop, and reads the results back through the facade. The tests cover
 * choosing variants, overlapping fetches, entries that come and go, odd answers and failures. Each
 * one adds an entry first, as its commands are found on the entry.
 */
import { domainsLens, follow, startDomains } from '@framework/domains/in-tests';
import { createDomainInternalActionCreators } from '@framework/domains/machinery/commands';
import { waitFor } from '@testing-library/react-native';
import { makeProductFacade } from './facade';

const domains = startDomains();
const facadeOf = makeProductFacade({ lens: domainsLens.extendWithPath('product') });

/**
 * The products are given as a function, so that each call reads the state of that moment; an
 * object kept from before a dispatch would show old data.
 */
async function openProducts() {
  const { store, actions } = await domains.openStore();
  const facade = follow(facadeOf(store));
  return { actions, products: () => facade().getProductInstance() };
}

test('a variant is chosen value by value, also one that is sold out', async () => {
  const { products } = await openProducts();
  const style = () => products()?.getProductData('SB102');
  products()?.addProductData('SB102');
  style()?.fetchProduct();
  await waitFor(() => expect(style()?.product.status).toBe('success'));

  // Lists the values that can't be ordered with what else is chosen.
  const closed = () =>
    style()?.options.flatMap(({ values }) =>
      values.filter(({ isSelectable }) => !isSelectable).map(({ value }) => value),
    );
  expect(closed()).toEqual([]);
  style()?.selectOption('color', 'BLK');
  // With BLK chosen, S would lead to the black S, which can't be ordered. BLK itself stays open,
  // as no size is chosen and another black variant will do.
  expect(closed()).toEqual(['S']);
  style()?.selectOption('size', 'S');
  expect(style()?.selectedVariant?.id).toBe('SB102_BLK_S');
  // Now that S is chosen as well, BLK is closed by the same variant. It remains selected, since a
  // choice is kept even when it can't be ordered.
  expect(closed()).toEqual(['BLK', 'S']);
  style()?.selectOption('color', 'CLY');
  expect(style()?.selectedVariant?.id).toBe('SB102_CLY_S');
  // CLY has taken the place of BLK, so S is open again, while going back to BLK with S would still
  // fail.
  expect(closed()).toEqual(['BLK']);
  style()?.resetOptions();
  expect(style()?.selectedVariant).toBeUndefined();
  expect(closed()).toEqual([]);
});

test('of two fetches the later one counts, and the former product stays readable until then', async () => {
  const { actions, products } = await openProducts();
  const style = () => products()?.getProductData()?.product;
  const fetch = () => products()?.getProductData()?.fetchProduct();
  products()?.addProductData('SB102');
  fetch();
  await waitFor(() => expect(style()?.status).toBe('success'));
  const title = style()?.payload?.title;
  // The array is emptied in place, because the same one goes on recording the actions that are
  // checked at the end.
  actions.length = 0;

  const answer = (name: string, delay: number) =>
    domains.sandbox.fault({ match: '/products/SB102', status: 200, body: { id: 'SB102', name }, delay });
  // Meant for the first of the two fetches, so that its answer comes after 300 ms, well behind the
  // one that the second gets after 50 ms.
  await answer('Late', 300);
  await answer('Early', 50);
  fetch();
  fetch();
  expect(style()).toMatchObject({ status: 'loading', payload: { title } });
  await waitFor(() => expect(style()).toMatchObject({ status: 'success', payload: { title: 'Early' } }));
  // Waits beyond the 300 ms of the late answer; checked any sooner, the test would pass even if
  // that answer still got through.
  await new Promise((resolve) => setTimeout(resolve, 350));
  // Two loads but one success: the answer to the first fetch leaves no action at all.
  expect(actions.flatMap(({ subtype }) => subtype ?? [])).toEqual([
    'async:load',
    'async:load',
    'async:succeed',
  ]);
});

test('a product that is added while another one loads leaves that alone, and one that is removed is gone', async () => {
  const { products } = await openProducts();
  const fetch = (id: string) => {
    products()?.addProductData(id);
    products()?.getProductData(id)?.fetchProduct();
  };
  const statusOf = (id: string) => products()?.getProductData(id)?.product.status;
  // The delay keeps all three fetches under way while the next entries are added and one is
  // removed.
  await domains.sandbox.fault({ match: '/products/', delay: 100, times: 3 });
  fetch('SB102');
  fetch('TP303');
  fetch('LG402');
  products()?.removeProductData('TP303');
  await waitFor(() => expect([statusOf('SB102'), statusOf('LG402')]).toEqual(['success', 'success']));
  expect(statusOf('TP303')).toBeUndefined();
});

test('null is as absent, and an answer that can not be followed is a failure', async () => {
  const { store } = await domains.openStore();
  const instanceId = Object.keys(store.state.integrations.domains.product.instances.entities)[0] ?? '';
  // "bare" and "closed" have null where a list may be, which presentProduct reads as an empty
  // list. "odd" has a string for its options, on which map can't be called.
  const answers: Record<string, object> = {
    bare: { id: 'bare', options: null, variants: null },
    closed: { id: 'closed', options: [{ id: 'size', values: null }] },
    odd: { id: 'odd', options: 'S, M' },
  };
  const instance = { fetchProduct: async ({ id }: { id: string }) => answers[id] };
  const { setInstance } = createDomainInternalActionCreators({ domainName: 'product' });
  // Has to come before the products are added, as they take over the source of their instance at
  // that moment.
  store.dispatch(setInstance.create({ instanceId, implementationName: 'other', instance }));
  const shop = () => follow(facadeOf(store))().getProductInstance();
  for (const id of Object.keys(answers)) {
    shop()?.addProductData(id);
    shop()?.getProductData(id)?.fetchProduct();
  }
  const states = () => Object.keys(answers).map((id) => shop()?.getProductData(id)?.product.status);
  await waitFor(() => expect(states()).toEqual(['success', 'success', 'failure']));
});

test('a failure is kept as text beside the last good answer', async () => {
  const { products } = await openProducts();
  const menu = () => products()?.getCategoryData();
  products()?.addCategory();
  menu()?.fetchCategory({ levels: 1 });
  await waitFor(() => expect(menu()?.category).toMatchObject({ status: 'success', payload: { id: 'root' } }));
  // The query of the command arrives in the request, with its number as text.
  expect((await domains.sandbox.requests()).at(-1)?.query).toEqual({ levels: '1' });
  await domains.sandbox.fault({ match: '/categories/', status: 500, times: 5 });
  menu()?.fetchCategory();
  await waitFor(() => expect(menu()?.category.status).toBe('failure'));
  // The payload is still that of the first fetch, and the failure is a string because the effect
  // maps it with failureText.
  expect(menu()?.category).toMatchObject({
    payload: { id: 'root' },
    failure: expect.stringContaining('500'),
  });
});
