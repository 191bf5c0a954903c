import { startApp } from '@src/start/in-tests';
import { act, screen, within } from '@testing-library/react-native';

jest.mock('expo-localization', () => ({ getLocales: () => [{ regionCode: 'AU', languageTag: 'en-AU' }] }));

const { sandbox, navigator, store, open, press } = startApp();

async function signIn() {
  const { login } = await import('@src/store/account/thunks');
  await act(() => login(store().dispatch, 'ada@solvane.example', 'Solvane!23'));
}

test('an order costs what its payments come to, and one without payments stands beside it', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  await signIn();
  const paid = { payment_instruments: [{ amount: 30 }, { amount: 20.5 }], order_total: 99 };
  const data = [{ order_no: 'A1', ...paid }, { order_no: 'B2' }];
  // The launch tasks may still ask for the list, too.
  await sandbox.fault({ match: 'GET .*/orders$', status: 200, body: { total: 2, data }, times: 9 });
  await open('/account/orders');
  const order = async (name: string) => within(await screen.findByLabelText(name));
  expect((await order('Order # A1')).getByText('Total: $50.50 AUD')).toBeOnTheScreen();
  expect((await order('Order # B2')).getByText('Total: $0.00 AUD')).toBeOnTheScreen();
});

test('of a long list, the orders far below the screen are not drawn', async () => {
  await signIn();
  const data = Array.from({ length: 60 }, (_, index) => ({ order_no: `C${index}` }));
  await sandbox.fault({ match: 'GET .*/orders$', status: 200, body: { total: 60, data }, times: 9 });
  await open('/account/orders');
  await screen.findByLabelText('Order # C0');
  expect(screen.queryByLabelText('Order # C59')).toBeNull();
});

test('a list that did not arrive is not an empty one', async () => {
  const { logout } = await import('@src/store/account/thunks');
  const { commerceDataSource } = await import('@src/data/shop/instances');
  await act(() => logout(store().dispatch));
  await commerceDataSource.login('new@solvane.example', 'Solvane!23', { shouldMergeCart: true });
  await sandbox.fault({ match: 'GET .*/orders$', status: 503 });
  await open('/account/orders');
  await press('try again');
  await screen.findByText('We have no order records for this account.');
  await press('Start Shopping Today');
  expect(navigator().location.pathname).toBe('/shop');
});

test('the page of an order shows that order, however late another one arrives', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  await signIn();
  await sandbox.fault({ match: 'GET .*/orders/SV00001234', delay: 1000 });
  await open('/account/orders/SV00001234');
  await sandbox.fault({ match: 'GET .*/orders/SV00001187', status: 503 });
  await open('/account/orders/SV00001187');
  await press('try again');
  await screen.findByText('1 ITEMS:');
  await act(() => new Promise((resolve) => setTimeout(resolve, 1200)));
  expect(screen.getByText('Order Number: SV00001187')).toBeOnTheScreen();
  await act(() => navigator().pop());
  await screen.findByText('3 ITEMS:');
  const line = within(screen.getByLabelText('Halo 7/8 Leggings'));
  for (const text of ['SKU#: LG402_INK_S', 'Color: Midnight Ink', 'Size: S', 'Qty: 1']) {
    expect(line.getByText(text)).toBeOnTheScreen();
  }
});
