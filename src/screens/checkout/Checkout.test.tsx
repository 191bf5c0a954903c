/*
 * Tests the checkout in the started app with a mocked web view, which loads no pages: the tests
 * call the handlers it was given to say which page is shown or what a page posts. An order is
 * placed apart from that, by a request to the sandbox's storefront. Placing an order and telling
 * the app of it are thus two steps, and a test can put other events between them.
 */
import { readToken, writeToken } from '@framework/adapters/commerce-cloud/session-storage';
import { getCookies } from '@platform/cookies';
import { logPurchase } from '@react-native-firebase/analytics';
import { startApp } from '@src/start/in-tests';
import { cartSelectors } from '@src/store/cart/selectors';
import { act, screen, waitFor } from '@testing-library/react-native';
import axios from 'axios';
import { WebView } from 'react-native-webview';
import type {
  WebViewErrorEvent,
  WebViewMessageEvent,
  WebViewNavigationEvent,
} from 'react-native-webview/lib/WebViewTypes';

const { sandbox, navigator, store, open, press, readFailure, select } = startApp();

const bag = () => select(cartSelectors.value);
const path = () => navigator().location.pathname;

// The phone's web view, and what it tells of its pages.
const webView = () => jest.mocked(WebView).mock.lastCall?.[0];
/**
 * Without a web view this does nothing and reports nothing, which is why `openCheckout` waits for
 * one.
 */
const showPage = (url: string) =>
  act(() => webView()?.onLoadEnd?.({ nativeEvent: { url } } as WebViewNavigationEvent));
const postMessage = (data: string, url: string) =>
  act(() => webView()?.onMessage?.({ nativeEvent: { data, url } } as WebViewMessageEvent));

async function fillBag() {
  const { addToCart } = await import('@src/store/cart/thunks');
  await act(() => addToCart(store().dispatch, 'TK201_BLK_S', 2));
  await open('/cart');
}

async function openCheckout() {
  // The mock remembers earlier calls; without clearing them the wait below could end with the web
  // view of a checkout that is already closed.
  jest.mocked(WebView).mockClear();
  await open('/cart/checkout');
  await waitFor(() => expect(webView()).toBeDefined());
}

async function checkOut() {
  await fillBag();
  await openCheckout();
}

/** Fills in the storefront's form, with the cookies of the phone. */
async function placeOrder() {
  const url = `${sandbox.url}/on/demandware.store/Sites-SVUS-Site/en_US/Checkout-PlaceOrder`;
  // The cookies tie the request to the app's session, so that the bag filled in the app is the one
  // ordered.
  const cookies = (await getCookies(url)).map(({ name, value }) => `${name}=${value}`);
  const form = new URLSearchParams({ method: 'standard', card: '4111111111111111' });
  const { data } = await axios.post(url, form, { headers: { Cookie: cookies.join(';') } });
  expect(data).toContain('Order-Confirm');
}

test('only a page of the shop can tell of an order, which counts once', async () => {
  await checkOut();
  // Kept from before the order, because its id is what the purchase has to be logged under at the
  // end.
  const cart = bag();
  // None of these four may count: the wrong case, the right text in quotes, another origin that
  // only names the shop in its query, and no sender at all.
  await postMessage('order completed', sandbox.url);
  await postMessage('"Order Completed"', sandbox.url);
  await postMessage('Order Completed', `https://pay.example/?from=${sandbox.url}`);
  await postMessage('Order Completed', '');
  expect(logPurchase).not.toHaveBeenCalled();
  expect(screen.queryByRole('button', { name: 'Continue Shopping' })).toBeNull();

  await placeOrder();
  // Pressed once more, it leads to the same confirmation.
  await placeOrder();
  const { fetchCart } = await import('@src/store/cart/thunks');
  // The shopper comes back from their bank's app before it is shown.
  await act(() => fetchCart(store().dispatch));
  // The store's bag is empty before any page tells of the order, yet the purchase must still be
  // logged with the id of the old one.
  expect(bag()?.items).toEqual([]);
  await postMessage('Order Completed', sandbox.url);
  // The second message for the same order must not log a second purchase.
  await postMessage('Order Completed', `${sandbox.url}/on/demandware.store/Order-Confirm`);
  await press('Continue Shopping');
  expect(path()).toBe('/shop');
  await open('/cart');
  expect(path()).toBe('/cart');
  expect(bag()?.items).toEqual([]);
  expect(jest.mocked(logPurchase).mock.calls).toEqual([
    [undefined, expect.objectContaining({ transaction_id: cart?.id })],
  ]);
});

