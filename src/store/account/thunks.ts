import { faultOf } from '@framework/adapters/commerce-cloud/failures';
import { isGuestWithToken, isSameCustomer } from '@framework/adapters/commerce-cloud/session-manager';
import { readToken } from '@framework/adapters/commerce-cloud/session-storage';
import { signedIn } from '@framework/commerce/customer-changes';
import type {
  AddressFormValues,
  CommerceCustomerAccount,
  CommerceCustomerAddress,
  SavedPaymentInput,
} from '@framework/commerce/records';
import * as geolocation from '@platform/geolocation-sdk';
import { tellOtherWindows } from '@platform/other-windows';
import { AsyncStorageKeys, setStorageValue } from '@src/common/device-entries';
import { logError } from '@src/common/log-error';
import { noop } from '@src/common/views';
import {
  getEmailPassword,
  removeCredentials,
  removeEmailPassword,
  setEmailPassword,
} from '@src/data/shop/credentials';
import type { AccountDetailsEdit, NewAccount } from '@src/data/shop/data-source';
import { SHOPPER_CHANGED } from '@src/data/shop/events';
import { commerceDataSource } from '@src/data/shop/instances';
import { TesselService } from '@src/data/tessel-service';
import { fetchCart } from '@src/store/cart/thunks';
import { accountActions } from '@src/store/requests/action-types';
import { type AsyncActionTypes, type Dispatch, withId } from '@src/store/requests/async-action';
import { endVisit, personal, readTogether, rememberVisit, startAhead } from '@src/store/requests/personal';
import { attempt, attempted, report, reported } from '@src/store/requests/report';
import { newestFirst } from './newest-first';

const DAY = 24 * 60 * 60 * 1000;

/** Orders up to this age are fetched with everything that belongs to them, since the shopper may ask for it. */
const RECENT = 21 * DAY;

/** Leaves of a failure what the shop says against the request; nothing when it hasn't answered. */
const inShopsWords = <Answer>(request: Promise<Answer>): Promise<Answer> =>
  request.catch((error) => {
    throw faultOf(error)?.message;
  });

/** Some operations deliver false or nothing when the shop has not done what it was asked to. */
async function accepted<Answer>(request: Promise<Answer>): Promise<Answer> {
  const answer = await request;
  if (!answer) throw new Error('The shop has not done it');
  return answer;
}

// Sign-in and sign-out

/** The feed chooses its posts for its reader, and greets them. The shop doesn't ask its customers for their gender. */
export function tellFeed(status: 'Logged In' | 'Guest', firstName = ''): void {
  TesselService.userAttributes = { 'Login Status': status, Gender: 'Not Set' };
  TesselService.localDynamicData = { firstName };
}

/** Asks for all that a new customer has. The store hears of each part when its function is called. */
const readCustomer = (dispatch: Dispatch) => ({
  payments: startAhead(dispatch, fetchSavedPayments),
  account: startAhead(dispatch, fetchAccount),
  orders: startAhead(dispatch, fetchOrdersWithDetails),
  bag: startAhead(dispatch, fetchCart),
  addresses: startAhead(dispatch, fetchSavedAddresses),
});

/** Leaves nothing of a customer on the screen. */
function forgetVisit(dispatch: Dispatch): void {
  endVisit();
  dispatch({ type: accountActions.logout.done });
}

/** Rejects with what the shop says against it. */
export async function login(dispatch: Dispatch, email: string, password: string): Promise<void> {
  const signIn = async () => {
    const before = await readToken();
    const session = await commerceDataSource.login(email, password, { shouldMergeCart: true });
    // Somebody else may have signed in in another window while this one still asked who is there.
    if (before && !isGuestWithToken(before) && !isSameCustomer(before, session)) {
      await removeCredentials().catch(logError);
      forgetVisit(dispatch);
    }
    signedIn.emit();
    tellOtherWindows(SHOPPER_CHANGED);
    geolocation.setUserId(email);
    await setEmailPassword(email, password);
    const parts = readCustomer(dispatch);
    await parts.payments();
    const account = await parts.account();
    tellFeed('Logged In', account?.firstName);
    return parts;
  };
  const signingIn = signIn();
  await inShopsWords(report(signingIn.then(noop), accountActions.login, dispatch));
  const { orders, bag, addresses } = await signingIn;
  try {
    await orders();
    await bag();
    await addresses();
  } catch {
    // The shopper is signed in all the same, and the store knows what is missing.
  }
}

