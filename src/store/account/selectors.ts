import type {
  CommerceCustomerAddress,
  CommercePaymentMethod,
  CommerceProduct,
} from '@framework/commerce/records';
import { createSelector } from 'reselect';
import { newestFirst } from './newest-first';
import type { AccountSlice } from './slice';

type State = { account: AccountSlice };

// Always the same ones, so that a screen isn't drawn again for nothing.
const noPayments: CommercePaymentMethod[] = [];
const noAddresses: CommerceCustomerAddress[] = [];
const noProduct: Partial<CommerceProduct> = {};

const data = (state: State) => state.account.data;
const value = (state: State) => state.account.data.value;

/** A guest has no e-mail address. */
export const getIsLoggedIn = (state: State) => Boolean(value(state)?.email);
export const getCustomerId = (state: State) => value(state)?.customerId;
/** Whether the customer's own record is there. It may lack an e-mail address, and their lists may come before it. */
export const isAccountKnown = (state: State) => getCustomerId(state) !== undefined;

export const savedPayments = (state: State) => value(state)?.paymentInstruments ?? noPayments;
export const savedPaymentById = (id: string) => (state: State) =>
  savedPayments(state).find((payment) => payment.id === id);
/** Until they are there, or could not be read, nobody can tell whether a card is a new one. */
const isAwaitingPayments = ({ account: { data, savedPayments: failed } }: State) =>
  !data.value?.paymentInstruments && !failed;
export const addresses = (state: State) => value(state)?.addresses ?? noAddresses;

export const preferredStoreSelector = (state: State) => state.account.preferredStore.value;
export const getPreferredStoreId = (state: State) => preferredStoreSelector(state)?.id ?? '';
export const siteData = (state: State) => state.account.siteData;

export const accountSelectors = {
  data,
  value,
  isLoading: (state: State) => data(state).loading,
  firstName: (state: State) => value(state)?.firstName,
  isLoggedIn: getIsLoggedIn,
  savedPayments,
  savedPaymentById,
  isAwaitingPayments,
  addresses,
  siteData,
  preferredStoreSelector,
  getPreferredStoreId,
};

/** What the account's forms start from. */
export const editAccountData = createSelector(value, (account) => ({
  firstName: account?.firstName ?? '',
  lastName: account?.lastName ?? '',
  email: account?.email ?? '',
}));

export const ordersSelector = (state: State) => state.account.orders.value;
export const getOrders = createSelector(ordersSelector, (orders = {}) => newestFirst(orders));
export const orderById = (orderId: string) => (state: State) => state.account.order[orderId]?.value;
export const getIsLoadingOrders = (state: State) => state.account.orders.loading;

/** The first product of the latest order. */
export const itemLatestOrder = (state: State) => getOrders(state)[0]?.productItems[0]?.product ?? noProduct;
