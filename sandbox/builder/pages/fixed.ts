/*
 * Describes a page that stacks a picture, a few words and a link, with scrolling turned off. The
 * picture has `flex: 1` in place of a ratio, so it takes the height that the words and the link
 * leave over.
 */
import type { Page } from '../page.ts';
import { link, picture, stack, words } from '../parts.ts';

export const page: Page = {
  path: '/demo/fixed',
  name: 'One picture, one way on',
  about: 'A page that fills the screen and doesn’t scroll.',
  root: { scroll: false, safeArea: false },
  parts: [
    picture('stories/contour', 'Three outfits of the Contour range', {
      ratio: undefined,
      style: { flex: 1 },
    }),
    stack(
      { padding: 20, gap: 8 },
      words('Headline', 'Contour', { isHeading: true }),
      words('Text', 'Holds you where it should, and lets go everywhere else.'),
    ),
    link(
      '/shop/pindex/collection-contour',
      { alignItems: 'center', padding: 20, backgroundColor: '#333132' },
      words('Title', 'See the range', { style: { color: '#FFFFFF' } }),
    ),
  ],
};
