import type { Page } from '../../page.ts';
import { words } from '../../parts.ts';

/** Apps keep their own listing, whatever is published there. */
export const page: Page = {
  path: '/shop/pindex/:categoryId',
  name: 'Listing',
  parts: [words('Headline', 'Nobody sees this listing')],
};
