/*
 * Renders the search hook under a provider to check that it reads the provider's store, first an
 * empty one and then one with the domains started.
 */
import { Store, StoreProvider } from '@framework/cellary';
import { startDomains } from '@framework/domains/in-tests';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useSearch } from '.';

const domains = startDomains();

const drawHook = (store: Store<unknown>) =>
  renderHook(() => useSearch().getSearchInstance(), {
    wrapper: ({ children }: PropsWithChildren) => <StoreProvider store={store}>{children}</StoreProvider>,
  });

test('the hook follows the app’s store, and bears one without domains', async () => {
  expect((await drawHook(new Store({}))).result.current).toBeUndefined();

  const { store } = await domains.openStore();
  const { result } = await drawHook(store);
  // The command runs inside act, so that the hook has rendered again before its result is read.
  await act(() => result.current?.addProductIndex('tights'));
  // Nothing was fetched yet, hence idle.
  expect(result.current?.getProductIndex()?.productIndex.status).toBe('idle');
});
