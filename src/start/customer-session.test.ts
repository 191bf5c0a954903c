import { createAccountSource } from '@framework/domains/account/commerce-source';
import { accountSelectors } from '@src/store/account/selectors';
import { startStore } from '@src/store/in-tests';

const { sandbox, dispatch, select } = startStore();
const ada = { email: 'ada@solvane.example', password: 'Solvane!23' };

async function openSource() {
  const { commerceDataSource } = await import('@src/data/shop/instances');
  const { getEmailPassword } = await import('@src/data/shop/credentials');
  const { createCustomerSession } = await import('./customer-session');
  return {
    ...createAccountSource(commerceDataSource, createCustomerSession(dispatch)),
    /** Whom the app's screens show, and whom the device signs in again. */
    known: async () => [select(accountSelectors.firstName), (await getEmailPassword())?.password],
  };
}

test('who signs in, joins or leaves on a screen of the builder does so in the whole app', async () => {
  const { account, known } = await openSource();
  await account.login(ada);
  expect(await known()).toEqual(['Ada', ada.password]);
  await account.updatePassword({ currentPassword: ada.password, newPassword: 'Solvane!24' });
  expect(await known()).toEqual(['Ada', 'Solvane!24']);
  await account.logout();
  expect(await known()).toEqual([undefined, undefined]);
  const newcomer = { email: 'mary@solvane.example', firstName: 'Mary', lastName: 'Field' };
  expect(await account.create({ ...newcomer, password: 'Solvane!25' })).toMatchObject(newcomer);
  expect(await known()).toEqual(['Mary', 'Solvane!25']);
});

test('a sign-in that fails says so, with and without an answer', async () => {
  const { account } = await openSource();
  await expect(account.login({ ...ada, password: 'wrong' })).rejects.toMatch(/./);
  await sandbox.fault({ match: '/customers/auth', status: 503, times: 9 });
  await expect(account.login(ada)).rejects.toBe('Something went wrong');
});

test('an address is changed under the customer’s name for it, also to another name', async () => {
  const { account, addresses } = await openSource();
  await account.login(ada);
  const [home] = await addresses.fetchMany({ page: 0 });
  if (!home) throw new Error('No address');
  expect(await addresses.update({ ...home, city: 'Cairns' })).toMatchObject({ id: 'Home', city: 'Cairns' });
  expect(await addresses.update({ ...home, id: 'Flat', oldId: 'Home' })).toMatchObject({ id: 'Flat' });
  const names = (await addresses.fetchMany({ page: 0 })).map(({ id }) => id).sort();
  expect(names).toEqual(['Flat', 'Work']);
  jest.spyOn(console, 'log').mockReturnValue();
  await expect(addresses.update({ ...home, oldId: 'Gone' })).rejects.toThrow('no answer');
});
