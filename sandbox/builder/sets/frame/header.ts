/*
 * Describes the header as a page with one row: a button at each end that toggles the drawer on its
 * side, and between them a link to the new arrivals.
 */
import type { Page } from '../../page.ts';
import { ask, link, stack, words } from '../../parts.ts';

export const page: Page = {
  path: '/!header',
  name: 'Header',
  root: { contentContainerStyle: { backgroundColor: '#E4C5A6' } },
  parts: [
    stack(
      { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 8 },
      ask('Menu', 'ToggleLeftDrawer'),
      link(
        '/shop/pindex/collection-new_arrivals',
        { padding: 8 },
        words('Title', 'This week’s arrivals', { style: { fontSize: 14 } }),
      ),
      ask('Help', 'ToggleRightDrawer'),
    ),
  ],
};
