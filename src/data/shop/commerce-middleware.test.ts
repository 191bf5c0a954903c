/*
 * Feeds the shop's documents through the platform's normalizer and then through the app's hooks,
 * and checks what the hooks add: menu entries, listing titles, paging and the bag's totals. No
 * shop is involved. The cache of categories belongs to its module and is shared by these tests, so
 * what one caches is there for the next.
 */
import type {
  BasketDocument,
  ProductSearchDocument,
} from '@framework/adapters/commerce-cloud/mapping/documents';
import { DemandwareNormalizer } from '@framework/adapters/commerce-cloud/normalizer';
import type { CommerceCart } from '@framework/commerce/records';
import { getCachedCategory } from './category-cache';
import { commerceCloudMiddleware as hooks } from './commerce-middleware';

const categories = ['a', 'b', 'c'].map((id) => ({ id }));

// In the first row only "b" is marked, so the others are hidden. In the second none is marked, and
// an empty set of marks lets all through.
test.each([
  ['those that are marked', [{ id: 'a' }, { id: 'b', c_showInMenu: true }, { id: 'c' }], ['b']],
  ['all where none is', categories, ['a', 'b', 'c']],
])('the menu shows %s', (_, children, shown) => {
  const document = { id: 'root', name: 'All', categories: children };
  const category = hooks.fetchCategory(document, DemandwareNormalizer.category(document));
  expect(category.categories?.map(({ id }) => id)).toEqual(shown);
  expect(getCachedCategory('root')).toMatchObject({ title: 'All' });
});

describe('listing', () => {
  const map = (document: ProductSearchDocument) =>
    hooks.fetchProductIndex(document, DemandwareNormalizer.productIndex(document, {}, 'AUD'));

  // A page has 24 products and the number is capped at that: 100 - (48 + 24) = 28 gives 24, and
  // 100 - (72 + 24) gives 4. Past the end it goes below zero, as -20 shows, so zero or less means
  // that nothing is left.
  test.each([
    [48, 24],
    [72, 4],
    [96, -20],
  ])('of 100 products, %i further on, has %i more to load', (start, nextPaginationCount) => {
    expect(map({ total: 100, start })).toMatchObject({ start, nextPaginationCount });
  });

  test('takes its title from the phrase, else the menu, else the id of the category', () => {
    const selected_refinements = { cgid: 'womens-tops_and_tees' };
    expect(map({ query: 'tank', selected_refinements }).title).toBe('tank');
    // Has to come before fetchCategory below, which caches a name for this id. Until then the
    // title is made from what follows the last hyphen, "tops_and_tees".
    expect(map({ selected_refinements }).title).toBe('Tops And Tees');
    const document = { id: selected_refinements.cgid, name: 'Tops' };
    hooks.fetchCategory(document, DemandwareNormalizer.category(document));
    expect(map({ selected_refinements }).title).toBe('Tops');
    expect(map({}).title).toBe('');
  });
});

describe('bag', () => {
  const map = (document: Partial<BasketDocument>): CommerceCart => {
    const basket = { basket_id: 'b1', product_sub_total: 0, ...document };
    const cart = DemandwareNormalizer.cart(basket, 'AUD');
    if (!cart) throw new Error('No bag');
    return hooks.fetchCart(basket, cart);
  };

  test('counts pieces and money over products and gift certificates', () => {
    const cart = map({
      product_items: [
        { item_id: '1', product_id: 'A', quantity: 1, base_price: 30.1, shipment_id: 'me' },
        { item_id: '2', product_id: 'B', quantity: 2, base_price: 30.1 },
        { item_id: '3', product_id: 'C', base_price: 30.1 },
      ],
      gift_certificate_items: [
        { gift_certificate_item_id: 'g1', c_pid: 'DIGGC_GLD_50', amount: 50 },
        { gift_certificate_item_id: 'g2' },
      ],
    });
    // The pieces are 1 + 2 + 0 + 1 + 1, as the line without a quantity counts as none and each
    // certificate as one. The money is 30.1 + 60.2 + 50; the certificate without an amount adds
    // nothing.
    expect(cart.itemCount).toBe(5);
    expect(cart.subTotalBeforePromo?.value.toString()).toBe('140.3');
    expect(cart.items[0]).toMatchObject({ shipmentId: 'me' });
    // Certificates follow the three product lines, so the first of them has index 3.
    expect(cart.items[3]).toMatchObject({
      itemId: 'g1',
      title: 'Digital Gift Card',
      productId: 'DIGGC_GLD_50',
      isGiftCertificateItem: true,
    });
  });

  test('counts every gift card of a line', () => {
    const cart = map({
      product_items: [
        {
          item_id: '1',
          product_id: 'PHYGC_GLD_50',
          quantity: 2,
          base_price: 0,
          price_after_item_discount: 100,
        },
      ],
    });
    expect(cart.subTotalBeforePromo?.value.toNumber()).toBe(100);
    // The base price of 0 is passed over: the 100 left after discounts is shared by the 2 cards.
    // The subtotal takes the line's total as it is.
    expect(cart.items[0]?.price?.value.toNumber()).toBe(50);
    expect(cart.items[0]?.totalPrice?.value.toNumber()).toBe(100);
  });

  test('that is empty has no subtotal', () => {
    expect(map({})).toMatchObject({ itemCount: 0, subTotalBeforePromo: undefined });
  });
});
