import { mapReducersArray } from '@framework/app-shell/store/reducers';
import type { CommerceCustomerAccount, CommerceOrder, CommerceStore } from '@framework/commerce/records';
import { accountActions } from '@src/store/requests/action-types';
import {
  type APIResult,
  emptyAPIResult,
  type ResultsById,
  successAPIResult,
} from '@src/store/requests/api-result';
import { getErrorMessage, type ResultAction } from '@src/store/requests/async-action';
import {
  asyncReducer,
  mappedAsyncReducer,
  persistentError,
  persistentLoading,
  resetAsyncReducer,
  resetMultiAsyncReducer,
} from '@src/store/requests/result-reducers';

export interface AccountSlice {
  /** Comes in pieces: the customer, the addresses, the saved payment methods. */
  data: APIResult<Partial<CommerceCustomerAccount>>;
  /** By order number. `newestFirst` lists them. */
  orders: APIResult<Record<string, CommerceOrder>>;
  preferredStore: APIResult<CommerceStore>;
  /** Those that were opened, by their number: a late answer can't take another one's place. */
  order: ResultsById<CommerceOrder>;
  siteData?: APIResult<{ timeZoneOffset?: number }>;
  /** Why the payment methods could not be read or changed. */
  savedPayments?: APIResult<never>;
}

interface Delivered<Value> extends ResultAction {
  value?: Value;
}

/** Puts what was delivered into the customer's record. */
const merge =
  <Value>(toFields: (value?: Value) => Partial<CommerceCustomerAccount> | undefined) =>
  (state: AccountSlice, { value }: Delivered<Value>): AccountSlice => ({
    ...state,
    data: successAPIResult({ ...state.data.value, ...toFields(value) }),
  });

const persistent = { loading: persistentLoading('data'), error: persistentError('data') };
const mergeAccount = { ...persistent, success: merge((account?: CommerceCustomerAccount) => account) };

const failSavedPayments = (state: AccountSlice, action: ResultAction): AccountSlice => ({
  ...state,
  data: { ...state.data, loading: false },
  savedPayments: { loading: false, error: getErrorMessage(action) },
});

const failOrders = (state: AccountSlice, { error }: ResultAction): AccountSlice => ({
  ...state,
  orders: { ...state.orders, loading: false, error },
});

/** Puts the whole order in the place of the list's short one. A failed fetch may deliver none. */
const addOrderDetail = (state: AccountSlice, { value: order }: Delivered<CommerceOrder>): AccountSlice => ({
  ...state,
  orders: order
    ? successAPIResult({ ...state.orders.value, [order.orderId]: order })
    : { ...state.orders, loading: false },
});

const forgetCustomer = (state: AccountSlice): AccountSlice => ({
  ...resetMultiAsyncReducer('data', 'orders')(state),
  order: {},
});

export const account = mapReducersArray<AccountSlice>(
  [
    // The requests that a sign-in makes have filled the record by the time it is done.
    asyncReducer(accountActions.login, 'data'),
    asyncReducer(accountActions.logout, 'data', { success: forgetCustomer }),
    asyncReducer(accountActions.fetchAccount, 'data', mergeAccount),
    asyncReducer(accountActions.editAccount, 'data', mergeAccount),
    asyncReducer(accountActions.fetchSavedAddresses, 'data', {
      ...persistent,
      success: merge((addresses?: CommerceCustomerAccount['addresses']) => ({ addresses })),
    }),
    asyncReducer(accountActions.fetchSavedPayments, 'data', {
      ...persistent,
      success: merge((paymentInstruments?: CommerceCustomerAccount['paymentInstruments']) => ({
        paymentInstruments,
      })),
      error: failSavedPayments,
    }),
    asyncReducer(accountActions.addSavedPayment, 'data', {
      ...persistent,
      success: merge(() => undefined),
      error: failSavedPayments,
    }),
    asyncReducer(accountActions.fetchOrders, 'orders', {
      loading: persistentLoading('orders'),
      error: failOrders,
    }),
    asyncReducer(accountActions.fetchOrderDetail, 'orders', {
      loading: persistentLoading('orders'),
      success: addOrderDetail,
      error: persistentError('orders'),
    }),
    mappedAsyncReducer(accountActions.fetchOrder, 'order'),
    asyncReducer(accountActions.fetchPreferredStore, 'preferredStore'),
    [accountActions.removePreferredStore, resetAsyncReducer('preferredStore')],
    asyncReducer(accountActions.fetchSiteData, 'siteData'),
  ],
  { data: emptyAPIResult(), orders: emptyAPIResult(), order: {}, preferredStore: emptyAPIResult() },
);
