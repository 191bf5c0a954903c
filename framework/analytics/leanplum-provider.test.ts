/*
 * Checks which events, with which names and parameters, reach the mocked track function of
 * Leanplum's SDK. Calls go in through the Analytics facade, and the recorded calls are compared as
 * a whole, so their order and number count too.
 */
import { Leanplum } from '@leanplum/react-native-sdk';
import { Decimal } from 'decimal.js';
import { Analytics, LeanplumProvider } from '.';
import { details } from './in-tests';

const track = jest.mocked(Leanplum.track);

/**
 * The pause lets pending promises settle, among them the app name, which the screen event needs.
 * Clearing the mock afterwards leaves only what the test itself causes.
 */
async function start(monetizationEventName?: string) {
  const provider = new LeanplumProvider(details, { appId: 'a', key: 'k', monetizationEventName });
  await new Promise(setImmediate);
  track.mockClear();
  return new Analytics([provider]);
}

const tops = { identifier: '1', price: new Decimal('19.99'), quantity: 2, coupons: ['A', 'B'] };
const tights = { identifier: '2', price: 30 };

// The Decimal price and the revenue given as text both arrive as plain numbers, 19.99 and 69.98.
test('a purchase is told product by product, then as a whole', async () => {
  const order = { identifier: '0001', revenue: '69.98', coupons: ['A'] };
  (await start()).purchase('Bag', [tops, tights], order);
  const detail = { component: 'Bag', transactionIdentifier: '0001' };
  expect(track.mock.calls).toEqual([
    ['purchaseDetail', { ...detail, identifier: '1', price: 19.99, quantity: 2, coupon1: 'A', coupon2: 'B' }],
    ['purchaseDetail', { ...detail, ...tights }],
    ['Purchase', { component: 'Bag', identifier: '0001', total: 69.98, coupon1: 'A' }],
  ]);
  const analytics = await start('Sale');
  // Without products there is no detail event, and a missing revenue counts as 0. The name Sale
  // replaces the default Purchase.
  analytics.purchase('Bag', [], {});
  expect(track.mock.calls).toEqual([['Sale', { component: 'Bag', total: 0 }]]);
});

// The impression loses the quantity and coupons of tops, and the checkout is split into a product
// event and one for the option. The partial refund keeps its coupon out of the total, and the
// lifecycle event has no component.
test('each event has the fields of its kind', async () => {
  const analytics = await start();
  analytics.detailProduct('Product', tights, { list: 'Shelf' });
  analytics.impressionProduct('Home', { ...tops, list: 'Shelf' });
  analytics.checkout('Bag', [tights], { step: 2, option: 'Express' });
  analytics.refundPartial('Orders', [tops], { identifier: '0001', revenue: 20, coupons: ['A'] });
  analytics.screenview('/bag');
  analytics.lifecycleActive();
  expect(track.mock.calls).toEqual([
    ['detail', { component: 'Product', ...tights }],
    ['impression', { component: 'Home', identifier: '1', price: 19.99, list: 'Shelf' }],
    ['checkout', { component: 'Bag', ...tights, step: 2 }],
    ['checkoutOption', { component: 'Bag', step: 2, option: 'Express' }],
    [
      'refundPartialDetail',
      { component: 'Orders', identifier: '1', transactionIdentifier: '0001', price: 19.99, quantity: 2 },
    ],
    ['refundPartial', { component: 'Orders', identifier: '0001', total: 20 }],
    ['ScreenView', { component: '/bag', appId: 'com.solvane.app', appName: 'Solvane', appVersion: '1.2.14' }],
    ['lifecycle', { appId: 'com.solvane.app', lifecycle: 'active' }],
  ]);
});
