import { startApp } from '@src/start/in-tests';
import { cartSelectors } from '@src/store/cart/selectors';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { act, screen, waitFor, within } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

const { sandbox, navigator, store, open, press, select, readFailure } = startApp();

test('two ways lead a guest to a wishlist', async () => {
  await open('/wishlist');
  await press('Login');
  await screen.findByRole('heading', { name: 'Login' });
  await press('Close');
  await press('CREATE ACCOUNT');
  await screen.findByRole('heading', { name: 'Create Account' });
});

describe('a customer', () => {
  const listed = () => select(wishlistSelectors.items).map(({ productId }) => productId);

  async function signInWith(productId: string) {
    const { login } = await import('@src/store/account/thunks');
    const { addToWishlist } = await import('@src/store/wishlist/thunks');
    await act(() => login(store().dispatch, 'new@solvane.example', 'Solvane!23'));
    await act(() => addToWishlist(store().dispatch, productId));
  }

  /** Opens the tab with one product on the list. */
  async function openWith(productId: string) {
    await signInWith(productId);
    await open('/wishlist');
    await screen.findByText('Sports Bras');
  }

  async function wishElsewhere(productId: string) {
    const { commerceDataSource } = await import('@src/data/shop/instances');
    const listId = select(wishlistSelectors.id) ?? '';
    await commerceDataSource.addItemToProductList(listId, { product_id: productId, type: 'product' });
  }

  test('sees at the first visit what was wished elsewhere since the start', async () => {
    await signInWith('TK207_ESP_M');
    await wishElsewhere('AC803_TEA');
    await open('/wishlist');
    await screen.findByText('Studio Insulated Bottle');
  });

  test('keeps on the list what the bag refuses or the list does not let go', async () => {
    await openWith('TK207_ESP_M');
    await sandbox.fault({ match: 'POST .*/items$', status: 400 });
    await press('MOVE TO BAG');
    await readFailure();
    expect(screen.queryByText('ITEM ADDED TO BAG')).toBeNull();
    const requests = await act(sandbox.requests);
    expect(requests.filter(({ method }) => method === 'DELETE')).toEqual([]);

    await sandbox.fault({ match: 'DELETE .*/items/', status: 500 });
    await press(/^Wishlist: /);
    await readFailure();
    expect(listed()).toEqual(['TK207_ESP_M']);
    await press(/^Wishlist: /);
    await screen.findByText('YOU HAVE NO ITEMS IN YOUR WISHLIST.');
  });

  test('is told that a new wish could not be read, and sees it and what was wished elsewhere on coming again', async () => {
    await openWith('TK207_ESP_M');
    await press(/^Wishlist: /);
    await screen.findByText('YOU HAVE NO ITEMS IN YOUR WISHLIST.');
    const { addToWishlist } = await import('@src/store/wishlist/thunks');
    await sandbox.fault({ match: 'GET .*/product_lists', status: 503 });
    const listId = select(wishlistSelectors.id) ?? '';
    await act(() => addToWishlist(store().dispatch, 'TK205_CLY_M', listId));
    await screen.findByText('try again');
    await open('/');
    await open('/wishlist');
    await screen.findByText('MOVE TO BAG');

    await wishElsewhere('AC803_TEA');
    await open('/');
    await open('/wishlist');
    // Meanwhile, the list can be used.
    expect(select(wishlistSelectors.loading)).toBe(false);
    await screen.findByText('Studio Insulated Bottle');
  });

  test.each([
    ['a size at once', 'AC803_TEA_1L', []],
    ['a colour in the size that is chosen', 'AC803_TEA', ['1L']],
  ])('moves %s into the bag', async (_, productId, choice) => {
    await openWith(productId);
    await press('MOVE TO BAG');
    for (const size of choice) await press(size);
    await screen.findByText('ITEM ADDED TO BAG');
    expect(jest.mocked(AccessibilityInfo.announceForAccessibility).mock.calls).toEqual([
      ['ITEM ADDED TO BAG'],
    ]);
    expect(select(cartSelectors.isInCart('AC803_TEA_1L'))).toBeDefined();
    await waitFor(() => expect(listed()).toEqual([]));
  });

  test.each([
    ['AC803_TEA_1L', 'Studio Insulated Bottle', ['$39.99', '1L', 'MOVE TO BAG']],
    ['AC803_TEA', 'Studio Insulated Bottle', ['$29.99 - $39.99', 'MOVE TO BAG']],
    ['SB109_RSE', 'Ridge Strappy Sports Bra', ['$29.99', '$39.99', 'MOVE TO BAG']],
    ['SB102_BLK_S', 'Halo Strappy Sports Bra', ['$44.99', 'Black', 'S', 'OUT OF STOCK']],
  ])('reads of %s, the %s: %j', async (productId, title, texts) => {
    await openWith(productId);
    const row = within(screen.getByLabelText(title));
    for (const text of texts) expect(row.getByText(text)).toBeOnTheScreen();
  });

  test('edits what is on the list on the page of the product', async () => {
    await openWith('TK205_CLY_M');
    await press('EDIT');
    const { pathname, state } = navigator().location;
    expect(pathname).toBe('/shop/product/TK205_CLY_M');
    const [item] = select(wishlistSelectors.rows);
    expect(state).toEqual({ successRedirectFromWishList: true, item });
  });

  test('is asked for whom a digital gift card is before it moves', async () => {
    await openWith('DIGGC_GLD_50');
    await press('MOVE TO BAG');
    await screen.findByText('Recipient’s Name');
    expect(listed()).toEqual(['DIGGC_GLD_50']);
  });

  test('tries again to read a list that did not arrive', async () => {
    const { login, logout } = await import('@src/store/account/thunks');
    await act(() => logout(store().dispatch));
    // Home may ask for it, too.
    await sandbox.fault({ match: 'GET .*/product_lists', status: 503, times: Number.MAX_SAFE_INTEGER });
    await act(() => login(store().dispatch, 'ada@solvane.example', 'Solvane!23'));
    await open('/wishlist');
    await screen.findByText('try again');
    await sandbox.clearFaults();
    await press('try again');
    await screen.findByText('Sports Bras');
    expect(screen.getByText('Halo Cropped Tank')).toBeOnTheScreen();
  });
});
