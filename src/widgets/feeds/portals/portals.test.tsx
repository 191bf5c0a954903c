import { logEvent } from '@react-native-firebase/analytics';
import { startApp } from '@src/start/in-tests';
import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';

const { navigator, store } = startApp();

const titles =
  /^(In Your Bag|My Wishlist|Give something a heart|BEST SELLERS|RECOMMENDED FOR YOU|Your Orders|Complete The Look|Recently Viewed|NEW IN)$/;

/** The titles of what the app adds to Home. */
const shown = () => screen.queryAllByText(titles).map(({ children }) => children[0]);

const reported = (event: string) =>
  jest.mocked(logEvent).mock.calls.filter(([, name]) => name === event).length;

async function signIn(name: string) {
  const { login, logout } = await import('@src/store/account/thunks');
  await act(() => logout(store().dispatch));
  await act(() => login(store().dispatch, `${name}@solvane.example`, 'Solvane!23'));
}

test('Home shows each shopper what there is of theirs, and nothing empty', async () => {
  await waitFor(() => expect(shown()).toEqual(['BEST SELLERS', 'NEW IN']));

  await signIn('new');
  await waitFor(() => expect(shown()).toEqual(['Give something a heart', 'BEST SELLERS', 'NEW IN']));

  await signIn('ada');
  const { addToCart } = await import('@src/store/cart/thunks');
  await act(() => addToCart(store().dispatch, 'TK201_BLK_S', 2));
  await waitFor(() =>
    expect(shown()).toEqual([
      'In Your Bag',
      'My Wishlist',
      'RECOMMENDED FOR YOU',
      'Your Orders',
      'Complete The Look',
      'NEW IN',
    ]),
  );
});

test('a press is reported once, and leads on', async () => {
  await userEvent.press(await screen.findByText('View Bag & Checkout'));
  expect(reported('for_you_bag_view_bag')).toBe(1);
  expect(navigator().location.pathname).toBe('/cart');
  await act(() => navigator().open('/'));
  const order = within(await screen.findByLabelText('Order # SV00001234'));
  await userEvent.press(order.getByText('Order Details'));
  expect(reported('for_you_orders_view_order_details')).toBe(1);
  expect(navigator().location.pathname).toBe('/account/orders/SV00001234');
});