/** Leaves nothing of a customer whose session has ended. */
export async function welcomeGuest(dispatch: Dispatch): Promise<void> {
  forgetVisit(dispatch);
  geolocation.setUserId('');
  tellFeed('Guest');
  await setStorageValue(AsyncStorageKeys.LoggedIn, false);
  // The store knows when it fails. The customer is signed out all the same.
  await fetchCart(dispatch).catch(noop);
}

/** Reads whom the session belongs to, and what they have ordered. */
export async function readShopper(dispatch: Dispatch): Promise<CommerceCustomerAccount | undefined> {
  const isGuest = isGuestWithToken(await commerceDataSource.sessionManager.get());
  const orders = startAhead(dispatch, fetchOrdersWithDetails);
  const account = isGuest ? undefined : await fetchAccount(dispatch);
  await orders();
  return account;
}

async function forgetCustomer(dispatch: Dispatch): Promise<void> {
  await removeEmailPassword();
  tellOtherWindows(SHOPPER_CHANGED);
  await welcomeGuest(dispatch);
}

const endSession = () => commerceDataSource.sessionManager.options.destroyToken();

export async function logout(dispatch: Dispatch): Promise<void> {
  await endSession();
  await forgetCustomer(dispatch);
}

/**
 * Makes an account and signs in to it. Tells whether the sign-in has worked, too; rejects with what the shop says
 * against the account.
 */
export function createAccount(dispatch: Dispatch, account: NewAccount): Promise<boolean> {
  const create = async () => {
    const { email, password } = account;
    await commerceDataSource.createAccount(account).catch((error) => {
      throw faultOf(error)?.message ?? error;
    });
    return login(dispatch, email, password).then(
      () => true,
      () => false,
    );
  };
  return report(create(), accountActions.createAccount, dispatch);
}

/** Rejects with what the shop says against it. */
export async function deleteAccount(dispatch: Dispatch, customerId: string, password: string): Promise<void> {
  try {
    await commerceDataSource.deleteAccount(customerId, password);
  } catch (error) {
    const fault = faultOf(error);
    const reason = fault?.arguments?.statusMessage ?? fault?.message ?? error;
    logError(reason);
    throw reason;
  }
  // The account is gone: whatever fails from here on must not look as if it were still there.
  await endSession().catch(logError);
  await forgetCustomer(dispatch).catch(logError);
}

/** Has a link sent by which the customer can choose a new password. Rejects with what the shop says against it. */
export const forgotPassword = (dispatch: Dispatch, email: string): Promise<boolean> =>
  inShopsWords(report(commerceDataSource.forgotPassword(email), accountActions.forgotPassword, dispatch));

/** Rejects with what the shop says against it. */
export async function updatePassword(dispatch: Dispatch, current: string, next: string): Promise<boolean> {
  const change = commerceDataSource.updatePassword(current, next);
  const isChanged = await inShopsWords(report(change, accountActions.updatePassword, dispatch));
  const stored = isChanged && (await getEmailPassword());
  if (stored) await setEmailPassword(stored.email, next);
  return isChanged;
}

// The customer

const readAccount = readTogether(() => commerceDataSource.fetchAccount());

export const fetchAccount = personal((dispatch): Promise<CommerceCustomerAccount | undefined> => {
  const isSameVisit = rememberVisit();
  const read = async () => {
    const account = await readAccount();
    if (!isSameVisit()) return undefined;
    await setStorageValue(AsyncStorageKeys.LoggedIn, true);
    await setStorageValue(AsyncStorageKeys.LoggedInName, account.firstName ?? '');
    return account;
  };
  return report(read(), accountActions.fetchAccount, dispatch).catch(() => undefined);
});

export const fetchAccountDetails = personal(
  attempted(accountActions.fetchAccount, (customerId: string) =>
    commerceDataSource.fetchAccountDetails(customerId),
  ),
);

