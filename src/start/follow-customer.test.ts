import { Store } from '@framework/cellary';
import { createInitialGlobalState } from '@framework/domains/integrations/state';
import { startStore } from '@src/store/in-tests';

const shop = startStore();

test('the domains forget who leaves, and nobody whose session the app goes on with', async () => {
  const { commerceDataSource } = await import('@src/data/shop/instances');
  const { fetchAccount, login, logout } = await import('@src/store/account/thunks');
  const { followCustomer } = await import('./follow-customer');
  await commerceDataSource.login('ada@solvane.example', 'Solvane!23');
  const told: string[] = [];
  const cellary = new Store<unknown>(createInitialGlobalState());
  cellary.registerHandler(({ actionKey }) => told.push(actionKey));
  await followCustomer({ store: shop.store, cellary });

  await fetchAccount(shop.dispatch);
  expect(told).toEqual([]);
  await logout(shop.dispatch);
  expect(told).toEqual(['account:forgetCustomer']);
  await login(shop.dispatch, 'ada@solvane.example', 'Solvane!23');
  expect(told).toHaveLength(2);
});
