/*
 * Starts the app against a sandbox shop and uses it as a shopper would: a path is opened, and the
 * screen, the navigator's location or the store shows what came of it. The sandbox lists the
 * requests it received and can spoil an answer on demand. The tests in the last group begin with a
 * customer signed in and three pieces in the bag.
 */
import { APP_TOKEN } from '@framework/app-shell/tokens';
import { Injector } from '@framework/injector';
import { accountSelectors } from '@src/store/account/selectors';
import { accountActions } from '@src/store/requests/action-types';
import { act, screen, waitFor, within } from '@testing-library/react-native';
import { startApp } from './in-tests';

const { sandbox, navigator, store, open, press, select } = startApp();

test('each product page keeps its own route', async () => {
  await open('/shop/product/TK201_BLK');
  await open('/shop/product/TK202_BLK');
  // Each also stands on the shelves of the other.
  const heading = (name: string) => screen.findByRole('heading', { name });
  // The heading role tells a page's title from the same name on a shelf. `pop` must uncover the
  // first page with its own product, so the second may not take over the first one's route.
  expect(await heading('Tempo Racerback Tank')).toBeOnTheScreen();
  await act(() => navigator().pop());
  expect(await heading('Breeze Racerback Tank')).toBeOnTheScreen();
  expect(screen.queryByRole('heading', { name: 'Tempo Racerback Tank' })).toBeNull();
});

test('the commerce domains wait for whoever serves them, and ask for nothing', async () => {
  const { cellary } = Injector.require(APP_TOKEN);
  // The wait has to come first: an empty list of requests proves nothing while the integrations
  // could still be on their way.
  await waitFor(() => expect(cellary?.state).toMatchObject({ integrations: { isReady: true } }));
  expect((await sandbox.requests()).filter(({ path }) => path.endsWith('/integrations'))).toEqual([]);
});

test.each([
  ['/account/gift-card', 'Buy a Gift Card'],
  ['/account/store-locator/:storeId/AU202', 'Solvane Bondi'],
  ['/nowhere', 'Page Not Found'],
])('%s opens its screen', async (path, content) => {
  await open(path);
  expect(await screen.findByText(content)).toBeOnTheScreen();
});

test('a redirect opens its target', async () => {
  await open('/giftCard');
  expect(await screen.findByText('Digital Gift Card')).toBeOnTheScreen();
  expect(navigator().location.pathname).toBe('/buyGiftCard');
});

test('a tab is opened by its root path, and a path is pushed onto the tab that is named', async () => {
  // The capital letter, the closing slash and the query must not hinder the match with the tab's
  // root.
  await open('/Shop/?from=mail');
  expect(navigator().location.pathname).toBe('/shop');
  await act(() => navigator().pushTo('/account/help', 'Wishlist'));
  expect(navigator().location.pathname).toBe('/account/help');
  // Going back shows which tab took the help page: beneath it lies the root of the wishlist, not
  // the shop that was open before.
  await act(() => navigator().pop());
  expect(navigator().location.pathname).toBe('/wishlist');
  await act(() => navigator().pushTo('/shop', 'SHOP_TAB'));
  expect(navigator().location.pathname).toBe('/shop');
});

test('a tab reads what the start has missed', async () => {
  const bag = () => select(({ cart }) => cart.data);
  // Only the action is dispatched, not the `logout` thunk, which would fetch a new bag itself. So
  // the bag stays undefined until the cart tab is opened.
  await act(async () => store().dispatch({ type: accountActions.logout.done }));
  expect(bag().value).toBeUndefined();
  await open('/cart');
  await waitFor(() => expect(bag().value).toBeDefined());
});

test.each([
  ['/shop/category/clothing', '/categories/', 'Tanks'],
  ['/shop/pindex/clothing-tanks', '/product_search', 'Halo Fitted Tank'],
])("%s can be tried again when a page comes in place of the shop's answer", async (path, match, content) => {
  jest.spyOn(console, 'error').mockReturnValue();
  // Status 200 makes the page look like a success, so only its body can give it away. Nothing
  // clears the fault, yet the second try has to succeed.
  await sandbox.fault({ match, status: 200, body: '<html><body>Sign in to this network</body></html>' });
  await open(path);
  await press('try again');
  expect(await screen.findByText(content)).toBeOnTheScreen();
});

describe('a customer', () => {
  const ada = { email: 'ada@solvane.example', password: 'Solvane!23' };
  const bagTab = () => within(screen.getByLabelText(/^Bag, tab/));
  const isLoggedIn = () => select(accountSelectors.isLoggedIn);

  beforeEach(async () => {
    const { login } = await import('@src/store/account/thunks');
    const { addToCart } = await import('@src/store/cart/thunks');
    await act(() => login(store().dispatch, ada.email, ada.password));
    await act(() => addToCart(store().dispatch, 'TK201_BLK_S', 3));
    // Each test starts from a tab that already shows 3, so a later number can't be a late answer
    // to this step.
    await bagTab().findByText('3');
  });

  test('finds on the tab what has come into the bag past the store', async () => {
    const { commerceDataSource } = await import('@src/data/shop/instances');
    // The data source is called without a thunk, so the test dispatches nothing, and the tab must
    // still go from 3 to 3 + 2 = 5.
    await act(() => commerceDataSource.addToCart('TK201_BLK_S', 2));
    expect(bagTab().getByText('5')).toBeOnTheScreen();
  });

  test('signs out, and the tab no longer counts their bag, though the next one cannot be read', async () => {
    const { logout } = await import('@src/store/account/thunks');
    // The guest's bag can't be fetched, so the 0 must come from `logout.done`, which is dispatched
    // before `fetchCart` is tried.
    await sandbox.fault({ match: 'GET .*/baskets', status: 500 });
    await act(() => logout(store().dispatch));
    expect(isLoggedIn()).toBe(false);
    expect(bagTab().getByText('0')).toBeOnTheScreen();
  });

  test('whose password was changed elsewhere is told, and a guest, once the session ends', async () => {
    jest.spyOn(console, 'log').mockReturnValue();
    const { commerceDataSource } = await import('@src/data/shop/instances');
    const { fetchCart } = await import('@src/store/cart/thunks');
    // This goes past the `updatePassword` thunk, which would also store the new password on the
    // device. The 401 that follows then meets credentials the shop no longer accepts.
    await commerceDataSource.updatePassword(ada.password, 'Changed!4');
    await sandbox.fault({ match: 'GET .*/baskets', status: 401 });
    await act(() => fetchCart(store().dispatch));
    expect(isLoggedIn()).toBe(false);
    expect(screen.getByText('Login Failed')).toBeOnTheScreen();
  });
});
