/*
 * Checks which wallet buttons a checkout is offered, first from a hand-made wallet and then
 * through the wrapped component without one. The second test follows a press on the set-up button
 * to its error, its alert and the unchanged offer.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Alert, Text } from 'react-native';
import { findWalletOffer } from './wallet-offer';
import { withDigitalWallet } from './with-digital-wallet';

const pay = { showApplePayButton: true, showApplePaySetupButton: false };
const setUp = { showApplePayButton: false, showApplePaySetupButton: true };

// An earlier answer can settle the case: the last row is disabled, so its card and its ability to
// set one up count for nothing.
test.each([
  [true, true, true, pay],
  [true, false, true, setUp],
  [true, false, false, {}],
  [false, true, true, {}],
])('enabled %j, with a card %j, to be set up %j: offers %j', async (isEnabled, hasCard, canSetUp, offer) => {
  const wallet = {
    isEnabled: () => isEnabled,
    hasActiveCard: async () => hasCard,
    canCallSetup: () => canSetUp,
    setupApplePay: async () => true,
  };
  expect(await findWalletOffer(wallet)).toEqual(offer);
});

test('without a wallet a checkout is offered none, and says so to those who set one up', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  // `applePaySetupPress` is taken out of the props, so the text holds only the total and the
  // offer: "$80 {}" when nothing is offered.
  const Checkout = withDigitalWallet<{ total: string }>(({ total, applePaySetupPress, ...offer }) => (
    <Text role="button" onPress={applePaySetupPress}>{`${total} ${JSON.stringify(offer)}`}</Text>
  ));
  await render(<Checkout total="$80" />);
  await userEvent.press(screen.getByRole('button', { name: '$80 {}' }));
  // The refused set-up is logged once and then told to the shopper in an alert.
  expect(log.mock.calls).toEqual([[new Error('setupApplePay Not Implemented')]]);
  expect(alert.mock.calls.map(([title]) => title)).toEqual([
    'Apple Pay was unable to complete your request.',
  ]);
  expect(screen.getByText('$80 {}')).toBeOnTheScreen();
});
