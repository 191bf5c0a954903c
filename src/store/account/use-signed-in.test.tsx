/*
 * Renders the hook under a provider with a started store and lets the sandbox refuse session
 * requests. The tests share the one store, so the second meets the state that the first has left.
 * Both import the hook inside their bodies, after the store has been started.
 */
import { startStore } from '@src/store/in-tests';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

const shop = startStore();

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={shop.store}>{children}</Provider>;

test('a shopper without a session is nobody yet, and can be asked for again', async () => {
  // The fault ends after three answers, so the question that retry asks can get through.
  await shop.sandbox.fault({ match: '/customers/auth', status: 503, times: 3 });
  const { useSignedIn } = await import('./use-signed-in');
  const { result } = await renderHook(useSignedIn, { wrapper });
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  expect(result.current.isSignedIn).toBeUndefined();
  await act(() => result.current.retry());
  await waitFor(() => expect(result.current.isSignedIn).toBe(false));
});

test('a customer is known by the session before the store has heard of them, until they sign out', async () => {
  const { commerceDataSource } = await import('@src/data/shop/instances');
  const { logout } = await import('./thunks');
  // This goes straight to the data source and dispatches nothing here, so the answer has to come
  // from askSession.
  await commerceDataSource.login('ada@solvane.example', 'Solvane!23', { shouldMergeCart: true });
  const { useSignedIn } = await import('./use-signed-in');
  const { result } = await renderHook(useSignedIn, { wrapper });
  await waitFor(() => expect(result.current.isSignedIn).toBe(true));
  // It needs no session of the guest that they are now.
  await shop.sandbox.fault({ match: 'POST .*/customers/auth', status: 503, times: 99 });
  // The hook asks again when the account slice changes, which logout brings about through this
  // dispatch.
  await act(() => logout(shop.dispatch));
  await waitFor(() => expect(result.current.isSignedIn).toBe(false));
});
