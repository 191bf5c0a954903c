/*
 * Holds the Adobe provider to the exact calls that it makes on a played SDK, whose `take` hands
 * over those recorded since it was last called. The tests go from the start of the SDK through the
 * text of one product to the hits of a whole purchase.
 */
import { AdobeAnalyticsProvider, Analytics } from '.';
import { details, playAdobeSdk } from './in-tests';

const tops = { category: 'Tops', identifier: '123', price: 19.99, quantity: 2 };

test('the SDK is started once, and has to be there', () => {
  // Comes before `playAdobeSdk`, because the constructor throws while no SDK is registered.
  expect(() => new AdobeAnalyticsProvider(details, { appId: 'a' })).toThrow('registerAdobeSdk');
  const adobe = playAdobeSdk();
  new AdobeAnalyticsProvider(details, { appId: 'a', debug: true });
  expect(adobe.take()).toEqual([
    ['setLogLevel'],
    ['configureWithAppId', 'a'],
    ...['lifecycle', 'identity', 'signal', 'analytics', 'lifecycleStart', 'start'].map((name) => [name]),
  ]);
});

// The last row needs decimal arithmetic: 0.1 × 3 in plain numbers gives 0.30000000000000004.
test.each([
  [tops, 'Tops;123;2;39.98'],
  [{ ...tops, price: undefined }, 'Tops;123;2;0'],
  [{ ...tops, category: undefined, price: '0.1', quantity: 3 }, ';123;3;0.3'],
])('%j is written as %s', (product, text) => {
  expect(AdobeAnalyticsProvider.serializeProduct(product)).toBe(text);
});

test('what a shopper buys is told in the words of the service', () => {
  const adobe = playAdobeSdk();
  const analytics = new Analytics([new AdobeAnalyticsProvider(details, { appId: 'a' })]);
  adobe.take();
  const products = [tops, { ...tops, quantity: 1 }];
  analytics.detailProduct('Product', tops);
  analytics.checkout('Bag', products, { step: 1 });
  analytics.purchase('Bag', products, { identifier: '0001' });
  // The usual refund hit is built from category and action alone, so the order's identifier isn't
  // in it.
  analytics.refundAll('Orders', { identifier: '0001' });
  const lines = 'Tops;123;2;39.98,Tops;123;1;19.99';
  expect(adobe.take()).toEqual([
    ['trackState', 'Product', { '&&events': 'prodView', '&&products': 'Tops;123;2;39.98' }],
    ['trackState', 'Bag', { '&&events': 'scCheckout', '&&products': lines }],
    ['trackAction', 'purchase', { '&&events': 'purchase', '&&products': lines, purchaseId: '0001' }],
    ['trackAction', 'refund Orders'],
  ]);
});
