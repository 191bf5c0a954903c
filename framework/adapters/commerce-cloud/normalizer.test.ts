import type { CommerceProduct } from '@framework/commerce/records';
import Decimal from 'decimal.js';
import type {
  BasketDocument,
  OrderDocument,
  ProductDocument,
  ProductSearchDocument,
} from './mapping/documents';
import { DemandwareNormalizer as normalizer } from './normalizer';

const money = (value: number | string, currencyCode = 'AUD') => ({ value: new Decimal(value), currencyCode });

/** What the platform adds to every document that it sends. */
const platformFields = { _v: '20.4', _type: 'document', _resource_state: 'ab12', c_unheardOf: { deep: [1] } };

describe('catalogue', () => {
  const product = (document: Partial<ProductDocument>) =>
    normalizer.product({ ...platformFields, id: 'S1_BLK', ...document }, 'AUD');

  test('a product with everything', () => {
    expect(
      product({
        name: 'Tank',
        brand: 'Solvane',
        currency: 'NZD',
        price: 79.95,
        prices: { 'usd-list-prices': '99.95' },
        inventory: { orderable: true, stock_level: 3 },
        master: { master_id: 'S1', orderable: true, price: 0 },
        product_promotions: [{ callout_msg: 'Two for one' }, {}],
        variation_attributes: [{ id: 'size', values: [{ value: 'S', orderable: true }] }],
        variants: [{ product_id: 'S1_BLK_S', price: 79.95, variation_values: { color: 'BLK', size: 'S' } }],
      }),
    ).toEqual({
      id: 'S1_BLK',
      handle: 'S1_BLK',
      title: 'Tank',
      brand: 'Solvane',
      images: [],
      price: money(79.95, 'NZD'),
      originalPrice: money('99.95', 'NZD'),
      available: true,
      inventory: { orderable: true, stock: 3 },
      master: { id: 'S1', orderable: true, price: money(0, 'NZD') },
      promotions: ['Two for one'],
      options: [{ id: 'size', name: '', values: [{ name: '', value: 'S', available: true }] }],
      variants: [
        {
          id: 'S1_BLK_S',
          price: money(79.95, 'NZD'),
          optionValues: [
            { name: 'color', value: 'BLK' },
            { name: 'size', value: 'S' },
          ],
        },
      ],
    });
  });

  test('a product with nothing', () => {
    expect(product({})).toEqual({ id: 'S1_BLK', handle: 'S1_BLK', title: '', images: [] });
  });

  const large = { view_type: 'large', images: [{ link: 'large.jpg' }] };
  test.each([
    ['the sharpest group', [large, { view_type: 'hi-res', images: [{ link: 'sharp.jpg' }] }], ['sharp.jpg']],
    ['else the large one', [{ view_type: 'small', images: [{ link: 'small.jpg' }] }, large], ['large.jpg']],
    ['no other', [{ view_type: 'swatch', images: [{ link: 'swatch.jpg' }] }], []],
    [
      'the image server where the link is missing',
      [{ view_type: 'large', images: [{ link: '', dis_base_link: 'dis.jpg' }, {}] }],
      ['dis.jpg', ''],
    ],
  ])('pictures: %s', (_, groups, addresses) => {
    expect(normalizer.images(groups).map(({ uri }) => uri)).toEqual(addresses);
  });

  const index = (document: ProductSearchDocument) => normalizer.productIndex(document, {}, 'AUD');

  test.each([
    [{ start: 48, count: 24 }, 3],
    [{ start: 48, count: 6 }, 3],
    [{ start: 0, count: 0 }, 1],
    [{}, 1],
  ])('the page of %j is %i', (document, page) => {
    expect(index(document).page).toBe(page);
  });

  test('a listing leaves out filters and sortings that the shopper could not use', () => {
    expect(
      index({
        ...platformFields,
        hits: [{ product_id: 'S1_BLK', price: 20, image: { link: 'a.jpg', alt: 'A' } }],
        sorting_options: [{ id: 'best', label: 'Best' }, { id: 'hidden' }],
        refinements: [
          { attribute_id: 'c_size', values: [{ value: 'S', hit_count: 2 }] },
          { attribute_id: 'c_fit', values: [] },
        ],
        selected_refinements: { cgid: 'tops', c_size: 'S|M', c_fit: null },
        next: 'https://shop.example/next',
      }),
    ).toEqual({
      products: [
        {
          id: 'S1_BLK',
          handle: 'S1_BLK',
          title: '',
          images: [{ uri: 'a.jpg', alt: 'A' }],
          price: money(20),
        },
      ],
      page: 1,
      sortingOptions: [{ id: 'best', title: 'Best' }],
      refinements: [{ id: 'c_size', title: '', values: [{ value: 'S', title: '', count: 2 }] }],
      selectedRefinements: { cgid: ['tops'], c_size: ['S', 'M'], c_fit: [''] },
      hasNextPage: true,
      hasPrevPage: false,
    });
  });

  test.each([
    ['"Size"', 'Size'],
    ['8', '8'],
    ['{ "default": "Size" }', ''],
    ['null', ''],
  ])('a filter and a value labelled %s read "%s"', (label, title) => {
    const values = `[{ "value": "S", "label": ${label} }]`;
    const document = JSON.parse(`[{ "attribute_id": "c_size", "label": ${label}, "values": ${values} }]`);
    expect(normalizer.refinements(document)).toEqual([
      { id: 'c_size', title, values: [{ value: 'S', title }] },
    ]);
  });

  test('suggestions are left out where a group of them or a name is missing', () => {
    expect(
      normalizer.searchSuggestion({
        brand_suggestions: { brands: ['Solvane', ''] },
        category_suggestions: {},
        product_suggestions: { products: [{ product_id: 'S1', product_name: 'Tank' }, { product_id: 'S2' }] },
      }),
    ).toEqual({
      query: '',
      brandSuggestions: { brands: [{ title: 'Solvane' }] },
      productSuggestions: { products: [{ productId: 'S1', title: 'Tank' }] },
    });
  });

  test("the retailer's own attributes of a promotion lose their prefix", () => {
    const { customProperties, startDate } = normalizer.productPromotion({
      id: 'P1',
      start_date: '2024-05-01T00:00:00Z',
      c_c_terms: 'Some',
    });
    expect(customProperties).toEqual({ c_terms: 'Some' });
    expect(startDate).toEqual(new Date('2024-05-01T00:00:00Z'));
  });
});

