/*
 * Describes the right drawer as a page: a heading beside a button that closes it, a text, and a
 * link that leads to the store locator.
 */
import type { Page } from '../../page.ts';
import { ask, link, stack, words } from '../../parts.ts';

export const page: Page = {
  path: '/!rightDrawer',
  name: 'Help',
  parts: [
    stack(
      { padding: 24, gap: 8 },
      stack(
        { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
        words('Headline', 'Need a hand?', { isHeading: true }),
        ask('Close help', 'CloseDrawer'),
      ),
      words('Text', 'Try it on where you like it best, and ask the people who wear it.'),
      link('/account/store-locator', { paddingVertical: 12 }, words('Title', 'Find a store')),
    ),
  ],
};
