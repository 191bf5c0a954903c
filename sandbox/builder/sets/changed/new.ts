/*
 * Describes a page at /demo/new with an upright picture, a padded block of a heading and a text,
 * and the shared signature at its end.
 */
import type { Page } from '../../page.ts';
import { picture, signature, stack, words } from '../../parts.ts';

export const page: Page = {
  path: '/demo/new',
  name: 'The summit range',
  about: 'Here since the last visit.',
  parts: [
    picture('stories/summit', 'Three outfits of the Summit range', { ratio: 4 / 5 }),
    stack(
      { padding: 20, gap: 8 },
      words('Headline', 'Higher', { isHeading: true }),
      words('Text', 'Shells and layers for days that begin in the dark.'),
    ),
    signature,
  ],
};