describe('basket', () => {
  const cart = (document: Partial<BasketDocument>, details?: CommerceProduct[]) =>
    normalizer.cart({ ...platformFields, basket_id: 'b1', ...document }, 'AUD', details);

  test('an empty one, and none', () => {
    expect(cart({ product_sub_total: 0 })).toEqual({
      id: 'b1',
      items: [],
      subtotal: money(0),
      promos: [],
      bonusDiscountLineItems: [],
      shipments: [],
      payments: [],
    });
    expect(normalizer.cart(undefined, 'AUD')).toBeUndefined();
  });

  test('sums: gift certificates count, and an open order total gives way', () => {
    expect(
      cart({
        currency: 'NZD',
        product_sub_total: 100.1,
        product_total: 90,
        order_total: 0,
        shipping_total: 0,
        gift_certificate_items: [{ amount: 20.2 }, { amount: '30' }, {}],
      }),
    ).toMatchObject({
      subtotal: money('150.3', 'NZD'),
      total: money('140.2', 'NZD'),
      shipping: money(0, 'NZD'),
    });
  });

  test('a line shows the variant, but offers the choice of its master', () => {
    const sizes = [{ id: 'size', name: 'Size', values: [] }];
    const variant: CommerceProduct = {
      id: 'S1_S',
      title: '',
      images: [],
      available: true,
      master: { id: 'S1' },
    };
    const master: CommerceProduct = {
      id: 'S1',
      title: '',
      images: [{ uri: 'm.jpg' }],
      brand: 'B',
      options: sizes,
    };
    const lines = cart(
      {
        product_items: [
          { item_id: 'i1', product_id: 'S1_S', quantity: 2, base_price: 10, price: 20 },
          { quantity: 1, price_adjustments: [{ promotion_id: 'P1', price: -5 }, { price: -1 }] },
        ],
      },
      [variant, master],
    )?.items;
    expect(lines).toEqual([
      {
        itemId: 'i1',
        productId: 'S1_S',
        handle: 'S1_S',
        title: '',
        quantity: 2,
        price: money(10),
        originalPrice: money(10),
        totalPrice: money(20),
        images: [],
        brand: 'B',
        available: true,
        options: sizes,
      },
      {
        itemId: '',
        productId: '',
        handle: '',
        title: '',
        quantity: 1,
        promotions: [{ id: 'P1', price: money(-5) }],
      },
    ]);
  });

  test('coupons, each with the first discount that the basket has for it', () => {
    const coupon_items = [
      { coupon_item_id: 'c1', code: 'TEN', valid: true, status_code: 'applied' },
      { code: 'GIFT' },
    ];
    const result = cart({
      coupon_items,
      order_price_adjustments: [
        { coupon_code: 'TEN', price: -10 },
        { coupon_code: 'TEN', price: -3 },
      ],
    });
    expect(result?.promos).toEqual([
      { id: 'c1', code: 'TEN', valid: true, status: 'applied', value: money(-10) },
      { id: '', code: 'GIFT', valid: false },
    ]);
    expect(result?.couponItems).toBe(coupon_items);
  });

  test('only shipments with an address and a method, and an offer that allows one gift at least', () => {
    const shipping_method = { id: 'standard', price: 9.95 };
    expect(
      cart({
        shipments: [
          { shipment_id: 'me', shipping_method },
          { shipment_id: 'store', shipping_method, shipping_address: { address_id: 'Home' } },
        ],
        bonus_discount_line_items: [{ id: 'o1', promotion_id: 'P1', max_bonus_items: 0 }],
      }),
    ).toMatchObject({
      shipments: [
        {
          id: 'store',
          gift: false,
          address: { id: 'Home', firstName: '', city: '' },
          shippingMethod: { id: 'standard', name: '', price: money(9.95), shippingPromotions: [] },
        },
      ],
      bonusDiscountLineItems: [{ id: 'o1', promotionId: 'P1', maxBonusItems: 1, bonusProducts: [] }],
    });
  });
});

