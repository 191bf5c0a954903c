/*
 * Describes a help page at /account/help, with a heading and a text in one block above the
 * signature.
 */
import type { Page } from '../../page.ts';
import { signature, stack, words } from '../../parts.ts';

export const page: Page = {
  path: '/account/help',
  name: 'Help',
  parts: [
    stack(
      { padding: 20, gap: 8 },
      words('Headline', 'Ask us anything', { isHeading: true }),
      words('Text', 'We answer every day from eight to eight.'),
    ),
    signature,
  ],
};
