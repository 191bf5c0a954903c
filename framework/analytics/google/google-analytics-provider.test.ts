/*
 * Runs the provider behind the Analytics facade against a sandbox server and reads back the form
 * bodies that arrived. A test calls the facade, then waits for an exact number of requests and
 * compares the parameters peculiar to those hits. Calls about products, impressions, promotions
 * and campaigns add no request of their own unless a differing action pushes out what waits, so
 * the expected counts are lower than the number of calls.
 */
import { details } from '@framework/analytics/in-tests';
import { startSandbox } from '@sandbox/in-tests';
import { waitFor } from '@testing-library/react-native';
import { Decimal } from 'decimal.js';
import { Platform } from 'react-native';

const sandbox = startSandbox();

// Puts Platform.OS back after the page tests, which replace it with web.
afterEach(() => jest.restoreAllMocks());

/**
 * The tracker id is handed over as a promise, so the client comes into being only after the
 * provider was constructed.
 */
async function start() {
  // The address of the service is read when its module loads.
  process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  const { Analytics, GoogleAnalyticsProvider } = await import('@framework/analytics');
  const configuration = { trackerId: Promise.resolve('UA-1'), clientId: 'visitor' };
  return new Analytics([new GoogleAnalyticsProvider(details, configuration)]);
}

/** The parameters of the hits, without those that all have in common. */
const hits = (count: number) =>
  waitFor(async () => {
    const requests = await sandbox.requests();
    // The count is of all requests so far in the test, not of new ones. Until it matches, the
    // assertion throws and waitFor tries again.
    expect(requests).toHaveLength(count);
    return requests.map(({ body }) => {
      const { v, tid, cid, ua, ...own } = Object.fromEntries(new URLSearchParams(String(body)));
      expect([v, tid, cid, ua]).toEqual(['1', 'UA-1', 'visitor', 'Solvane/1.2']);
      return own;
    });
  });

const tops = { identifier: '1', name: 'Tops', price: new Decimal('19.99'), quantity: 2, coupons: ['A', 'B'] };
const tights = { identifier: '2', index: 3 };

// Calls made before there is a client keep the app details of that moment, hence the empty an, av
// and aid in the first hit and the filled ones in the last. The empty identifier gives way to the
// name as label, and cd1 comes from the click, since a product call passes on no extra parameters.
test('what comes before the service is ready is sent afterwards, in its order', async () => {
  const analytics = await start();
  analytics.screenview('/bag');
  analytics.addProduct('Product', { ...tops, gaQueryParams: { cd1: 'no' } });
  analytics.clickGeneric('Home', { identifier: '', name: 'Sale', index: 2, gaQueryParams: { cd1: 'yes' } });
  expect(await hits(2)).toEqual([
    { t: 'screenview', an: '', cd: '/bag', av: '', aid: '' },
    {
      ...{ t: 'event', ec: 'Home', ea: 'click', el: 'Sale', ev: '2', cd1: 'yes' },
      ...{ pa: 'add', pr1id: '1', pr1nm: 'Tops', pr1pr: '19.99', pr1qt: '2', pr1cc: 'A' },
    },
  ]);
  analytics.lifecycleActive();
  analytics.screenview('/bag');
  expect((await hits(4)).slice(2)).toEqual([
    { t: 'event', ec: 'lifecycle', ea: 'com.solvane.app', el: 'active' },
    { t: 'screenview', an: 'Solvane', cd: '/bag', av: '1.2.14', aid: 'com.solvane.app' },
  ]);
});

// Six calls wait and the search takes them along. Impressions are numbered within their list: New
// holds products 2 and 4 as il1pi1 and il1pi2, Best holds 3 as il2pi1. A count of 0 is still sent,
// as ev 0.
test('one hit carries all that can stand together', async () => {
  const analytics = await start();
  analytics.setTrafficSource({ id: 'spring', medium: 'mail' });
  analytics.impressionProduct('Home', { ...tights, list: 'New' });
  analytics.impressionProduct('Home', { identifier: '3', list: 'Best' });
  analytics.impressionProduct('Home', { identifier: '4', list: 'New' });
  analytics.impressionPromotion('Home', { identifier: 'a', slot: 'top' });
  analytics.checkout('Bag', [tights, { identifier: '3' }], { step: 1, option: 'Card' });
  analytics.searchGeneric('Search', { term: 'bra', count: 0 });
  expect(await hits(1)).toEqual([
    {
      ...{ t: 'event', ec: 'Search', ea: 'search', el: 'bra', ev: '0' },
      ...{ ci: 'spring', cm: 'mail' },
      ...{ il1nm: 'New', il1pi1id: '2', il1pi1ps: '3', il1pi2id: '4', il2nm: 'Best', il2pi1id: '3' },
      ...{ promo1id: 'a', promo1ps: 'top' },
      ...{ pa: 'checkout', cos: '1', col: 'Card', pr1id: '2', pr1ps: '3', pr2id: '3' },
    },
  ]);
});

// The add differs from the waiting detail, so the detail leaves first on a hit with ni 1. The
// second add has an equal action and joins as pr2. The refund then pushes out both adds, and
// itself rides on the call: three hits in all.
test('a product that was looked at does not count as bought', async () => {
  const analytics = await start();
  analytics.detailProduct('Product', tights, { list: 'New' });
  analytics.addProduct('Product', tights);
  analytics.addProduct('Product', { identifier: '3' });
  analytics.refundPartial('Orders', [tops], { identifier: '0001' });
  analytics.contactCall('Help', { number: '123' });
  const own = { t: 'event', ec: 'ecommerce', ea: 'product', ni: '1' };
  expect(await hits(3)).toEqual([
    { ...own, pa: 'detail', pal: 'New', pr1id: '2', pr1ps: '3' },
    { ...own, pa: 'add', pr1id: '2', pr1ps: '3', pr2id: '3' },
    {
      ...{ t: 'event', ec: 'Help', ea: 'contact', el: '123' },
      ...{ pa: 'refund', ti: '0001', pr1id: '1', pr1qt: '2' },
    },
  ]);
});

test.each([
  ['https://shop.example:8443/tops?sort=new', { dh: 'shop.example:8443', dp: '/tops' }],
  ['/tops/1', { dp: '/tops/1' }],
  [undefined, {}],
])('the page of %s', async (url, place) => {
  // Must come before the screenview call, which on the web is expected to end as a pageview. The
  // host keeps its port, the query is dropped, and a missing address leaves out both dh and dp.
  jest.replaceProperty(Platform, 'OS', 'web');
  (await start()).screenview('Tops', { url });
  expect(await hits(1)).toEqual([{ t: 'pageview', dt: 'Tops', ...place }]);
});
