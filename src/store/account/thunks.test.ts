/*
 * Runs the account thunks with a real store against a sandbox shop and looks at everything they
 * leave behind: the store, the credentials and entries on the device, what the feed knows of its
 * reader, and the log. Several tests delay or drop answers to pin down the order of steps and what
 * happens when a sign-out or a lost connection comes in between. What is written to `console.log`
 * is gathered in `log`, which each test starts empty.
 */
import { inspect } from 'node:util';
import { checkLoggedIn, getLoggedInName } from '@src/common/device-entries';
import { getEmailPassword } from '@src/data/shop/credentials';
import { cartSelectors } from '@src/store/cart/selectors';
import { startStore } from '@src/store/in-tests';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { accountSelectors, getCustomerId, getOrders, itemLatestOrder } from './selectors';

const { sandbox, dispatch, select } = startStore();

const ada = { email: 'ada@solvane.example', password: 'Solvane!23' };

const thunks = () => import('./thunks');
/**
 * Looked up at each call, because `tellFeed` assigns a new object whenever the shopper changes.
 */
const reader = async () => (await import('@src/data/tessel-service')).TesselService.localDynamicData;
const signIn = async () => (await thunks()).login(dispatch, ada.email, ada.password);

/** What is logged, as deep as a crash reporter would look. */
let log = '';
beforeEach(() => {
  log = '';
  jest.spyOn(console, 'log').mockImplementation((...entries) => {
    // `showHidden` brings out properties that aren't enumerable, such as an error's message, and
    // the depth of 12 goes well past the default of 2. A password buried in a logged error would
    // show up here.
    log += inspect(entries, { depth: 12, showHidden: true });
  });
});

test('a sign-in brings the customer, their bag and everything that is theirs', async () => {
  const { addToCart } = await import('@src/store/cart/thunks');
  // Put into the guest's bag before the sign-in. The count of 1 further down shows that the merge
  // has carried it over to the customer.
  await addToCart(dispatch, 'LG402_INK_S');
  await signIn();
  expect(select(accountSelectors.value)).toMatchObject({ email: ada.email, firstName: 'Ada' });
  expect(select(accountSelectors.addresses)).toHaveLength(2);
  expect(select(accountSelectors.savedPayments)).toHaveLength(1);
  expect(select(cartSelectors.itemCount)).toBe(1);
  expect(await getEmailPassword()).toEqual(ada);
  expect([await checkLoggedIn(), await getLoggedInName()]).toEqual([true, 'Ada']);
  expect(await reader()).toMatchObject({ 'Login Status': 'Logged In', firstName: 'Ada' });

  // The latest order comes with its products, an older one without.
  await waitForOrderDetails();
  // The store keeps orders by number in a record; `getOrders` sorts them by date, newest first.
  expect(select(getOrders).map(({ orderId }) => orderId)).toEqual(['SV00001234', 'SV00001187']);
  expect(select(itemLatestOrder)).toMatchObject({ id: 'LG402_INK_S' });
  // Details are fetched for the latest order and for those up to 21 days old. This one is neither,
  // so it keeps the short form from the list.
  expect(select(getOrders)[1]?.productItems[0]).not.toHaveProperty('product');

  await (await thunks()).logout(dispatch);
  expect([select(accountSelectors.isLoggedIn), select(cartSelectors.itemCount)]).toEqual([false, 0]);
  expect([await getEmailPassword(), await checkLoggedIn()]).toEqual([undefined, false]);
  expect(await reader()).toMatchObject({ 'Login Status': 'Guest', firstName: '' });
});

test('all that is a customer’s is asked for at once, and told in its order', async () => {
  const { login } = await thunks();
  const told: string[] = [];
  const record = (action: Parameters<typeof dispatch>[0]) => {
    // Order details are fetched without anyone waiting for them, so their actions could turn up
    // anywhere in the list and are left out.
    if (!action.type.includes('_DETAIL_')) told.push(action.type);
    return dispatch(action);
  };
  // The payments are the first part that `login` waits for. Holding them back for a second shows
  // that the other parts are asked for meanwhile, though the store hears nothing of them yet.
  await sandbox.fault({ match: 'GET .*/payment_instruments$', delay: 1000 });
  const signingIn = login(record, ada.email, ada.password);
  // What follows the customer's id in the path: '…/customers/demoAda/orders' gives '/orders', and
  // the customer's own record gives the empty string.
  const parts = ['', '/payment_instruments', '/orders', '/baskets', '/addresses'];
  const areAsked = async () => {
    const paths = (await sandbox.requests()).map(({ path }) => path.split('/customers/demoAda')[1]);
    return parts.every((part) => paths.includes(part));
  };
  // Has to end before the delayed answer arrives, or more than two actions would have been told by
  // the next check.
  while (!(await areAsked()));
  expect(told).toEqual(['ACCOUNT_LOGIN_START', 'ACCOUNT_FETCH_PAYMENTS_START']);
  await signingIn;
  // The sign-in is done once payments and account are in. Orders, bag and addresses follow one
  // after the other, in the order `login` awaits them, whichever answer came first.
  expect(told).toEqual([
    'ACCOUNT_LOGIN_START',
    'ACCOUNT_FETCH_PAYMENTS_START',
    'ACCOUNT_FETCH_PAYMENTS_DONE',
    'ACCOUNT_FETCH_ACCOUNT_START',
    'ACCOUNT_FETCH_ACCOUNT_DONE',
    'ACCOUNT_LOGIN_DONE',
    'ACCOUNT_FETCH_ORDERS_START',
    'ACCOUNT_FETCH_ORDERS_DONE',
    'CART_GET_START',
    'CART_GET_DONE',
    'ACCOUNT_FETCH_ADDRESSES_START',
    'ACCOUNT_FETCH_ADDRESSES_DONE',
  ]);
});

