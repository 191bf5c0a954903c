import { startApp } from '@src/start/in-tests';
import { accountActions } from '@src/store/requests/action-types';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

const { sandbox, navigator, store, open, press } = startApp();

// The cards of its shelf would go on loading after each test.
beforeEach(() => sandbox.fault({ match: '/recs/', status: 200, body: { recs: [] }, times: 100 }));

/** Puts products into the bag while another screen is in view. */
async function fill(...products: Array<[id: string, quantity?: number]>) {
  const { addToCart } = await import('@src/store/cart/thunks');
  for (const [id, quantity] of products) await act(() => addToCart(store().dispatch, id, quantity));
}

/** What the shop was asked to change of the bag's lines while something was done. It may be read at any time. */
async function changesOf(run: () => Promise<unknown>) {
  const asked = () =>
    act(async () =>
      (await sandbox.requests()).filter(({ method, path }) => method !== 'GET' && path.includes('items')),
    );
  const { length } = await asked();
  await run();
  return (await asked()).slice(length).map(({ method, body }) => ({ method, body }));
}

test('what the totals tell adds up', async () => {
  const { applyPromo } = await import('@src/store/cart/thunks');
  await fill(['TK201_BLK_S', 2], ['LG402_SGE_S']);
  await act(() => applyPromo(store().dispatch, 'WELCOME15'));
  await open('/cart');
  await screen.findByText('Estimated Total');
  const amounts = screen.getAllByText(/^-?\$[\d.]+ USD$/).map((row) => {
    const [text] = row.children;
    return Number(String(text).replace(/[$USD ]/g, ''));
  });
  const [subtotal = 0, delivery = 0, discount = 0, total = 0] = amounts;
  expect(delivery).toBe(7.95);
  expect(subtotal + delivery + discount - 15).toBeCloseTo(total);
});

test('a line that sells out meanwhile keeps the bag from being ordered until it has gone', async () => {
  await fill(['TK201_BLK_S'], ['SB101_BLK_S'], ['TK205_CLY_M']);
  await open('/cart');
  const checkout = () => screen.getByRole('button', { name: 'PROCEED TO CHECKOUT' });
  await screen.findByText('Estimated Total');
  expect(checkout()).toBeEnabled();

  await open('/shop');
  await act(() => sandbox.set({ stock: { TK201_BLK_S: 0, SB101_BLK_S: 0 } }));
  await open('/cart');
  await screen.findByText('Remove 2 unavailable items to continue.');
  expect(screen.getAllByText('Out of Stock')).toHaveLength(2);
  expect(checkout()).toBeDisabled();

  const changes = await changesOf(async () => {
    await press('Remove All');
    await waitFor(() => expect(checkout()).toBeEnabled());
  });
  expect(changes.map(({ method }) => method)).toEqual(['DELETE', 'DELETE']);
  expect(screen.getByText('Halo Cropped Tank')).toBeOnTheScreen();
});

test('a bag that cannot be read is never called empty', async () => {
  await fill(['TK205_CLY_M']);
  await act(async () => store().dispatch({ type: accountActions.logout.done }));
  await act(() => sandbox.fault({ match: 'GET .*/baskets$', status: 500 }));
  await open('/cart');
  const retry = await screen.findByRole('button', { name: 'try again' });
  expect(screen.queryByText('Your Bag is Empty')).toBeNull();
  await userEvent.press(retry);
  expect(await screen.findByText('Halo Cropped Tank')).toBeOnTheScreen();
});

test('two quick presses ask for one piece more, as long as there is one', async () => {
  await fill(['TP303_SKY_M', 2]);
  await open('/cart');
  const increase = await screen.findByRole('button', { name: 'Increase' });
  await act(() => sandbox.fault({ match: 'PATCH', delay: 300 }));
  const changes = await changesOf(async () => {
    await userEvent.press(increase);
    await userEvent.press(increase);
    await screen.findByText('YOUR BAG (3)');
  });
  expect(changes).toEqual([{ method: 'PATCH', body: { quantity: 3 } }]);
  expect(increase).toBeDisabled();
});

test('an order has four gift cards at most', async () => {
  await fill(['PHYGC_GLD_50', 4]);
  await open('/cart');
  const changes = await changesOf(async () => {
    await press('Increase');
    await screen.findByText(/maximum amount of gift cards/);
  });
  expect(changes).toEqual([]);
  await press('Decrease');
  expect(await screen.findByText('$150.00 USD')).toBeOnTheScreen();
});

test('a line leaves the bag only once its product is on the wishlist', async () => {
  const { login } = await import('@src/store/account/thunks');
  await act(() => login(store().dispatch, 'new@solvane.example', 'Solvane!23'));
  await fill(['TK205_CLY_M']);
  await open('/cart');
  await act(() => sandbox.fault({ match: 'POST .*/product_lists/.*/items$', status: 500 }));
  await press('Move to Wishlist');
  await screen.findByText('Something went wrong');
  expect(screen.getByRole('link', { name: 'Halo Cropped Tank' })).toBeOnTheScreen();
  await press('Move to Wishlist');
  await press('View Wishlist');
  expect(navigator().location.pathname).toBe('/wishlist');
  await open('/cart');
  expect(await screen.findByText('Your Bag is Empty')).toBeOnTheScreen();
});

test('a bag that was opened for a look leads back instead of to the checkout', async () => {
  await fill(['TK201_BLK_S']);
  await open('/shop');
  await open('/cart', { isMiniCart: true });
  await screen.findByText('Breeze Racerback Tank');
  expect(screen.queryByRole('button', { name: /checkout|move to wishlist/i })).toBeNull();
  expect(screen.queryByText('Estimated Total')).toBeNull();
  await press('Done');
  expect(navigator().location.pathname).toBe('/shop');
});
