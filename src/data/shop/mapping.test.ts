import type { BasketDocument, ProductDocument } from '@framework/adapters/commerce-cloud/mapping/documents';
import { DemandwareNormalizer } from '@framework/adapters/commerce-cloud/normalizer';
import Decimal from 'decimal.js';
import { sfDenormalizer, sfNormalizer } from './mapping';

const money = (value: number | string, currencyCode = 'AUD') => ({ value: new Decimal(value), currencyCode });

describe('product', () => {
  const map = (fields: Partial<ProductDocument>) => {
    const document = {
      id: 'S1_BLK',
      currency: 'AUD',
      price: 50,
      prices: { 'usd-list-prices': 60 },
      ...fields,
    };
    return sfNormalizer.product(document, DemandwareNormalizer.product(document, 'AUD'));
  };

  test.each<[string, ProductDocument['c_price'], object]>([
    ['without own prices', undefined, { price: money(50), originalPrice: money(60) }],
    [
      'with a range',
      {
        type: 'range',
        min: { sales: { value: 40, currency: 'AUD' } },
        max: { sales: { value: 45.5, currency: 'AUD' } },
      },
      { price: money(50), originalPrice: money(60), rangePrice: { min: money(40), max: money('45.5') } },
    ],
    [
      'that was never dearer',
      { type: 'sales', sales: { value: 49, currency: 'NZD' } },
      { price: money(49, 'NZD'), originalPrice: undefined },
    ],
  ])('prices of one %s', (_, c_price, prices) => {
    const { price, originalPrice, rangePrice } = map({ c_price });
    expect({ price, originalPrice, rangePrice }).toEqual(prices);
  });

  test('one colour of a style', () => {
    expect(
      map({
        long_description: '<ul>a</ul><ul>b</ul>',
        master: { master_id: 'S1' },
        c_styleCode: 'S1',
        c_color: 'BLK',
        c_colourCode: 'BLK',
        c_colourProductCode: 'S1_BLK',
        c_hexColor: '000',
        c_hexColors: { BLK: '000' },
        c_productSubTypeName: 'A Sports Bra',
        c_bvAverageRating: 4.2,
        variation_groups: [{ product_id: 'S1_BLK' }, { product_id: 'S1_RED' }],
        variation_attributes: [
          { id: 'width' },
          { id: 'size', name: 'Size' },
          { id: 'color', name: 'Colour', values: [{ value: 'BLK' }, { value: 'RED', name: 'Red' }] },
        ],
        image_groups: [
          { view_type: 'large', images: [{ link: 'x', dis_base_link: 'https://a/1.jpg?sw=9' }, {}] },
        ],
      }),
    ).toMatchObject({
      description: '<ul>a</ul><br /><ul>b</ul><br /><div><p>Style: S1</p></div>',
      images: [{ uri: 'https://a/1.jpg?sw=600' }, { uri: '' }],
      options: [
        {
          id: 'color',
          name: 'Colour',
          values: [
            { value: 'BLK', swatch: '#000' },
            { value: 'RED', name: 'Red' },
          ],
        },
        { id: 'size', name: 'Size' },
      ],
      colorVariations: {
        values: [
          { id: 'S1_BLK', hexColor: '000' },
          { id: 'S1_RED', hexColor: undefined },
        ],
      },
      variationGroupIds: ['S1_BLK', 'S1_RED'],
      categoryLabel: 'Sports Bras',
      review: { summary: { averageRating: 4.2, reviewCount: 0 } },
      isSetProduct: false,
    });
  });

  test('a product without colours still has the option first', () => {
    expect(map({}).options).toEqual([{ id: 'color', name: 'Color', values: [] }]);
  });

  test('each product of a batch is mapped with its own document', () => {
    const data = [
      { id: 'A', c_color: 'BLK' },
      { id: 'B', c_color: 'RED' },
    ];
    const records = ['B', 'A', 'C'].map((id) => ({ id, title: id }));
    expect(sfNormalizer.products({ data }, records).map(({ colorCode }) => colorCode)).toEqual([
      'RED',
      'BLK',
      undefined,
    ]);
  });
});

