import { startApp } from '@src/start/in-tests';
import { accountSelectors } from '@src/store/account/selectors';
import { cartSelectors } from '@src/store/cart/selectors';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

const { sandbox, navigator, store, open, press, select } = startApp();

async function fillIn(entries: Record<string, string>) {
  for (const [title, entry] of Object.entries(entries)) {
    await userEvent.type(await screen.findByLabelText(title), entry);
  }
}

afterEach(async () => {
  const { logout } = await import('@src/store/account/thunks');
  await act(() => logout(store().dispatch));
});

test('a customer goes on to the wishlist when they came for it', async () => {
  await open('/wishlist/sign-in', { successRedirectToWishList: true });
  await fillIn({ 'Email Address': 'ada@solvane.example', Password: 'Solvane!23' });
  await press('Login');
  await waitFor(() => expect(navigator().location.pathname).toBe('/wishlist'));
  expect(select(accountSelectors.firstName)).toBe('Ada');
});

test('a form that stays after the sign-in is empty', async () => {
  await open('/account/sign-in');
  await fillIn({ 'Email Address': 'ada@solvane.example', Password: 'Solvane!23' });
  await press('Login');
  await waitFor(() => expect(screen.getByLabelText('Password')).toHaveDisplayValue(''));
  expect(screen.getByLabelText('Email Address')).toHaveDisplayValue('');
  expect(select(accountSelectors.firstName)).toBe('Ada');
});

/** The demo shop has accounts for others only. */
const newcomer = {
  'First Name': 'Kim',
  'Last Name': 'Lee',
  'Email Address': 'kim@mail.example',
  Password: 'Solvane!23',
  'Confirm Password': 'Solvane!23',
};

test.each(['at once', 'when the sign-in to it fails at first'])(
  'a guest takes the bag along to a new account, %s',
  async (when) => {
    const { addToCart } = await import('@src/store/cart/thunks');
    await act(() => addToCart(store().dispatch, 'TK201_BLK_S', 3));
    await open('/account/join');
    await fillIn(newcomer);
    if (when !== 'at once') await sandbox.fault({ match: 'POST .*/customers/auth', status: 503 });
    await press('Create Account');
    await screen.findByText('Registration successful!');
    if (when !== 'at once') {
      await screen.findByRole('heading', { name: 'Login' });
      await fillIn({ 'Email Address': 'kim@mail.example', Password: 'Solvane!23' });
      await press('Login');
    }
    await waitFor(() => expect(navigator().location.pathname).toBe('/'));
    expect(select(accountSelectors.firstName)).toBe('Kim');
    expect(select(cartSelectors.itemCount)).toBe(3);
  },
);

test('a link can be asked for again, and a late one leaves the shopper where they are', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  await open('/wishlist');
  await press('Login');
  await press('Forgot Password?');
  await fillIn({ 'Email Address': 'ada@solvane.example' });
  await sandbox.fault({ match: 'password_reset', drop: 'request' });
  await press('Send Reset Link');
  await screen.findByText('ERROR: Something went wrong, please try again later');

  await sandbox.fault({ match: 'password_reset', delay: 2_000 });
  await press('Send Reset Link');
  await press('Go Back');
  await act(() => new Promise((resolve) => setTimeout(resolve, 2_500)));
  await screen.findByRole('heading', { name: 'Login' });
});
