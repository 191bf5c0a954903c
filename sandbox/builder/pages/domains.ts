/*
 * Describes a page with a headline, a shelf and the signature. The shelf is given a category id
 * and no products of its own.
 */
import type { Page } from '../page.ts';
import { signature, words } from '../parts.ts';

export const page: Page = {
  path: '/demo/domains',
  name: 'Tights, as the app has them',
  about: 'A shelf that takes its products from what the app knows of the shop.',
  parts: [
    words('Headline', 'Tights and leggings', { isHeading: true, style: { padding: 20, paddingBottom: 0 } }),
    { type: 'ShelfV1', props: { categoryId: 'clothing-tights_and_leggings' } },
    signature,
  ],
};
