/*
 * Runs the wishlist's thunks against the sandbox and checks what the store holds between a change
 * and the reading after it. Each test signs in and reads the list first, because a change to a
 * list that isn't known leaves the store as it was.
 */
import { startStore } from '@src/store/in-tests';
import { wishlistSelectors } from './selectors';

const { sandbox, dispatch, select } = startStore();

const listed = () => select(wishlistSelectors.items).map(({ productId }) => productId);

async function openWishlist() {
  const { commerceDataSource } = await import('@src/data/shop/instances');
  await commerceDataSource.login('ada@solvane.example', 'Solvane!23');
  const thunks = await import('./thunks');
  await thunks.fetchWishlistData(dispatch);
  return thunks;
}

test('the store has a change before the list has been read again, and of several readings the last one', async () => {
  const { putOnWishlist, takeOffWishlist, readWishlistAgain } = await openWishlist();
  const listId = select(wishlistSelectors.id);
  await putOnWishlist(dispatch, 'SB101_SGE_S', listId);
  const reading = readWishlistAgain(dispatch);
  // The reading is still under way here, so the fourth entry can only come from the answer to the
  // addition.
  expect(listed()).toEqual(['LG402_SGE', 'TK205_CLY_M', 'AC804_PLM_One_Sz', 'SB101_SGE_S']);
  await takeOffWishlist(dispatch, select(wishlistSelectors.items)[0]?.id, listId);
  const last = readWishlistAgain(dispatch);
  expect(listed()).toEqual(['TK205_CLY_M', 'AC804_PLM_One_Sz', 'SB101_SGE_S']);
  await reading;
  // The second reading has raised the count, so the answer to the first no longer has the current
  // number and is dropped with its end of loading.
  expect(select(wishlistSelectors.loading)).toBe(true);
  await last;
  expect(select(wishlistSelectors.loading)).toBe(false);
  expect(select(wishlistSelectors.items).every(({ product }) => product)).toBe(true);
});

test('a look at the list ends no wait for a change', async () => {
  const { takeOffWishlist, lookAtWishlist } = await openWishlist();
  const listId = select(wishlistSelectors.id);
  const look = lookAtWishlist(dispatch, listId);
  await takeOffWishlist(dispatch, select(wishlistSelectors.items)[0]?.id, listId);
  await look;
  // `takeOffWishlist` starts no reading of its own, and what the look brings goes out as
  // `changed`, which sets the value but doesn't end the loading.
  expect(select(wishlistSelectors.loading)).toBe(true);
});

test('after a change, only the new product is asked for, and goes out again where it came twice', async () => {
  const { addToWishlist } = await openWishlist();
  // Counts the requests made so far, so that those of signing in and of the first reading are left
  // out below.
  const { length } = await sandbox.requests();
  await sandbox.fault({ match: 'POST .*/product_lists/', twice: true });
  await addToWishlist(dispatch, 'SB101_SGE_S', select(wishlistSelectors.id));
  expect(listed()).toHaveLength(4);
  const requests = (await sandbox.requests()).slice(length);
  // A path without `/products/` has no second part and gives an empty list, which `flatMap` drops.
  const products = requests.flatMap(({ path }) => path.split('/products/')[1] ?? []);
  expect(products).toEqual(['(SB101_SGE_S)']);
  const isTakenOut = async () => (await sandbox.requests()).some(({ method }) => method === 'DELETE');
  // `addToWishlist` doesn't wait for the surplus item to be deleted, so this asks until the
  // request shows up; if it never does, the test runs into its time limit.
  while (!(await isTakenOut()));
});
