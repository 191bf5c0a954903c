/*
 * Describes a home page for the path '/': a wide picture, a greeting with a button that opens the
 * new arrivals, and the signature at the end.
 */
import type { Page } from '../../page.ts';
import { button, picture, signature, stack, words } from '../../parts.ts';

export const page: Page = {
  path: '/',
  name: 'Home of the day',
  parts: [
    picture('banners/contour', 'Three outfits of the Contour range', { ratio: 5 / 3 }),
    stack(
      { padding: 20, gap: 8 },
      words('Headline', 'Good morning', { isHeading: true }),
      words('Text', 'Today’s page is our editors’ own.'),
      button('See what is new', { onPress: { open: '/shop/pindex/collection-new_arrivals' } }),
    ),
    signature,
  ],
};
