import { makeWishlistShareUrl } from './wishlist-share-url';

test('a wishlist is shared as a page of the storefront', () => {
  const { pathname, searchParams } = new URL(makeWishlistShareUrl('c0ffee'));
  expect([pathname, searchParams.get('id')]).toEqual([expect.stringMatching(/Wishlist/), 'c0ffee']);
});
