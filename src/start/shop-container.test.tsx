/*
 * Checks that the commerce domains, which screens of the builder read, and the app's own store
 * agree on the bag and the customer. Small components draw what a domain's hook returns as text
 * such as "success: SB102_CLY_S", and the tests wait for that text after a press or a call to the
 * app's thunks. Changes are followed both ways, from the domains to the bag's tab and from the
 * thunks to the domains. Demo pages cover search and checkout.
 */
import { APP_TOKEN } from '@framework/app-shell/tokens';
import { useAccountAddressesInstance } from '@framework/domains/account';
import { useCart } from '@framework/domains/cart';
import { Injector } from '@framework/injector';
import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { Button, Text } from 'react-native';
import { WebView } from 'react-native-webview';
import { startApp } from './in-tests';

const { sandbox, store, open, show, press } = startApp({ withDemo: true });

/** What a screen of the builder can do with the bag. */
function Bag() {
  // There may be no instance yet, in which case nothing is drawn and the tests wait for the
  // buttons' results.
  const bag = useCart().getCartInstance();
  if (!bag) return null;
  const { status, payload, failure } = bag.cart;
  return (
    <>
      <Text>{`${status}: ${payload?.items.map(({ productId }) => productId).join(', ')}`}</Text>
      <Text>{`Refused: ${failure}`}</Text>
      <Button title="Read" onPress={() => bag.fetchCart()} />
      <Button title="Add a size" onPress={() => bag.addCartItem({ variantId: 'SB102_CLY_S' })} />
      <Button title="Add a sold-out size" onPress={() => bag.addCartItem({ variantId: 'SB102_BLK_S' })} />
    </>
  );
}

/**
 * Searches within the tab alone, so a "1" elsewhere on the screen doesn't count.
 */
const bagTab = () => within(screen.getByLabelText(/^Bag, tab/));

test('what the domains put into the bag is on the tab, and a refusal keeps the bag in view', async () => {
  await show(Bag);
  await press('Add a size');
  expect(await screen.findByText('success: SB102_CLY_S')).toBeOnTheScreen();
  expect(bagTab().getByText('1')).toBeOnTheScreen();
  await press('Add a sold-out size');
  // The status tells of the refusal while the payload still holds the earlier piece. Were the
  // payload dropped, the text would read "failure: undefined".
  expect(await screen.findByText('failure: SB102_CLY_S')).toBeOnTheScreen();
  expect(bagTab().getByText('1')).toBeOnTheScreen();
});

test('what the app puts into the bag is in that of the domains', async () => {
  const { addToCart } = await import('@src/store/cart/thunks');
  await show(Bag);
  await press('Add a size');
  expect(await screen.findByText('success: SB102_CLY_S')).toBeOnTheScreen();
  // This goes through the store and not the domain. The domain learns of it from the shop's bag
  // event, which shop-container turns into a replaceCart.
  await act(() => addToCart(store().dispatch, 'TK201_BLK_S'));
  expect(await screen.findByText('success: SB102_CLY_S, TK201_BLK_S')).toBeOnTheScreen();
});

test('with another customer comes another bag, also when that can’t be read', async () => {
  const { login, logout } = await import('@src/store/account/thunks');
  await show(Bag);
  await act(() => login(store().dispatch, 'ada@solvane.example', 'Solvane!23'));
  await press('Add a size');
  expect(await screen.findByText('success: SB102_CLY_S')).toBeOnTheScreen();
  // Set after Ada's bag has been read and before the sign-out, so only the bag that follows hers
  // can't be had.
  await sandbox.fault({ match: 'GET .*/baskets', status: 500, times: 9 });
  await act(() => logout(store().dispatch));
  // An undefined payload shows that Ada's piece is gone. A failed read must not leave the former
  // customer's bag in view.
  await waitFor(() => expect(screen.getByText('failure: undefined')).toBeOnTheScreen());
});

test('a field that an editor has emptied is as if it were not there', async () => {
  await open('/demo/emptied');
  expect(await screen.findByText(/^You are visitor number/)).toBeOnTheScreen();
  const input = screen.getByLabelText('Search');
  // Two searches in a row show that results are replaced: if those for "tank" stayed, the second
  // round would find 8 links and not 4.
  for (const word of ['tank', 'leggings']) {
    await userEvent.clear(input);
    await userEvent.type(input, word);
    await press('Find it');
    await waitFor(() => expect(screen.getAllByText(new RegExp(word, 'i'))).toHaveLength(4));
    // Nothing of the last search stands before it.
    expect(screen.getAllByRole('link')).toHaveLength(4);
  }
});

test('a page hands the bag to the web shop', async () => {
  await open('/demo/checkout');
  const uri = expect.stringMatching(/Checkout-Begin$/);
  await waitFor(() =>
    expect(jest.mocked(WebView).mock.lastCall?.[0]).toMatchObject({ source: { uri }, enableApplePay: true }),
  );
});

test('who signs in finds what the shop keeps for them, where a guest found nothing', async () => {
  const { login, logout } = await import('@src/store/account/thunks');
  const Addresses = () => {
    // The length is read in every state, so a failure must still come with a list, if an empty
    // one.
    const { status, data } = useAccountAddressesInstance();
    return <Text>{`${status}: ${data.length}`}</Text>;
  };
  await show(Addresses);
  expect(await screen.findByText('failure: 0')).toBeOnTheScreen();
  await act(() => login(store().dispatch, 'ada@solvane.example', 'Solvane!23'));
  expect(await screen.findByText('success: 2')).toBeOnTheScreen();
  // The two addresses must go with the customer, which brings back the guest's "failure: 0".
  await act(() => logout(store().dispatch));
  expect(await screen.findByText('failure: 0')).toBeOnTheScreen();
});

test('every domain is served', async () => {
  // The list must hold exactly one id, so a domain served twice fails as well as one not served.
  const served = { instances: { ids: [expect.any(String)] } };
  const domains = {
    ...{ account: served, analytics: served, cart: served, content: served },
    ...{ product: served, review: served, search: served },
  };
  const { cellary } = Injector.require(APP_TOKEN);
  // The container is loaded by a dynamic import, so the instances appear some time after the
  // start.
  await waitFor(() => expect(cellary?.state).toMatchObject({ integrations: { domains } }));
});
