import { NAVIGATOR_TOKEN } from '@framework/app-shell/router';
import { Injector } from '@framework/injector';
import * as navigation from '@platform/navigation';
import { startSandbox } from '@sandbox/in-tests';
import { updateCartCountBadge } from '@src/widgets/frame/navigation';
import { act, render, screen, waitFor } from '@testing-library/react-native';

const sandbox = startSandbox();

const navigator = () => Injector.require(NAVIGATOR_TOKEN);
const open = (path: string, data?: object) => act(() => navigator().open(path, data));

beforeEach(async () => {
  process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  require('.');
  await render(<navigation.NavigationRoot />);
  await waitFor(() => expect(screen.getByRole('heading', { name: 'Home' })).toBeOnTheScreen());
});

test('each product page keeps its own route', async () => {
  await open('/shop/product/1');
  await open('/shop/product/2');
  expect(await screen.findByText('productId: 2')).toBeOnTheScreen();
  await act(() => navigator().pop());
  expect(screen.getByText('productId: 1')).toBeOnTheScreen();
  expect(screen.queryByText('productId: 2')).toBeNull();
  await act(() => navigator().popToRoot());
});

test.each([
  ['/account/orders/123', 'orderId: 123'],
  ['/account/store-locator/:storeId/77', 'storeId: 77'],
  ['/nowhere', 'Page Not Found'],
])('%s opens its screen', async (path, content) => {
  await open(path);
  expect(await screen.findByText(content)).toBeOnTheScreen();
  await act(() => navigator().pop());
});

test('a redirect opens its target', async () => {
  await open('/giftCard');
  expect(await screen.findByText('/buyGiftCard')).toBeOnTheScreen();
  expect(navigator().location.pathname).toBe('/buyGiftCard');
  await act(() => navigator().pop());
});

test('a tab is opened by its root path, and a path is pushed onto the tab that is named', async () => {
  await open('/Shop/?from=mail');
  expect(navigator().location.pathname).toBe('/shop');
  await act(() => navigator().pushTo('/account/help', 'Wishlist'));
  expect(navigator().location.pathname).toBe('/account/help');
  await act(() => navigator().pop());
  expect(navigator().location.pathname).toBe('/wishlist');
  await act(() => navigator().pushTo('/shop', 'SHOP_TAB'));
  expect(navigator().location.pathname).toBe('/shop');
  await open('/');
});

test('the bag tab shows its count while another tab is open', async () => {
  await act(async () => updateCartCountBadge(3));
  expect(screen.getByText('3')).toBeOnTheScreen();
});