async function waitForOrderDetails() {
  const { setTimeout: sleep } = await import('node:timers/promises');
  // Until the details are in, `itemLatestOrder` gives an empty product without an id. The loop has
  // no limit of its own, so a detail that never comes shows up as a test that runs out of time.
  while (select(itemLatestOrder).id === undefined) await sleep(10);
}

test('what arrives after a sign-out is not for the next shopper', async () => {
  await signIn();
  const { fetchAccount, fetchOrdersWithDetails, logout } = await thunks();
  const { fetchWishlistData } = await import('@src/store/wishlist/thunks');
  const late = { status: 200, delay: 1000 };
  // The answers are made to be noticed: an e-mail address would make the guest count as signed in,
  // and order A1 would appear in the list.
  await sandbox.fault({ ...late, match: 'GET .*/customers/demoAda$', body: ada });
  await sandbox.fault({ ...late, match: 'GET .*/orders$', body: { data: [{ order_no: 'A1' }] } });
  await sandbox.fault({ ...late, match: 'GET .*/product_lists', body: { data: [{ type: 'wish_list' }] } });
  // Started but not awaited, so that the sign-out overtakes all three. Awaiting them here would
  // test nothing.
  const answers = Promise.all([
    fetchAccount(dispatch),
    fetchOrdersWithDetails(dispatch),
    fetchWishlistData(dispatch),
  ]);
  await logout(dispatch);
  await answers;
  expect([select(accountSelectors.isLoggedIn), select(getOrders), await checkLoggedIn()]).toEqual([
    false,
    [],
    false,
  ]);
  expect(select(wishlistSelectors.wishlist)).toBeUndefined();
});

test('a refused sign-in says why and leaves a guest', async () => {
  const { login } = await thunks();
  // `login` rejects with the shop's words as a plain string, not an Error, hence `toBe`.
  await expect(login(dispatch, ada.email, 'wrong')).rejects.toBe('Unknown customer, or a wrong password.');
  expect([select(accountSelectors.isLoggedIn), await getEmailPassword()]).toEqual([false, undefined]);
});

test.each([{ twice: true }, { drop: 'answer' }, { drop: 'answer', outage: true }] as const)(
  "a new customer is signed in, also when the request is %j, but not to another's account",
  async (fault) => {
    const { createAccount } = await thunks();
    const kim = { email: 'kim@mail.example', password: 'Secret!1', firstName: 'Kim', lastName: 'Lee' };
    // Her password doesn't make it a new account.
    await expect(createAccount(dispatch, { ...kim, ...ada })).rejects.toMatch(/already in use/);
    // `createAccount` tries to sign in only after the shop has made the account. Otherwise Ada's
    // valid password would have let Kim's form into her account.
    expect(select(accountSelectors.isLoggedIn)).toBe(false);
    await sandbox.fault({ match: 'POST .*/customers$', ...fault });
    // False stands for both ways to fail here: the account wasn't confirmed, or it was made and
    // the sign-in failed. The second press must cope with an account that already exists.
    const isMade = await createAccount(dispatch, kim).catch(() => false);
    await sandbox.clearFaults();
    // Whoever was told nothing presses again.
    if (!isMade) await createAccount(dispatch, kim);
    expect(select(accountSelectors.value)).toMatchObject({ email: kim.email });
  },
);

test('whether a password is the new one is found out without another session', async () => {
  await signIn();
  const { commerceDataSource } = await import('@src/data/shop/instances');
  // The timer is taken out now, as it stands before the change, to be compared by identity at the
  // end.
  const { sessionManager, refreshTokenTimer } = commerceDataSource;
  const session = await sessionManager.get();
  const { updatePassword } = await thunks();
  await expect(updatePassword(dispatch, 'wrong', 'Other!5')).rejects.toBe('The password is not right.');
  // The stored password changes only after the shop has agreed, so a refusal leaves the old one.
  expect(await getEmailPassword()).toEqual(ada);
  // The shop's answer is lost, so the thunk can be sure of the new password only by finding out.
  // The next checks show that this leaves the session and its timer as they were.
  await sandbox.fault({ match: 'POST .*/password$', drop: 'answer' });
  expect(await updatePassword(dispatch, ada.password, 'Changed!4')).toBe(true);
  expect(await sessionManager.get()).toEqual(session);
  expect(commerceDataSource.refreshTokenTimer).toBe(refreshTokenTimer);
});

test('a deleted account is gone, even when the shop fails to end the session', async () => {
  await signIn();
  const { deleteAccount } = await thunks();
  const customerId = select(getCustomerId) ?? '';
  await expect(deleteAccount(dispatch, customerId, 'Typed!9')).rejects.toBe('The password is not right.');
  await sandbox.fault({ match: 'PATCH /.*/customers/', status: 500 });
  // There may be no words from the shop this time, so `deleteAccount` falls back to the error
  // itself and never rejects with undefined.
  await expect(deleteAccount(dispatch, customerId, 'Typed!9')).rejects.toBeDefined();
  expect(select(accountSelectors.isLoggedIn)).toBe(true);
  expect(log).toContain('500');

  // By now the account is deleted and only the ending of the session fails. That is logged, and
  // the customer is forgotten on the device all the same.
  await sandbox.fault({ match: 'DELETE .*/customers/auth', status: 500 });
  await deleteAccount(dispatch, customerId, ada.password);
  expect([select(accountSelectors.isLoggedIn), await getEmailPassword()]).toEqual([false, undefined]);
  // Covers the whole test, with both refusals and the failed sign-out. The earlier look for '500'
  // makes sure that failures do reach `log`, so this can't pass on an empty one.
  expect(log).not.toMatch(/Typed!9|Solvane!23|Bearer/);
});
