/*
 * Checks what stays and what goes when the customer changes: text in forms, the wishlist, saved
 * credentials, tokens and stored entries. A change is made through the store's thunks, or behind
 * the store's back on the shop's data source and the saved credentials, as another window would.
 * In the second case followShopper has to run afterwards, because no thunk has told the store.
 * Text that a guest typed has to survive the sign-in, while a customer's traces must not outlive
 * their session.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { accountSelectors } from '@src/store/account/selectors';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { startApp } from './in-tests';

const { sandbox, store, open, select } = startApp();

const accounts = () => import('@src/store/account/thunks');
const credentials = () => import('@src/data/shop/credentials');
const shop = async () => (await import('@src/data/shop/instances')).commerceDataSource;

const ada = ['ada@solvane.example', 'Solvane!23'] as const;

/**
 * Only the email can be chosen; the password is the same for both customers.
 */
const signIn = (email: string = ada[0]) =>
  act(async () => (await accounts()).login(store().dispatch, email, ada[1]));

const signOut = () => act(async () => (await accounts()).logout(store().dispatch));

/** What another window does to the session that it shares with this one, which it tells of it. */
async function elsewhere(change: () => Promise<unknown>) {
  await change();
  const { followShopper } = await import('./launch');
  await act(() => followShopper(store(), true));
}

const signInElsewhere = () => elsewhere(async () => (await shop()).login(...ada));

const signInWithLookElsewhere = () =>
  act(async () => {
    // The store hears of the cards first, which don't tell whose they are.
    await sandbox.fault({ match: 'GET .*/customers/[^/]+$', delay: 1000 });
    // Not awaited, so that followShopper runs in the middle of the sign-in, while the customer's
    // own data is held back for 1000 ms.
    const signingIn = (await accounts()).login(store().dispatch, ...ada);
    while (!select(accountSelectors.value)) await sleep(10);
    await (await import('./launch')).followShopper(store());
    await signingIn;
    // The look at another app must not have cost the sign-in what it was still loading.
    expect(select(accountSelectors.addresses)).not.toEqual([]);
  });

const signOutElsewhere = () =>
  elsewhere(async () => {
    // Both have to go: with the email and password still saved, the customer could be signed in
    // again without the token.
    await (await shop()).sessionManager.options.destroyToken();
    await (await credentials()).removeEmailPassword();
  });

/** The session has ended, and the password has been changed since. */
async function loseAccount() {
  // The wrong password is saved before the session is ended, so the right one is no longer there
  // to renew it. The read of the bag is then the request that meets the ended session.
  await (await credentials()).setEmailPassword(ada[0], 'former');
  await (await shop()).authRequest('delete', '/customers/auth');
  await act(async () => (await shop()).fetchCart());
}

// The fourth column is what the field holds after the sign-out. It is empty but for the form to
// join, where "Kim" stays.
test.each([
  ['a gift card’s recipient', '/buyGiftCard', 'Recipient’s Name', '', signIn],
  ['a form of a published page', '/demo/zones/sign-up', 'Name', '', signIn],
  ['themselves, while another window signs them in,', '/demo/zones/sign-up', 'Name', '', signInElsewhere],
  ['who wants an account', '/account/join', 'First Name', 'Kim', signIn],
  ['themselves, with a look at another app,', '/demo/zones/sign-up', 'Name', '', signInWithLookElsewhere],
])(
  'what a guest tells of %s stays at a sign-in, and after the sign-out there is: %s %s "%s"',
  async (_, path, label, left, comeIn) => {
    await open(path);
    const field = () => screen.findByLabelText(label);
    await userEvent.type(await field(), 'Kim');
    await comeIn();
    // Makes sure that the sign-in has reached the store before the field is looked at.
    expect(select(accountSelectors.firstName)).toBe('Ada');
    expect(await field()).toHaveDisplayValue('Kim');
    await signOut();
    expect(await field()).toHaveDisplayValue(left);
  },
);

// The last column is the email expected afterwards, both in the store and in the saved
// credentials. It is undefined when nobody follows.
test.each([
  ['signs out', signOut, undefined],
  ['signs out in another window', signOutElsewhere, undefined],
  ['can’t be signed in again', loseAccount, undefined],
  ['gives way to another customer', () => signIn('new@solvane.example'), 'new@solvane.example'],
])('a customer who %s leaves nothing behind', async (_, leave, next) => {
  jest.spyOn(console, 'log').mockReturnValue();
  await signIn();
  await open('/demo/zones/sign-up');
  const field = () => screen.findByLabelText('Name');
  // Typed after the sign-in, so this text is the customer's and has to go, unlike what a guest
  // types.
  await userEvent.type(await field(), 'Ada');
  const { fetchWishlistData } = await import('@src/store/wishlist/thunks');
  await act(() => fetchWishlistData(store().dispatch));
  // Without something in the wishlist here, finding it empty later would prove nothing.
  expect(select(wishlistSelectors.items)).not.toEqual([]);
  const device = await credentials();
  await device.setFacebookCredToken('of Ada');
  await device.setInstagramAccessToken('of Ada');

  await leave();
  // The form may be cleared only after the change itself has finished, hence the wait.
  await waitFor(async () => expect(await field()).toHaveDisplayValue(''));
  await waitFor(() => expect(select(accountSelectors.value)?.email).toBe(next));
  expect(select(wishlistSelectors.items)).toEqual([]);
  expect((await device.getEmailPassword())?.email).toBe(next);
  expect([await device.getFacebookAccessToken(), await device.getInstagramAccessToken()]).toEqual(['', '']);
  // The last case leaves another customer signed in, who must not be carried into the next test.
  await signOut();
});

test('the device keeps what is the shopper’s, not what a service has told of the customer', async () => {
  const kept = {
    pstore: 'store-1',
    RECENTLY_VIEWED_ITEMS: '[{"id":"TK201"}]',
    joinNow: '{"firstName":"Kim"}',
  };
  const known = {
    'https://who.example/': '{"data":"Ada"}',
    'https://who.example//expiresAt': '9999999999999',
  };
  await AsyncStorage.multiSet(Object.entries({ ...kept, ...known }));
  await signIn();
  // Written again so that the entries are there at the sign-out, whatever the sign-in has done
  // with them.
  await AsyncStorage.multiSet(Object.entries(known));
  await signOut();
  await waitFor(async () => expect(await AsyncStorage.getAllKeys()).not.toContain('https://who.example/'));
  // Reads back the kept keys alone and compares their values too, so an entry that was emptied or
  // rewritten fails like a removed one.
  expect(Object.fromEntries(await AsyncStorage.multiGet(Object.keys(kept)))).toEqual(kept);
});
