import { Store } from '@framework/cellary';
import { domainsLens, follow, startDomains } from '@framework/domains/in-tests';
import { startIntegrations } from '@framework/domains/integrations/start';
import { createInitialGlobalState } from '@framework/domains/integrations/state';
import { createDomainInternalActionCreators } from '@framework/domains/machinery/commands';
import { waitFor } from '@testing-library/react-native';
import { forgetCustomer, makeAccountInstanceFacade } from '.';
import type { AccountDataSource } from './records';

const domains = startDomains();
const facadeOf = makeAccountInstanceFacade({ lens: domainsLens.extendWithPath('account') });
const ada = { email: 'ada@solvane.example', password: 'Solvane!23' };

type DomainsStore = Awaited<ReturnType<typeof domains.openStore>>['store'];

/** The four records as a screen reads them. */
function viewAccount(store: DomainsStore) {
  const facade = follow(facadeOf(store));
  const records = {
    account: () => facade().getAccountInstance(),
    addresses: () => facade().getAccountAddressesInstance(),
    orders: () => facade().getAccountOrdersInstance(),
    cards: () => facade().getAccountPaymentMethodsInstance(),
  };
  return {
    ...records,
    readLists() {
      records.addresses().actions?.fetchMany({ page: 0 });
      records.orders().actions?.fetchMany({ page: 0 });
      records.cards().actions?.fetchMany({ page: 0 });
    },
    statuses: () => Object.values(records).map((read) => read().status),
  };
}

async function openAccount() {
  const { store } = await domains.openStore();
  const view = viewAccount(store);
  return {
    ...view,
    store,
    async signIn() {
      view.account().actions?.login(ada);
      await waitFor(() => expect(view.account().data?.firstName).toBe('Ada'));
      view.readLists();
      await waitFor(() => expect(view.statuses()).not.toContain('loading'));
    },
    known: () => JSON.stringify(store.state.integrations.domains.account.instances),
  };
}

type Shopper = Awaited<ReturnType<typeof openAccount>>;

test.each([
  ['the domain', 'success', ({ account }: Shopper) => account().actions?.logout()],
  ['the app', 'idle', ({ store }: Shopper) => store.dispatch(forgetCustomer.create())],
])('a customer signed out by %s leaves nothing, not even what is being read', async (_, status, signOut) => {
  const shopper = await openAccount();
  const { account, addresses, orders, cards, readLists, known, statuses } = shopper;
  await shopper.signIn();
  expect([addresses(), orders(), cards()].map(({ data }) => data.length)).toEqual([2, 2, 1]);
  expect(known()).toMatch(/Ada/);

  await domains.sandbox.fault({ match: 'GET .*/customers/', delay: 400, times: 4 });
  account().actions?.fetch();
  readLists();
  signOut(shopper);
  await waitFor(() => expect(statuses()).toEqual([status, 'idle', 'idle', 'idle']));
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(statuses()).toEqual([status, 'idle', 'idle', 'idle']);
  expect(known()).not.toMatch(/Ada/);
});

test('a list follows each change, and keeps what it has when one is refused', async () => {
  const { addresses, cards, signIn } = await openAccount();
  await signIn();
  const [home] = addresses().data;
  if (!home) throw new Error('No address');
  addresses().actions?.create({ ...home, id: 'Beach' });
  await waitFor(() => expect(addresses().data.map(({ id }) => id)).toEqual(['Home', 'Work', 'Beach']));
  addresses().actions?.destroy({ id: 'Work' });
  await waitFor(() => expect(addresses().data.map(({ id }) => id)).toEqual(['Home', 'Beach']));
  await domains.sandbox.fault({ match: 'DELETE .*/addresses/', status: 403 });
  addresses().actions?.destroy({ id: 'Home' });
  await waitFor(() =>
    expect(addresses()).toMatchObject({ status: 'failure', failure: expect.stringContaining('403') }),
  );
  expect(addresses().data.map(({ id }) => id)).toEqual(['Home', 'Beach']);
  cards().actions?.destroy({ id: 'demoAdaVisa' });
  await waitFor(() => expect(cards()).toMatchObject({ status: 'success', data: [] }));
});

