/*
 * Tries the wishlist lookup with ids that match exactly, by their beginning, through the master,
 * or not at all.
 */
import type { CommerceProductListItem } from '@framework/commerce/records';
import { findWishlistItem } from './find-item';

// `A1` has to pass over `A10`, which stands first: only an underscore after the id marks a colour
// or size. For the same reason `A` finds nothing.
test.each([
  ['A1', 'A1_BLK'],
  ['A10', 'A10'],
  ['M7', 'B2'],
  ['A', undefined],
  ['', undefined],
])('for "%s", the item of %s is found', (productId, expected) => {
  const items = [
    { productId: 'A10' },
    { productId: 'A1_BLK' },
    { productId: 'B2', product: { id: 'B2', title: 'B2', master: { id: 'M7' } } },
  ] as CommerceProductListItem[];
  expect(findWishlistItem(items, productId)?.productId).toBe(expected);
});
