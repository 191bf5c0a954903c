/*
 * Pins the request bodies and query parameters that the denormalizer makes of the app's records.
 * Bodies of addresses and payments go through JSON first, which drops undefined fields as a real
 * request would; listings and order updates are compared as they come.
 */
import type { CommerceProductQuery } from '@framework/commerce/records';
import Decimal from 'decimal.js';
import { DemandwareDenormalizer as denormalizer } from './denormalizer';

/** What is left of a body on its way. */
const sent = (body: unknown) => JSON.parse(JSON.stringify(body));

// Rows without a limit expect the default page size, 24. Page 3 at 12 a page starts at (3 - 1) *
// 12 = 24.
test.each<[string, CommerceProductQuery, object]>([
  ['a category', { categoryId: 'tops' }, { refine_1: 'cgid=tops', count: 24 }],
  ['a later page', { keyword: 'tank', page: 3, limit: 12 }, { q: 'tank', count: 12, start: 24 }],
  [
    'the chosen category before the asked one, in the order of the choice',
    { categoryId: 'tops', refinements: { c_size: ['S', 'M'], cgid: ['bras'] }, sortBy: 'best' },
    { refine_1: 'c_size=S|M', refine_2: 'cgid=bras', count: 24, sort: 'best' },
  ],
  [
    'no filters that were emptied again',
    { categoryId: 'tops', refinements: { c_size: [], cgid: '', priceRange: { min: 100, max: 20 } } },
    { refine_1: 'cgid=tops', refine_2: 'priceRange=(20..100)', count: 24 },
  ],
])('a listing asks for %s', (_, query, parameters) => {
  expect(denormalizer.productQuery(query)).toEqual(parameters);
});

test('an address leaves out its empty lines, but not its empty core', () => {
  const address = {
    id: 'Home',
    firstName: 'Ann',
    address1: '',
    address2: '',
    postalCode: '1',
    city: 'A',
    phone: '',
  };
  // `address1` belongs to the core and stays as ''; `address2` and `phone` are optional and go.
  // `preferred` stays too, because false isn't empty.
  expect(sent(denormalizer.customerAddress({ ...address, suite: '4', preferred: false }))).toEqual({
    address_id: 'Home',
    first_name: 'Ann',
    address1: '',
    postal_code: '1',
    city: 'A',
    suite: '4',
    preferred: false,
  });
  expect(denormalizer.address(undefined)).toBeUndefined();
});

test('a payment is made with its own id, a new payment method without one', () => {
  const paymentCard = { holder: 'Ann', number: '4111', expirationMonth: 1, expirationYear: 2030 };
  const payment_card = { holder: 'Ann', number: '4111', expiration_month: 1, expiration_year: 2030 };
  const amount = { value: new Decimal('20.05'), currencyCode: 'AUD' };
  // `p1` wins over `saved`, the Decimal becomes a plain number, and the empty gift code is
  // dropped.
  expect(
    sent(denormalizer.payment({ id: 'p1', customerPaymentId: 'saved', amount, giftCertificateCode: '' })),
  ).toEqual({ amount: 20.05, customer_payment_instrument_id: 'p1' });
  expect(sent(denormalizer.paymentMethod({ paymentMethodId: 'CREDIT_CARD', paymentCard }))).toEqual({
    payment_method_id: 'CREDIT_CARD',
    payment_card,
  });
});

// An unknown status and a missing one both give no body at all.
test.each([
  ['cancelled', { status: 'cancelled' }],
  ['lost', undefined],
  [undefined, undefined],
])('an order can become %s: %j', (status, body) => {
  expect(denormalizer.updateOrder({ orderId: '1', status })).toEqual(body);
});
