/*
 * Runs the store's reducers over sequences of actions, without a store or requests, and compares
 * what a slice holds at the end. The helpers start, done and fail build the actions of one request
 * from its types; after takes the initial state from the reducer and applies the actions to it in
 * order. Most cases are about what is left of a value while a request runs, when it fails or
 * brings nothing, and when the shopper signs out.
 */
import type { StoreAction } from '@framework/app-shell/store/store-manager';
import type { Reducer } from 'redux';
import { getOrders } from './account/selectors';
import { reducers } from './reducers';
import { accountActions, cartActions, categoryActions, wishlistActions } from './requests/action-types';
import type { AsyncActionTypes } from './requests/async-action';

const start = ({ start }: AsyncActionTypes): StoreAction => ({ type: start });
/**
 * Without a value this is a request that worked but brought nothing, which isSuccessAction tells
 * from one that brought null or false.
 */
const done = ({ done }: AsyncActionTypes, value?: unknown): StoreAction => ({ type: done, value });
const fail = ({ fail }: AsyncActionTypes, error?: unknown): StoreAction => ({ type: fail, error });

/** What a slice holds after some actions. */
const after = <State>(reducer: Reducer<State>, ...actions: StoreAction[]) =>
  actions.reduce<State>(reducer, reducer(undefined, { type: 'INIT' }));

test('an action that is none of its business leaves a slice as it is', () => {
  const cart = after(reducers.cart);
  // The very same object, not just an equal one: whoever compares by reference sees no change.
  expect(reducers.cart(cart, { type: 'OTHER' })).toBe(cart);
});

describe('bag', () => {
  // An answer counts without a start before it, so the cases can begin with a bag that is already
  // there.
  const known = done(cartActions.get, { id: 'b1' });

  // The first two rows differ only in the request: a change shows as loading, another read
  // doesn't. In the fourth the bag is read between the start and the end of a removal; the end
  // brings no value, so b1 from that read stays.
  test.each([
    ['stays while it is changed', [known, start(cartActions.add)], { loading: true, value: { id: 'b1' } }],
    [
      'can be used while it is read again',
      [known, start(cartActions.get)],
      { loading: false, value: { id: 'b1' } },
    ],
    [
      'is replaced by the changed one',
      [known, start(cartActions.add), done(cartActions.add, { id: 'b2' })],
      { loading: false, value: { id: 'b2' } },
    ],
    [
      'stays when a change brings none: it has been read by then',
      [start(cartActions.remove), known, done(cartActions.remove)],
      { loading: false, value: { id: 'b1' } },
    ],
    [
      'stays when a change fails',
      [known, start(cartActions.update), fail(cartActions.update, 'No connection')],
      { loading: false, error: 'No connection', value: { id: 'b1' } },
    ],
    ['goes when the shopper signs out', [known, done(accountActions.logout)], { loading: false }],
  ])('%s', (_, actions, data) => {
    // toEqual passes over keys that are undefined, so a bare loading: false also stands for a
    // result whose value and error are undefined.
    expect(after(reducers.cart, ...actions).data).toEqual(data);
  });
});

test('categories are kept by their id, each with its own state', () => {
  // Adds the id in the way withId does for a thunk. The answer for tops must leave bras loading.
  const action = (action: StoreAction, id: string) => ({ ...action, id });
  expect(
    after(
      reducers.category,
      action(start(categoryActions.get), 'tops'),
      action(start(categoryActions.get), 'bras'),
      action(done(categoryActions.get, { id: 'tops' }), 'tops'),
    ).data,
  ).toEqual({ tops: { loading: false, value: { id: 'tops' } }, bras: { loading: true } });
});

test('the wishlist outlives a failure, but not its owner', () => {
  const known = done(wishlistActions.get, { id: 'w1' });
  // The failure is an Error, but the slice keeps only its message.
  const failed = [known, start(wishlistActions.add), fail(wishlistActions.add, new Error('No connection'))];
  expect(after(reducers.wishlist, ...failed).data).toEqual({
    loading: false,
    error: 'No connection',
    value: { id: 'w1' },
  });
  // The sign-out brings an empty array of its own, which must not become the wishlist's value.
  expect(
    after(reducers.wishlist, known, start(accountActions.logout), done(accountActions.logout, [])).data,
  ).toEqual({
    loading: false,
  });
});

