/*
 * Describes a page for the path /wishlist: an upright picture, a few words with a button that
 * opens the listing of the Drift range, and the signature.
 */
import type { Page } from '../../page.ts';
import { button, picture, signature, stack, words } from '../../parts.ts';

export const page: Page = {
  path: '/wishlist',
  name: 'Wishlist',
  parts: [
    picture('stories/drift', 'Three outfits of the Drift range', { ratio: 4 / 5 }),
    stack(
      { padding: 20, gap: 8 },
      words('Headline', 'Wishes of the team', { isHeading: true }),
      words('Text', 'What we would take home ourselves.'),
      button('See the Drift range', { onPress: { open: '/shop/pindex/collection-drift' } }),
    ),
    signature,
  ],
};
