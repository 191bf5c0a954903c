/*
 * Describes the left drawer as a page: a heading beside a button that closes it, and below them a
 * link for each of the places.
 */
import type { Page } from '../../page.ts';
import { ask, link, stack, words } from '../../parts.ts';

/**
 * The keys are shown and the values are opened, in the order written here.
 */
const places = {
  'New arrivals': '/shop/pindex/collection-new_arrivals',
  Clothing: '/shop/category/clothing',
  Wishlist: '/wishlist',
  'Designed pages': '/demo',
};

export const page: Page = {
  path: '/!leftDrawer',
  name: 'Menu',
  parts: [
    stack(
      { padding: 24, gap: 8 },
      stack(
        { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
        words('Headline', 'Where to?', { isHeading: true }),
        ask('Close menu', 'CloseDrawer'),
      ),
      ...Object.entries(places).map(([name, href]) =>
        link(href, { paddingVertical: 12 }, words('Title', name)),
      ),
    ),
  ],
};
