import type { Page } from '../../page.ts';
import { signature, stack, words } from '../../parts.ts';

export const page: Page = {
  path: '/',
  name: 'Home of the day',
  parts: [
    stack(
      { padding: 20, gap: 8 },
      words('Headline', 'Good morning', { isHeading: true }),
      words('Text', 'Today’s page is our editors’ own.'),
    ),
    signature,
  ],
};