export const editAccount = personal(
  attempted(accountActions.editAccount, (customerId: string, details: AccountDetailsEdit) =>
    accepted(commerceDataSource.editAccountDetails(customerId, details)),
  ),
);

export const fetchPreferredStore = attempted(accountActions.fetchPreferredStore, (storeId: string) =>
  commerceDataSource.getSelectedStore(storeId),
);

export const removePreferredStore = (dispatch: Dispatch): void => {
  dispatch({ type: accountActions.removePreferredStore });
};

export const fetchSiteData = attempted(accountActions.fetchSiteData, () =>
  commerceDataSource.getAllSiteData(),
);

// Saved addresses and cards

export const fetchSavedAddresses = personal(
  reported(accountActions.fetchSavedAddresses, () => commerceDataSource.fetchSavedAddresses()),
);

export const fetchSavedPayments = personal(
  attempted(accountActions.fetchSavedPayments, (paymentMethodId?: string) =>
    commerceDataSource.fetchSavedPayments(paymentMethodId),
  ),
);

/** A thunk that changes one of the lists and reads it anew. The change stands, whatever comes of the reading. */
const changeList =
  <Args extends unknown[]>(
    readList: (dispatch: Dispatch) => Promise<unknown>,
    types: AsyncActionTypes,
    request: (...args: Args) => Promise<unknown>,
  ) =>
  (dispatch: Dispatch, ...args: Args): Promise<boolean> => {
    const change = async () => {
      await accepted(request(...args).catch(logError));
      await readList(dispatch).catch(logError);
    };
    return attempt(change(), types, dispatch);
  };

export const saveCustomerAddress = changeList(
  fetchSavedAddresses,
  accountActions.saveAddress,
  (address: CommerceCustomerAddress) => commerceDataSource.addSavedAddress(address),
);

export const updateAccountAddress = changeList(
  fetchSavedAddresses,
  accountActions.updateAddress,
  (address: AddressFormValues, customerId: string) =>
    commerceDataSource.editSavedAddress(address, customerId),
);

export const deleteSavedAddress = changeList(
  fetchSavedAddresses,
  accountActions.deleteAddress,
  (addressId: string) => commerceDataSource.deleteSavedAddress(addressId),
);

export const addSavedPayment = changeList(
  fetchSavedPayments,
  accountActions.addSavedPayment,
  ({ paymentMethodId, paymentCard }: SavedPaymentInput) => {
    // The security code is for one payment only and must not be kept anywhere.
    const { securityCode: _, ...card } = paymentCard;
    return commerceDataSource.addSavedPayment({ paymentMethodId, paymentCard: card });
  },
);

export const deleteSavedPayment = changeList(
  fetchSavedPayments,
  accountActions.deleteSavedPayment,
  (paymentId: string) => commerceDataSource.deleteSavedPayment(paymentId),
);

// Orders

export const fetchOrders = personal(
  reported(accountActions.fetchOrders, () => commerceDataSource.fetchOrders()),
);

export const fetchOrder = personal(
  (dispatch, orderId: string): Promise<boolean> =>
    attempt(
      accepted(commerceDataSource.fetchOrder(orderId)),
      accountActions.fetchOrder,
      withId(dispatch, orderId),
    ),
);

/** Puts the whole order in its place in the list. */
export const fetchOrderDetail = reported(accountActions.fetchOrderDetail, (orderId: string) =>
  commerceDataSource.fetchOrder(orderId),
);

/** The latest order and the recent ones follow with their details, which nobody has to wait for. */
export const fetchOrdersWithDetails = personal((dispatch): Promise<boolean> => {
  const read = async () => {
    const orders = await commerceDataSource.fetchOrders();
    const now = Date.now();
    newestFirst(orders).forEach(({ orderId, creationDate }, position) => {
      const isRecent = now - Number(creationDate ?? 0) <= RECENT;
      if (position === 0 || isRecent) fetchOrderDetail(dispatch, orderId).catch(logError);
    });
    return orders;
  };
  return attempt(read(), accountActions.fetchOrders, dispatch);
});
