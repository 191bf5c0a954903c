/*
 * Describes a page for one category, which its path leaves open, so `example` names one that can
 * be visited. The link below the listing uses the same path with `all` and a search.
 */
import type { Page } from '../page.ts';
import { link, words } from '../parts.ts';

export const page: Page = {
  path: '/demo/listing/:categoryId',
  example: '/demo/listing/clothing-tanks',
  name: 'The whole rail',
  about: 'A whole category, to sort and to filter.',
  root: { scroll: false },
  parts: [
    { type: 'ListingV1', props: { dataSource: '1' } },
    link(
      '/demo/listing/all?q=leggings',
      { alignItems: 'center', padding: 16, backgroundColor: '#FFDFD7' },
      words('Text', 'Or look for leggings'),
    ),
  ],
};
