/*
 * Turns a shop into the data source of the account domain, with one part each for the account,
 * addresses, orders and payment methods. What changes the session goes through a CustomerSession,
 * so that an app can pass its own in place of the one made from the shop, while reads and edits go
 * to the shop directly. Where the domain can't do without an answer, the call is wrapped in
 * demand. List items leave here with an id, because the domain stores them by it.
 */
import type { CommerceDataSource, NewAccount } from '@framework/commerce';
import { signedIn, signedOut } from '@framework/commerce/customer-changes';
import type {
  CommerceCustomerAccount,
  CommerceCustomerAddress,
  CommerceOrder,
} from '@framework/commerce/records';
import { demand } from '@framework/domains/machinery/demand';
import type {
  AccountDataSource,
  AddressesDataSource,
  OrdersDataSource,
  PaymentMethodsDataSource,
  PlacedOrder,
  SavedAddress,
} from './records';

/**
 * What changes the session. An app that keeps more of its customers than the shop does has its own, which tells of
 * each change itself.
 */
export interface CustomerSession {
  login(email: string, password: string): Promise<unknown>;
  logout(): Promise<unknown>;
  register(account: NewAccount, password: string): Promise<CommerceCustomerAccount>;
  updatePassword(currentPassword: string, newPassword: string): Promise<boolean>;
}

const createShopSession = (shop: CommerceDataSource): CustomerSession => ({
  async login(email, password) {
    await shop.login(email, password);
    signedIn.emit();
  },
  async logout() {
    // Only a logout that the shop confirms is told to the listeners. A false is passed on, and the
    // customer source makes a wasSuccess of false out of it.
    const hasLeft = await shop.logout();
    if (hasLeft) signedOut.emit();
    return hasLeft;
  },
  async register(account, password) {
    const customer = await shop.register(account, password);
    // A shop that only registers opens no session, so the login has to come before signedIn is
    // emitted; otherwise listeners would hear of a customer who isn't signed in yet.
    if (shop.registersOnly) await shop.login(account.email, password);
    signedIn.emit();
    return customer;
  },
  updatePassword: (currentPassword, newPassword) => shop.updatePassword(currentPassword, newPassword),
});

/** To delete an account takes a password, for which the domain has no place. */
const createCustomerSource = (
  shop: CommerceDataSource,
  session: CustomerSession,
): Omit<AccountDataSource, 'destroy'> => ({
  create: ({ password, ...account }) => demand(session.register(account, password)),
  fetch: () => demand(shop.fetchAccount()),
  // What the session resolves to is dropped and counts as success, so a refused login has to
  // reject.
  async login({ email, password }) {
    await session.login(email, password);
    return { wasSuccess: true };
  },
  // Sessions of an app tell nothing, those of a shop whether it has worked.
  logout: async () => ({ wasSuccess: (await session.logout()) !== false }),
  resetPassword: ({ email }) => demand(shop.forgotPassword(email)),
  update: (account) => demand(shop.updateAccount(account)),
  updatePassword: ({ currentPassword, newPassword }) =>
    demand(session.updatePassword(currentPassword, newPassword)),
});

const toSavedAddress = ({ id, ...address }: CommerceCustomerAddress): SavedAddress | undefined =>
  id === undefined ? undefined : { id, ...address };

function createAddressesSource(shop: CommerceDataSource): AddressesDataSource {
  // An address without an id can't be kept in the domain's list, so it is left out: of three
  // addresses with the ids 1, none and 3, two come back.
  const fetchMany = async () =>
    (await demand(shop.fetchSavedAddresses())).flatMap((address) => toSavedAddress(address) ?? []);
  return {
    fetchMany,
    create: (address) => demand(shop.addSavedAddress(address).then(toSavedAddress)),
    async update(address) {
      // The edit takes the customer's id as well, which the form values don't supply, so the
      // account is read first.
      const { customerId } = await demand(shop.fetchAccount());
      // Without an oldId the address keeps its id, and the shop is given that id as the old one.
      await demand(shop.editSavedAddress({ ...address, oldId: address.oldId ?? address.id }, customerId));
      // Shops answer a change in records of their own.
      return demand(fetchMany().then((addresses) => addresses.find(({ id }) => id === address.id)));
    },
    destroy: ({ id }) => demand(shop.deleteSavedAddress(id)),
  };
}

/**
 * An order without an id of its own goes by its orderId.
 */
const toPlacedOrder = (order: CommerceOrder): PlacedOrder => ({ ...order, id: order.id ?? order.orderId });

const createOrdersSource = (shop: CommerceDataSource): OrdersDataSource => ({
  fetch: async ({ id }) => toPlacedOrder(await demand(shop.fetchOrder(id))),
  fetchMany: async () => Object.values(await demand(shop.fetchOrders())).map(toPlacedOrder),
});

const createPaymentMethodsSource = (shop: CommerceDataSource): PaymentMethodsDataSource => ({
  create: (payment) => demand(shop.addSavedPayment(payment)),
  // The domain removes the entry by the id in the answer, so the id asked for is given back once
  // the shop has deleted it.
  async destroy({ id }) {
    await demand(shop.deleteSavedPayment(id));
    return { id };
  },
  fetchMany: () => demand(shop.fetchSavedPayments()),
});

/** The customer of a shop. */
export const createAccountSource = (shop: CommerceDataSource, session = createShopSession(shop)) => ({
  account: createCustomerSource(shop, session),
  addresses: createAddressesSource(shop),
  orders: createOrdersSource(shop),
  paymentMethods: createPaymentMethodsSource(shop),
});
