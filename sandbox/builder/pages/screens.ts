/*
 * Puts a headline above two screens that are named by their ids, then the signature, so their
 * content is not kept here.
 */
import type { Page } from '../page.ts';
import { screen, signature, stack, words } from '../parts.ts';

export const page: Page = {
  path: '/demo/screens',
  name: 'This week at Solvane',
  about: 'Two more pages inside this one, which other pages can show as well.',
  parts: [
    stack(
      { padding: 20, paddingBottom: 0 },
      words('Headline', 'What everybody asks for', { isHeading: true }),
    ),
    screen('best-sellers'),
    screen('care'),
    signature,
  ],
};
