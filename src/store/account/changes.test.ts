/*
 * Tries each change a customer can make to their account or wishlist under each kind of
 * disturbance, ten changes by five faults. A case signs in, checks the starting record, spoils the
 * request and compares two things: what the shopper is told and what the screens show. They have
 * to agree, so a change told as failed leaves the screens as they were. Failed changes are then
 * repeated without the fault, and every case must end in the same state.
 */
import { getEmailPassword } from '@src/data/shop/credentials';
import { startStore } from '@src/store/in-tests';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { accountSelectors } from './selectors';

const { sandbox, dispatch, select } = startStore();

const ada = { email: 'ada@solvane.example', password: 'Solvane!23' };
/**
 * The id holds a slash, a space and a hash, which would break a URL if they were put into its path
 * unescaped.
 */
const beach = {
  id: 'Beach/House #2',
  firstName: 'Ada',
  lastName: 'Marlow',
  address1: '1 Sea Road',
  city: 'Noosa',
  postalCode: '4567',
};
const card = { holder: 'Ada', number: '5555555555554444', expirationMonth: 1, expirationYear: 2040 };

const thunks = async () => ({
  ...(await import('./thunks')),
  ...(await import('@src/store/wishlist/thunks')),
});
type Thunks = Awaited<ReturnType<typeof thunks>>;

/** What the customer sees on the screens of their account, and by what they stay signed in. */
const readScreens = async () => ({
  name: select(accountSelectors.firstName),
  addresses: select(accountSelectors.addresses).map(({ id }) => id),
  cards: select(accountSelectors.savedPayments).map(({ paymentCard }) => paymentCard?.numberLastDigits),
  wishes: select(wishlistSelectors.items).map(({ productId }) => productId),
  password: (await getEmailPassword())?.password,
});
type Screens = Awaited<ReturnType<typeof readScreens>>;

/**
 * What a sign-in and a reading of the wishlist leave behind. The order within the lists counts,
 * since `toEqual` compares them place by place.
 */
const before: Screens = {
  name: 'Ada',
  addresses: ['Home', 'Work'],
  cards: ['1111'],
  wishes: ['LG402_SGE', 'TK205_CLY_M', 'AC804_PLM_One_Sz'],
  password: ada.password,
};
const nothing: Screens = { name: undefined, addresses: [], cards: [], wishes: [], password: undefined };

const customerId = 'demoAda';
/**
 * Each entry has a title, the change, and only those parts of the screens that differ afterwards.
 * The changes are functions because they must run after the sign-in, and a second time when the
 * first has failed.
 */
const changes: Array<[string, (account: Thunks) => Promise<unknown>, Partial<Screens>]> = [
  [
    'a new password',
    ({ updatePassword }) => updatePassword(dispatch, ada.password, 'Changed!4'),
    { password: 'Changed!4' },
  ],
  ['a deleted account', ({ deleteAccount }) => deleteAccount(dispatch, customerId, ada.password), nothing],
  [
    'another name',
    ({ editAccount }) => editAccount(dispatch, customerId, { firstName: 'Adele' }),
    { name: 'Adele' },
  ],
  [
    'a new address',
    ({ saveCustomerAddress }) => saveCustomerAddress(dispatch, beach),
    { addresses: ['Home', 'Work', beach.id] },
  ],
  [
    'an address of another name',
    ({ updateAccountAddress }) => updateAccountAddress(dispatch, { ...beach, oldId: 'Work' }, customerId),
    { addresses: ['Home', beach.id] },
  ],
  [
    'a deleted address',
    ({ deleteSavedAddress }) => deleteSavedAddress(dispatch, 'Work'),
    { addresses: ['Home'] },
  ],
  [
    'a new card',
    ({ addSavedPayment }) =>
      addSavedPayment(dispatch, {
        paymentMethodId: 'CREDIT_CARD',
        paymentCard: { ...card, securityCode: 'secret-code' },
      }),
    { cards: ['1111', '4444'] },
  ],
  ['a deleted card', ({ deleteSavedPayment }) => deleteSavedPayment(dispatch, 'demoAdaVisa'), { cards: [] }],
  [
    'a product on the wishlist',
    ({ addToWishlist }) => addToWishlist(dispatch, 'SB101_SGE_S', 'demoAdaWishlist'),
    { wishes: [...before.wishes, 'SB101_SGE_S'] },
  ],
  [
    'a product off the wishlist',
    ({ removeFromWishlist }) =>
      removeFromWishlist(dispatch, select(wishlistSelectors.items)[0]?.id, 'demoAdaWishlist'),
    { wishes: before.wishes.slice(1) },
  ],
];

/** Whether the shopper is told that it has worked. Some thunks reject, the others tell by their answer. */
const isToldDone = (change: Promise<unknown>) =>
  change.then(
    (answer) => answer !== false,
    () => false,
  );

/**
 * The last value says whether the shopper should be told that it worked. A lost answer alone still
 * counts as done, because the app can find out what became of the change. With the line gone as
 * well it can't, so the change is told as failed even if the shop has made it.
 */
const faults = [
  ['sent twice', { twice: true }, true],
  ['without an answer', { drop: 'answer' }, true],
  ['refused', { status: 400 }, false],
  ['without a line from then on', { drop: 'answer', outage: true }, false],
  ["stopped by a firewall's page", { status: 403, body: '<html>No</html>' }, false],
] as const;

describe.each(changes)('%s', (_, change, after) => {
  test.each(faults)('%s', async (_, fault, isDone) => {
    jest.spyOn(console, 'log').mockReturnValue();
    const account = await thunks();
    await account.login(dispatch, ada.email, ada.password);
    // `login` reads the account, cards and addresses but not the wishlist, which therefore needs
    // its own request.
    await account.fetchWishlistData(dispatch);
    expect(await readScreens()).toEqual(before);
    // Set only now, so that the sign-in goes undisturbed. The pattern names no GET, so it doesn't
    // pick out the readings that follow a change.
    await sandbox.fault({ match: '(POST|PATCH|DELETE) /.*/customers/demoAda', ...fault });
    expect(await isToldDone(change(account))).toBe(isDone);
    expect(await readScreens()).toEqual(isDone ? { ...before, ...after } : before);

    // What has failed can be repeated.
    await sandbox.clearFaults();
    // The shop may already have made the change when only its answer was lost. Repeating it must
    // then succeed too: deleting 'Work' again, say, or giving the old password once more.
    if (!isDone) expect(await isToldDone(change(account))).toBe(true);
    // Repeating must not double anything: a new address makes three in the list, not four.
    expect(await readScreens()).toEqual({ ...before, ...after });
    // The code is handed to `addSavedPayment` with the card, and the thunk has to take it off
    // before anything is sent.
    expect(JSON.stringify(await sandbox.requests())).not.toContain('secret-code');
  });
});
