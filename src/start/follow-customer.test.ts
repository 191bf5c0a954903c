import { Store } from '@framework/cellary';
import { createInitialGlobalState } from '@framework/domains/integrations/state';
import { startStore } from '@src/store/in-tests';

const shop = startStore();

/** Goes on with the session of a customer, and gives all that the domains are told from then on. */
async function followAda() {
  const { commerceDataSource } = await import('@src/data/shop/instances');
  const { followCustomer } = await import('./follow-customer');
  await commerceDataSource.login('ada@solvane.example', 'Solvane!23');
  const told: string[] = [];
  const cellary = new Store<unknown>(createInitialGlobalState());
  cellary.registerHandler(({ actionKey }) => told.push(actionKey));
  await followCustomer({ store: shop.store, cellary });
  return told;
}

test('the domains forget who leaves, and nobody whose session the app goes on with', async () => {
  const { fetchAccount, login, logout } = await import('@src/store/account/thunks');
  const told = await followAda();
  await fetchAccount(shop.dispatch);
  expect(told).toEqual([]);
  await logout(shop.dispatch);
  expect(told).toEqual(['account:forgetCustomer']);
  await login(shop.dispatch, 'ada@solvane.example', 'Solvane!23');
  expect(told).toHaveLength(2);
});

test('the domains forget also a customer of whom the store has never heard', async () => {
  const { logout } = await import('@src/store/account/thunks');
  const told = await followAda();
  await logout(shop.dispatch);
  expect(told).toEqual(['account:forgetCustomer']);
});
