/*
 * Plays the customer's way through the card screens in the started app, against a sandbox whose
 * requests can be made to fail. The app is started once for all the tests, so each begins by
 * signing in, and the last signs out first to drop what the store knows.
 */
import type { Fault } from '@sandbox/faults';
import { startApp } from '@src/start/in-tests';
import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';

const { sandbox, navigator, store, open, press, readFailure } = startApp();

// Each failure is logged, too.
beforeEach(() => void jest.spyOn(console, 'log').mockReturnValue());

const path = () => navigator().location.pathname;
const goBack = () => act(() => navigator().pop());
/**
 * The delete buttons of all the rows have the same name, so the row is found first, by its label.
 */
const pressDelete = async (card: string) =>
  userEvent.press(within(await screen.findByLabelText(card)).getByRole('button', { name: 'Delete Card' }));
const playFault = (fault: Fault) => act(() => sandbox.fault(fault));
const field = (name: string) => screen.getByLabelText(name);

async function fillIn(entries: Record<string, string>) {
  await screen.findByLabelText('Card Number');
  // Only the fields named here are cleared and typed; the others keep their text, so a later call
  // can correct a single entry.
  for (const [name, text] of Object.entries(entries)) {
    await userEvent.clear(field(name));
    await userEvent.type(field(name), text);
  }
}

/**
 * Typed as bare digits, which the form parts by itself: 0330 becomes 03/30.
 */
const mastercard = {
  'Name on Card': 'Ada Marlow',
  'Card Number': '5555555555554444',
  'Expiration Date': '0330',
  'Security Code': '123',
};

async function signIn(email: string) {
  const { login } = await import('@src/store/account/thunks');
  await act(() => login(store().dispatch, email, 'Solvane!23'));
}

test('a customer adds a card, after the shop has refused it once, and deletes it again', async () => {
  await signIn('new@solvane.example');
  await open('/account');
  await open('/account/payment');
  await press('Add a payment method');
  await press('Save Changes');
  expect(await screen.findAllByText('This field is required')).toHaveLength(3);
  await fillIn(mastercard);

  await playFault({ match: 'POST .*/payment_instruments', status: 400 });
  await press('Save Changes');
  await readFailure();
  // A refusal must leave the entries in place, for the next press sends them again as they are.
  expect(field('Card Number').props.value).toBe('5555 5555 5555 4444');
  expect(field('Security Code').props.value).toBe('123');
  await press('Save Changes');
  await waitFor(() => expect(path()).toBe('/account/payment'));
  expect(await screen.findByText('Card •••• 4444')).toBeOnTheScreen();
  expect(screen.getByText('Expires 3/30')).toBeOnTheScreen();

  await playFault({ match: 'DELETE', status: 400 });
  await pressDelete('Card ending in 4444');
  await press('yes, delete this card');
  await readFailure();
  await pressDelete('Card ending in 4444');
  await press('yes, delete this card');
  await screen.findByText(/^THERE ARE NO SAVED PAYMENT METHODS/);
  // One step back leads past the form, because saving closed it instead of putting the list on top
  // of it.
  await goBack();
  expect(path()).toBe('/account');
});

test('a form that was opened by its address leads to the list, and takes no card twice', async () => {
  await signIn('ada@solvane.example');
  await open('/account');
  await open('/account/edit-payment/demoAdaVisa');
  await screen.findByText('EDIT PAYMENT METHOD');
  await fillIn({ ...mastercard, 'Card Number': '4111111111111111', 'Expiration Date': '1129' });
  await press('Save Changes');
  await screen.findByText('A credit card with this number has already been added');
  // The same number with another expiry counts as another card, so 11/30 is saved and 11/29 stays
  // beside it.
  await fillIn({ 'Expiration Date': '1130' });
  await press('Save Changes');
  await screen.findByText('Expires 11/30');
  expect(screen.getByText('Expires 11/29')).toBeOnTheScreen();
  await goBack();
  expect(path()).toBe('/account');
});

test('cards that could not be read are not taken for none', async () => {
  const { logout } = await import('@src/store/account/thunks');
  await act(() => logout(store().dispatch));
  // Both failures must be used up before "try again" is pressed, or that read would fail as well.
  await playFault({ match: 'GET .*/payment_instruments', status: 503, times: 2 });
  await signIn('ada@solvane.example');
  await open('/account/payment');
  await press('try again');
  await screen.findByText('Card •••• 1111');
});
