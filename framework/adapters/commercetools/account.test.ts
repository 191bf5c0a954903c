/*
 * Runs the account operations against a sandbox shop and checks both what callers get and which
 * requests and tokens were used. Each test makes its own data source, so tokens are not carried
 * from one to the next through it. The tests follow whole visits, in which later steps depend on
 * what earlier ones left in the shop.
 */
import { startSandbox } from '@sandbox/in-tests';
import { CommercetoolsDataSource } from '.';
import { projectAt } from './in-tests';

const sandbox = startSandbox();
const ada = ['ada@solvane.example', 'Solvane!23'] as const;

/**
 * Silences both console methods and returns their lists of calls. Spying again on a method that is
 * already spied on gives the same spy, so a later call in a test sees what was logged since
 * beforeEach.
 */
const log = () =>
  (['warn', 'error'] as const).map((name) => jest.spyOn(console, name).mockImplementation().mock.calls);

beforeEach(() => void log());

test('a wrong password leaves a customer signed in, and signing out makes them a new guest', async () => {
  const shop = new CommercetoolsDataSource(projectAt(sandbox));
  await shop.fetchCart();
  await shop.login(...ada);
  // The error becomes a text, so that its name and its message can be matched together.
  const refusal = await shop.login(ada[0], 'Wr0ng!').catch(String);
  expect(refusal).toMatch(/^AuthorizationError: .*credentials not found/);
  // The refused sign-in must not have replaced the token of the first one.
  expect(await shop.fetchAccount()).toMatchObject({ firstName: 'Ada', version: 1 });
  await shop.logout();
  await shop.fetchCart();
  await expect(shop.fetchAccount()).rejects.toThrow('Error fetching account');

  const all = await sandbox.requests();
  // Without scopes, none are named.
  expect(JSON.stringify(all)).toContain('"grant_type=password&username');
  const requests = all.filter(({ path }) => path.includes('/me'));
  const tokens = requests.map(({ headers }) => headers.authorization);
  // Three tokens are expected: the first guest's, Ada's, and that of the new guest after signing
  // out. A fourth would mean that the wrong password had cost her the session.
  expect(new Set(tokens).size).toBe(3);
  expect(tokens[0]).not.toBe(tokens.at(-1));
  // The depth matters: by default inspect shortens deeply nested objects, and a password inside a
  // logged request would go unseen.
  expect(require('node:util').inspect(log(), { depth: 12 })).not.toMatch(/Solvane!23|Wr0ng!/);
});

test('who signs in while a guest is still being made stays signed in', async () => {
  const shop = new CommercetoolsDataSource(projectAt(sandbox));
  // The guest's token is held back for half a second, so that it arrives after the customer's.
  await sandbox.fault({ match: 'anonymous/token', delay: 500 });
  const cart = shop.fetchCart();
  await shop.login(...ada);
  // Waiting for the cart makes sure that the late guest token has come in before the account is
  // read.
  await cart;
  expect((await shop.fetchAccount()).email).toBe(ada[0]);
});

test('an address keeps all of its lines when it is saved, read and changed', async () => {
  const shop = new CommercetoolsDataSource(projectAt(sandbox));
  await shop.login(...ada);
  const address = {
    firstName: 'Ada',
    lastName: 'Marlow',
    address1: '9 Long Pier Road',
    address2: 'Unit 5',
    companyName: 'Marlow Ltd',
    title: 'Dr',
    postBox: '77',
    city: 'Perth',
    postalCode: '6000',
    stateCode: 'WA',
    countryCode: 'AU',
    phone: '0400123456',
  };
  const saved = await shop.addSavedAddress(address);
  expect(saved).toMatchObject(address);
  const moved = await shop.editSavedAddress({ ...saved, city: 'Fremantle' });
  expect(moved).toEqual({ ...saved, city: 'Fremantle' });
  expect((await shop.fetchSavedAddresses()).at(-1)).toEqual(moved);
  await shop.deleteSavedAddress(moved.id ?? '');
  // Ada starts with two addresses, so two are left once the added one is gone.
  expect(await shop.fetchSavedAddresses()).toHaveLength(2);
  // The address no longer exists, so the edit has to fail instead of adding it again.
  await expect(shop.editSavedAddress(moved)).rejects.toThrow(
    'An error occurred while updating a saved address',
  );
});

test('a new customer signs up, signs in, changes and goes', async () => {
  const shop = new CommercetoolsDataSource(projectAt(sandbox));
  const sam = { email: 'sam@solvane.example', firstName: 'Sam', lastName: 'Rivers' };
  expect(await shop.register(sam, 'Secret!1')).toMatchObject({ ...sam, addresses: [] });
  // The same email can't sign up twice.
  await expect(shop.register(sam, 'Secret!1')).rejects.toThrow('There was an issue during registration');
  await shop.login(sam.email, 'Secret!1');
  const birthday = new Date('1990-06-14');
  expect(await shop.updateAccount({ lastName: 'Waters', birthday })).toMatchObject({
    lastName: 'Waters',
    birthday,
  });
  await expect(shop.updatePassword('wrong', 'Secret!2')).rejects.toThrow('Issue updating password');
  await shop.updatePassword('Secret!1', 'Secret!2');
  // Signing in again proves that the new password is the one in force.
  await shop.login(sam.email, 'Secret!2');
  await shop.deleteAccount();
  await expect(shop.login(sam.email, 'Secret!2')).rejects.toThrow();
});

test('a hook that drops the version stops every change', async () => {
  // Takes the version out of the account, which is where every change looks for it.
  const fetchAccount = (_raw: object, { version: _, ...account }: { version: number }) => account;
  const shop = new CommercetoolsDataSource({ ...projectAt(sandbox), middleware: { fetchAccount } });
  await shop.login(...ada);
  await expect(shop.updateAccount({ firstName: 'Eve' })).rejects.toThrow('Version must be provided');
  await expect(shop.updatePassword('a', 'b')).rejects.toThrow('No Version Number!');
  // Deleting reports its own text here, because its outer wrapper replaces the one about the
  // version.
  await expect(shop.deleteAccount()).rejects.toThrow('An error has occurred deleting your account');
  const methods = (await sandbox.requests()).flatMap(({ path, method }) =>
    path.endsWith('/me') ? method : [],
  );
  // One read for each of the three attempts, and no POST or DELETE on the account after them.
  expect(methods).toEqual(['GET', 'GET', 'GET']);
});
