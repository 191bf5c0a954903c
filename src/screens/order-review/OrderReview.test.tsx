/*
 * Tests the order review in the running app and on its own. The first test goes through the real
 * route, from paying to the shop. The other two render the component with a small parent that
 * remembers the answers, so that notices and modals can be brought about at will. Each test fills
 * the bag first, since the review reads its items.
 */
import type { CommerceAddress, CommerceCart } from '@framework/commerce/records';
import { startApp } from '@src/start/in-tests';
import { cartSelectors } from '@src/store/cart/selectors';
import type { ReviewPaymentMethod } from '@src/widgets/payment/payment-method';
import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { useState } from 'react';

const { sandbox, navigator, store, open, show, press, select } = startApp();

const button = (name: string | RegExp) => screen.findByRole('button', { name });
/**
 * Reads the store at the moment of the call, so it must be called again after a change.
 */
const bag = () => select(cartSelectors.value);

/** Opens the modal in which a part of the order is changed. */
const change = async (part: string) =>
  userEvent.press(within(await screen.findByLabelText(part)).getByRole('button'));

async function fillBag() {
  const { addToCart } = await import('@src/store/cart/thunks');
  await act(() => addToCart(store().dispatch, 'TK201_BLK_S'));
}

/** The review as it would be with all that it can show, and with a memory for what is chosen. */
async function showWholeReview() {
  // The bag must be filled before it is copied below, or there would be no items to mark as sold
  // out.
  const { OrderReviewComponent } = await import('./OrderReviewComponent');
  await fillBag();
  // Every item is made unavailable, which brings up the notice about the bag.
  const soldOut = bag()?.items.map((item) => ({ ...item, available: false }));
  await show(function WholeReview() {
    // Kept in state so that it stays the same object. The review compares the bag by identity, and
    // a new object at each render would bring a closed notice back.
    const [cart] = useState({ ...bag(), items: soldOut } as CommerceCart);
    const [email, setEmail] = useState('');
    // Empty rather than undefined: only an address without fields counts as missing.
    const [address, setAddress] = useState<Partial<CommerceAddress>>({});
    const [method, setMethod] = useState<ReviewPaymentMethod>();
    return (
      <OrderReviewComponent
        showDelivery
        cart={cart}
        email={email}
        onChangeEmail={setEmail}
        deliveryAddress={address}
        updateShippingAddress={setAddress}
        paymentMethod={method}
        onEditPaymentMethod={setMethod}
        itemsCount={1}
        orderTotal="$34.99"
      />
    );
  });
}

test('the review orders nothing, takes only a phone number that is one, and leads to the shop', async () => {
  await fillBag();
  await open('/cart/order-review');
  await press('Pay Now');
  const phone = await screen.findByLabelText('Phone Number');
  // Signing up with an empty field brings up the error and disables the button until a number is
  // typed.
  await press('Sign Up');
  expect(await screen.findByText('Please enter a valid Phone Number')).toBeOnTheScreen();
  expect(await button('Sign Up')).toBeDisabled();
  await userEvent.type(phone, '212-555-0123');
  // Only the last four digits stay readable.
  expect(phone).toHaveDisplayValue('XXX-XXX-0123');
  await press('Sign Up');
  // An accepted number clears the field.
  expect(phone).toHaveDisplayValue('');
  await press('Continue Shopping');
  expect(navigator().location.pathname).toBe('/shop');
  // The item is still in the bag, which shows that paying ordered nothing.
  expect(bag()?.items).toHaveLength(1);
});

test('each part of the order is changed in a modal, which may be closed without an answer', async () => {
  await showWholeReview();
  await change('Contact Information');
  await userEvent.type(await screen.findByLabelText('*Email Address'), 'grace@example.com');
  await press('Done');
  expect(screen.getByText('grace@example.com')).toBeOnTheScreen();

  await change('Delivery Method');
  // Selected without a press, as the modal starts with a method already chosen.
  expect(await button(/^Standard/)).toBeSelected();
  // Closing rejects the modal's promise; the review must take that quietly and let the next part
  // be edited.
  await press('Close');

  await change('Payment Method');
  await press(/^VISA card/);
  await press('Done');
  const code = await screen.findByLabelText('* Security code');
  await userEvent.type(code, 'x');
  expect(screen.getByText('Can contain only numbers')).toBeOnTheScreen();
  await userEvent.clear(code);
  expect(screen.getByText('This field is required')).toBeOnTheScreen();
  await userEvent.type(code, '12');
  expect(screen.queryByLabelText('* Security code')).toBeNull();
  expect(screen.getByText('VISA card ending in 1111')).toBeOnTheScreen();
});

test('the notice about the bag can be closed, the one about the address goes with a chosen address', async () => {
  // The failed deletion further down is logged. The spy keeps that out of the test output and lets
  // it be counted.
  const log = jest.spyOn(console, 'log').mockReturnValue();
  const { login } = await import('@src/store/account/thunks');
  await act(() => login(store().dispatch, 'ada@solvane.example', 'Solvane!23'));
  await showWholeReview();
  const missing = 'Please review errors below to proceed';
  // Both problems exist from the start, but the review shows one notice at a time and the bag goes
  // first.
  expect(screen.queryByText(missing)).toBeNull();
  // This closes the notice about the bag, no modal being open yet.
  await press('Close');
  expect(screen.getByText(missing)).toBeOnTheScreen();

  await press('Add');
  // A function, since the list has to be queried anew after the deletion.
  const addresses = () => screen.queryAllByRole('button', { name: /^Ada Marlow/ });
  expect(addresses()).toHaveLength(2);
  // Makes the first deletion fail; the second press below gets through.
  await act(() => sandbox.fault({ match: 'DELETE .*/addresses/', status: 503 }));
  await press('Delete Address');
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen();
  expect(log).toHaveBeenCalledTimes(1);
  await press('Delete Address');
  await waitFor(() => expect(addresses()).toHaveLength(1));
  // No address was picked, so Done answers with the first one left, and that fills the empty
  // address.
  await press('Done');
  expect(screen.queryByText(missing)).toBeNull();
});
