import type { Page } from '../../page.ts';
import { signature, stack, words } from '../../parts.ts';

export const page: Page = {
  path: '/wishlist',
  name: 'Wishlist',
  parts: [
    stack(
      { padding: 20, gap: 8 },
      words('Headline', 'Wishes of the team', { isHeading: true }),
      words('Text', 'What we would take home ourselves.'),
    ),
    signature,
  ],
};