test.each<[OrderDocument, string]>([
  [{ currency: 'NZD' }, 'NZD'],
  [{ currency: '' }, ''],
  [{}, 'AUD'],
])('the sums of the order %j are in "%s"', (document, currencyCode) => {
  expect(normalizer.order({ ...document, order_total: 5 }, 'AUD')).toMatchObject({
    currency: currencyCode,
    orderTotal: money(5, currencyCode),
  });
});

test.each([
  [
    'a product',
    (lists: object) => normalizer.product({ id: 'S1', ...lists }, 'AUD'),
    ['image_groups', 'variation_attributes', 'variants', 'product_promotions'],
  ],
  [
    'a listing',
    (lists: object) => normalizer.productIndex({ total: 0, ...lists }, {}, 'AUD'),
    ['hits', 'sorting_options', 'refinements'],
  ],
  [
    'a basket',
    (lists: object) => normalizer.cart({ basket_id: 'b1', product_sub_total: 0, ...lists }, 'AUD'),
    ['product_items', 'gift_certificate_items', 'coupon_items', 'bonus_discount_line_items', 'shipments'],
  ],
])('%s may have null in the place of a list', (_, map, names) => {
  expect(map(Object.fromEntries(names.map((name) => [name, null])))).toEqual(map({}));
});

describe('customer', () => {
  test('saved payment methods and wishlist items get what they may lack', () => {
    expect(
      normalizer.paymentMethods({ data: [{ payment_instrument_id: 'p1', payment_card: { holder: 'Ann' } }] }),
    ).toMatchObject([{ id: 'p1', paymentCard: { holder: 'Ann', expirationMonth: 0, expirationYear: 0 } }]);
    expect(
      normalizer.productListItem({ id: 'w1', product_id: 'S1', type: 'product', quantity: 0 }),
    ).toMatchObject({ quantity: 1, purchasedQuantity: 0, public: false });
  });

  const answer = (payload: object, headers = {}) => ({
    status: 200,
    statusText: 'OK',
    config: {} as never,
    data: { customer_id: 'guest1', auth_type: 'guest' },
    headers: {
      authorization: `Bearer head.${Buffer.from(JSON.stringify(payload)).toString('base64url')}.signature`,
      ...headers,
    },
  });

  test('a session ends five minutes before its token', () => {
    const exp = Date.parse('2024-05-01T12:00:00Z') / 1000;
    const session = answer({ exp, sub: 'ÿ÷þ' });
    expect(normalizer.sessionToken(session)).toEqual({
      token: {
        customer_id: 'guest1',
        auth_type: 'guest',
        authorization: session.headers.authorization,
      },
      expiresAt: new Date('2024-05-01T11:55:00Z'),
    });
    expect(normalizer.sessionToken(answer({}, { authorization: undefined }))).toBeUndefined();
    expect(() => normalizer.sessionToken(answer({}, { authorization: 'Bearer torn' }))).toThrow();
  });

  test('a session lasts no shorter on a device whose clock is fast', () => {
    const iat = Date.now() / 1000 - 3 * 60 * 60;
    const session = normalizer.sessionToken(answer({ iat, exp: iat + 30 * 60 }));
    expect((Number(session?.expiresAt) - Date.now()) / 60_000).toBeCloseTo(25);
  });
});