test('an order counts once, also when the bag can’t be read after it and the checkout is opened again', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  await checkOut();
  await placeOrder();
  // From here on the app can't learn that the bag was emptied, so an empty bag can't be what keeps
  // the second message from counting.
  await sandbox.fault({ match: 'GET .*/baskets$', status: 503, times: 99 });
  await postMessage('Order Completed', sandbox.url);
  await act(() => navigator().pop());
  await openCheckout();
  await postMessage('Order Completed', sandbox.url);
  expect(logPurchase).toHaveBeenCalledTimes(1);
});

test("there is no way back on a payment provider's page, though its address names the shop", async () => {
  const goBack = () => press('Go Back');
  await checkOut();
  // The shop's address is in the query only; the origin is what decides, so the press on the back
  // button is ignored.
  await showPage(`https://pay.example/?from=${sandbox.url}`);
  await goBack();
  expect(path()).toBe('/cart/checkout');
  await showPage(`${sandbox.url}/faq.html`);
  // Sooner, it would count as the second press of a double click.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  await goBack();
  expect(path()).toBe('/cart');
});

test.each([
  ['without an order keeps their bag', false, 1],
  ['with an order has an empty bag', true, 0],
])('a guest whose session runs out during the checkout, %s', async (_, isOrdered, lines) => {
  // The order may come before the bag has been read, which then isn't there any more.
  jest.spyOn(console, 'log').mockReturnValue();
  await checkOut();
  const session = await readToken();
  // One millisecond in the past is enough for the session to have run out, without waiting for it.
  if (session) await writeToken({ ...session, expiresAt: new Date(Date.now() - 1) });
  if (isOrdered) {
    await placeOrder();
    await postMessage('Order Completed', sandbox.url);
  }
  // The checkout has to be closed before the bag is read: reading it in a session that has run out
  // while the checkout is open would leave the guest with a copy that no order empties.
  await act(() => navigator().pop());
  const { fetchCart } = await import('@src/store/cart/thunks');
  const { items } = await act(() => fetchCart(store().dispatch));
  // `fillBag` adds two pieces of one product, which make a single line.
  expect(items).toHaveLength(lines);
  // Another customer id proves that the guest has a new session, so the lines above were not
  // simply read in the old one.
  expect((await readToken())?.token.customer_id).not.toBe(session?.token.customer_id);
});

test('a guest’s checkout closes at a sign-in: its pages would order another bag than they show', async () => {
  await checkOut();
  const { login } = await import('@src/store/account/thunks');
  await act(() => login(store().dispatch, 'ada@solvane.example', 'Solvane!23'));
  // No order has been placed here; after one, a sign-in would leave the checkout open.
  await waitFor(() => expect(path()).toBe('/cart'));
});

test('the checkout closes when the shopper cannot be made known to it', async () => {
  // `spyOn` returns a spy that is still in place from an earlier test, so its calls are cleared
  // before they are counted below.
  const log = jest.spyOn(console, 'log').mockClear().mockReturnValue();
  await fillBag();
  await sandbox.fault({ match: 'POST .*/sessions$', status: 503 });
  await open('/cart/checkout');
  await readFailure();
  expect(path()).toBe('/cart');
  expect(log).toHaveBeenCalledTimes(1);
});

test('a storefront that does not answer can be asked again, or left', async () => {
  const fail = () =>
    act(() => webView()?.onLoadEnd?.({ nativeEvent: { url: '', code: -1004 } } as WebViewErrorEvent));
  await checkOut();
  await fail();
  await screen.findByText('Something went wrong');
  // Cleared so that only a web view drawn after the retry can meet the check below.
  jest.mocked(WebView).mockClear();
  await press('try again');
  expect(webView()).toBeDefined();
  await fail();
  // A failure also clears the mark of a foreign page, which would otherwise keep this button from
  // closing the checkout.
  await press('Go Back');
  expect(path()).toBe('/cart');
});