/** A service that renames what it is told to, and has no orders. */
const politeSource = {
  account: {
    fetch: async () => ({ firstName: 'Ada' }),
    resetPassword: async () => undefined,
  },
  addresses: {
    fetchMany: async () => [{ id: 'Home' }, { id: 'Work' }],
    update: async ({ id }: { id: string }) => ({ id }),
  },
};

async function openPolite(account: Partial<AccountDataSource>) {
  const store = new Store(createInitialGlobalState());
  await startIntegrations(store, { loadIntegrations: async () => [] });
  const { setInstance } = createDomainInternalActionCreators({ domainName: 'account' });
  const instance = { ...politeSource, account: { ...politeSource.account, ...account } };
  const connect = () =>
    store.dispatch(setInstance.create({ instanceId: '1', implementationName: 'polite', instance }));
  connect();
  const view = viewAccount(store);
  const known = () => [view.account().data?.firstName, ...view.addresses().data.map(({ id }) => id)];
  return { ...view, store, known, connect };
}

test.each([
  ['a refusal', { wasSuccess: false }],
  ['no word', undefined],
])('only what had success changes the customer, which %s is not', async (_, outcome) => {
  const refuse = async () => outcome;
  const { account, addresses, orders, readLists, statuses, known } = await openPolite({
    login: refuse,
    logout: refuse,
    destroy: refuse,
  });
  const settled = () => waitFor(() => expect(statuses()).not.toContain('loading'));

  account().actions?.fetch();
  readLists();
  await settled();
  expect(orders()).toMatchObject({
    status: 'failure',
    data: [],
    failure: expect.stringMatching(/^TypeError: /),
  });
  account().actions?.logout();
  await settled();
  account().actions?.destroy();
  await settled();
  account().actions?.resetPassword({ email: ada.email });
  await settled();
  expect(known()).toEqual(['Ada', 'Home', 'Work']);

  addresses().actions?.update({
    id: 'Flat',
    oldId: 'Home',
    firstName: 'Ada',
    address1: '',
    postalCode: '',
    city: '',
  });
  await settled();
  expect(known()).toEqual(['Ada', 'Work', 'Flat']);
  account().actions?.login(ada);
  await settled();
  expect(known()).toEqual([undefined, 'Work', 'Flat']);
  expect(account().status).toBe('success');
});

test('a customer whom the app has told of stays in view when the sign-in is through', async () => {
  const signIn = Promise.withResolvers<{ wasSuccess: boolean }>();
  const { account, readLists, store, known } = await openPolite({ login: () => signIn.promise });
  account().actions?.login(ada);
  store.dispatch(forgetCustomer.create());
  account().actions?.fetch();
  readLists();
  await waitFor(() => expect(known()).toEqual(['Ada', 'Home', 'Work']));

  const seen = new Set<string>();
  store.state$.subscribe(() => seen.add(known().join()));
  signIn.resolve({ wasSuccess: true });
  await new Promise((resolve) => setTimeout(resolve));
  expect([...seen]).toEqual(['Ada,Home,Work']);
});

test('what the former source of an instance still answers is worthless', async () => {
  const customer = { ...ada, customerId: '1', login: ada.email, firstName: 'Ada', lastName: 'Lovelace' };
  const answer = Promise.withResolvers<typeof customer>();
  const { account, connect } = await openPolite({ fetch: () => answer.promise });
  account().actions?.fetch();
  connect();
  answer.resolve(customer);
  await new Promise((resolve) => setTimeout(resolve));
  expect(account().status).toBe('idle');
  account().actions?.fetch();
  await waitFor(() => expect(account()).toMatchObject({ status: 'success', data: customer }));
});