test('a lean basket keeps every shipment and leaves the gift certificates out of the subtotal', () => {
  const document: BasketDocument = {
    basket_id: 'b1',
    currency: 'AUD',
    product_sub_total: 100,
    gift_certificate_items: [{ amount: 50 }],
    product_items: [{ item_id: 'i1', product_id: 'S1', quantity: 1, c_fromStoreId: 'AU1' }],
    product_details: [{ id: 'S1', masterID: 'S', isMarketplace: false }],
    shipments: [{ shipment_id: 'store', c_shipmentType: 'instore' }],
    payment_instruments: [{ c_afterPayToken: 'after', payment_bank_account: { holder: 'Ann' } }],
  };
  const cart = sfNormalizer.cart(document, 'NZD');
  expect(cart).toMatchObject({
    subtotal: money(100),
    items: [{ itemId: 'i1', masterID: 'S', isMarketplace: false, fromStoreId: 'AU1' }],
    shipments: [{ id: 'store', isShipToStore: true }],
    payments: [{ afterPayToken: 'after', passwordDigest: '' }],
  });
  expect(cart?.payments?.[0]).not.toHaveProperty('paymentBankAccount');
  expect(cart).not.toHaveProperty('couponItems');
});

test('an account tells only the lists that came with it, so that it can be merged into a known one', () => {
  const account = sfNormalizer.customerAccount({ customer_id: 'c1', c_customer_groups: ['Everyone'] });
  expect(account).toMatchObject({ customerId: 'c1', email: '', customerGroups: { Everyone: true } });
  expect(account).not.toHaveProperty('addresses');
  expect(account).not.toHaveProperty('paymentInstruments');
});

test('what is left to a discount is exact', () => {
  const approaching_discounts = [
    { condition_threshold: 100, merchandise_total: 79.95, promotion_link: { callout_msg: 'Free delivery' } },
  ];
  expect(sfNormalizer.normalizeApproachingDiscounts({ approaching_discounts }, 'AUD')).toEqual([
    { amount: money('20.05'), promotionMessage: 'Free delivery' },
  ]);
  expect(sfNormalizer.normalizeApproachingDiscounts({}, 'AUD')).toEqual([]);
});

test.each([
  [
    { distance: 10, distance_unit: 'km' },
    { distanceMiles: 6.21371, distanceKilometers: 10 },
  ],
  [
    { distance: 10, distance_unit: 'mi' },
    { distanceMiles: 10, distanceKilometers: 10 / 0.621371 },
  ],
  [{}, { distanceMiles: 0, distanceKilometers: 0 }],
])('a store at %j', (place, distance) => {
  const store = { id: '1', name: ' Manly ', latitude: -33, longitude: 151, ...place };
  const hours = 'Monday: 9 to 5<br />\nTuesday: 9 to 5</br>Sunday: closed';
  expect(sfNormalizer.normalizeBopisStore({ ...store, store_hours: hours })).toMatchObject({
    distance,
    address: { firstName: 'Manly', address1: '' },
    storeHours: ['Monday: 9 to 5', 'Tuesday: 9 to 5', 'Sunday: closed'],
  });
});

test('an order has its own sums and all shipments', () => {
  expect(
    sfNormalizer.fetchNormalizedOrder({
      order_no: 'SV1',
      currency: 'AUD',
      product_total: 80,
      product_sub_total: 90,
      customer_info: { customer_id: 'c1', customer_name: 'Ann Lee' },
      product_items: [{ item_id: 'i1', quantity: 1, shipment_id: 'me' }],
      shipments: [{ shipment_id: 'me' }],
    }),
  ).toMatchObject({
    orderId: 'SV1',
    total: money(80),
    subtotal: money(90),
    customerInfo: { customerId: 'c1', customerName: 'Ann Lee' },
    productItems: [{ itemId: 'i1', shipmentId: 'me' }],
    shipments: [{ id: 'me' }],
  });
});

test('products that the shop took out of the bag', () => {
  const key = 'Out of Stock Products';
  expect(
    sfNormalizer.outOfStockIds({
      basket_id: 'b1',
      _flash: [{ type: 'Other' }, { type: key, details: { [key]: 'A,B' } }],
    }),
  ).toEqual(['A', 'B']);
  expect(sfNormalizer.outOfStockIds({ basket_id: 'b1' })).toEqual([]);
});

test('an address form can clear a line, and its former name stays behind', () => {
  const address = {
    id: 'Home',
    oldId: 'Old',
    firstName: 'Ann',
    address1: 'A',
    address2: '',
    postalCode: '',
    city: '',
  };
  const body = sfDenormalizer.getNormalizeAddress(address);
  expect(body).toMatchObject({ address_id: 'Home', address2: '' });
  expect(Object.values(body)).not.toContain('Old');
});