describe('account', () => {
  // The parts arrive in a mixed order: payment methods before the account they belong to,
  // addresses after the sign-in is done. None may wipe out another, and the end of the sign-in,
  // which has no value, must leave them all in place.
  const signIn = [
    start(accountActions.login),
    done(accountActions.fetchSavedPayments, [{ id: 'p1' }]),
    done(accountActions.fetchAccount, { email: 'ann@example.com', firstName: 'Ann' }),
    done(accountActions.login),
    done(accountActions.fetchSavedAddresses, [{ id: 'Home' }]),
  ];
  const signedIn = {
    email: 'ann@example.com',
    firstName: 'Ann',
    paymentInstruments: [{ id: 'p1' }],
    addresses: [{ id: 'Home' }],
  };
  // Gives the whole slice, since the orders are kept beside the account's data.
  const account = (...actions: StoreAction[]) => after(reducers.account, ...signIn, ...actions);

  // Each row goes on from the signed-in account. A failed read of the payment methods leaves no
  // error in the data, and the answer true to a forgotten password must not be taken for an
  // account.
  test.each([
    ['is put together while signing in', [], { loading: false, value: signedIn }],
    [
      'takes over what an edit has changed',
      [start(accountActions.editAccount), done(accountActions.editAccount, { firstName: 'Bea' })],
      { loading: false, value: { ...signedIn, firstName: 'Bea' } },
    ],
    [
      'stays when an edit brings nothing',
      [start(accountActions.editAccount), done(accountActions.editAccount)],
      { loading: false, value: signedIn },
    ],
    [
      'keeps its payment methods when they cannot be read',
      [start(accountActions.fetchSavedPayments), fail(accountActions.fetchSavedPayments, 'No')],
      { loading: false, value: signedIn },
    ],
    [
      'has nothing to do with a forgotten password',
      [start(accountActions.forgotPassword), done(accountActions.forgotPassword, true)],
      { loading: false, value: signedIn },
    ],
    [
      'is gone after signing out',
      [start(accountActions.logout), done(accountActions.logout, [])],
      { loading: false },
    ],
  ])('%s', (_, actions, data) => {
    expect(account(...actions).data).toEqual(data);
  });

  test('the list of orders takes in each whole order, and does without one that is missing', () => {
    const orders = { 2: { orderId: '2' }, 1: { orderId: '1' } };
    const list = [start(accountActions.fetchOrders), done(accountActions.fetchOrders, orders)];
    const detail = { orderId: '1', total: 5 };
    // The detail takes the place of order 1 under its number, while order 2 stays as it was.
    expect(
      account(...list, start(accountActions.fetchOrderDetail), done(accountActions.fetchOrderDetail, detail))
        .orders,
    ).toEqual({ loading: false, value: { ...orders, 1: detail } });
    // With no detail the list is unchanged, but loading has to end all the same.
    expect(
      account(...list, start(accountActions.fetchOrderDetail), done(accountActions.fetchOrderDetail)).orders,
    ).toEqual({ loading: false, value: orders });
  });

  test('the newest order stands first, also where the numbers are digits alone', () => {
    const made = (orderId: string, day: number) => ({ orderId, creationDate: new Date(2026, 0, day) });
    // An object lists keys that are whole numbers in ascending order, however they were added, so
    // 1187 comes before 1234 here. The newest can stand first only if getOrders sorts by the date.
    const orders = { 1187: made('1187', 1), 1234: made('1234', 2) };
    const state = account(start(accountActions.fetchOrders), done(accountActions.fetchOrders, orders));
    expect(getOrders({ account: state }).map(({ orderId }) => orderId)).toEqual(['1234', '1187']);
  });
});
