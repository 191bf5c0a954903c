import { domainsLens, follow, startDomains } from '@framework/domains/in-tests';
import { waitFor } from '@testing-library/react-native';
import { forgetCustomer, makeAccountInstanceFacade } from '.';

const domains = startDomains();
const facadeOf = makeAccountInstanceFacade({ lens: domainsLens.extendWithPath('account') });
const ada = { email: 'ada@solvane.example', password: 'Solvane!23' };

async function openAccount() {
  const { store } = await domains.openStore();
  const facade = follow(facadeOf(store));
  const records = {
    account: () => facade().getAccountInstance(),
    addresses: () => facade().getAccountAddressesInstance(),
    orders: () => facade().getAccountOrdersInstance(),
    cards: () => facade().getAccountPaymentMethodsInstance(),
  };
  const readLists = () => {
    records.addresses().actions?.fetchMany({ page: 0 });
    records.orders().actions?.fetchMany({ page: 0 });
    records.cards().actions?.fetchMany({ page: 0 });
  };
  const statuses = () => Object.values(records).map((read) => read().status);
  const settled = () => waitFor(() => expect(statuses()).not.toContain('loading'));
  return {
    ...records,
    store,
    readLists,
    settled,
    statuses,
    async signIn() {
      records.account().actions?.login(ada);
      await waitFor(() => expect(records.account().data?.firstName).toBe('Ada'));
      readLists();
      await settled();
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
