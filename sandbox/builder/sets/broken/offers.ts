import type { Page } from '../../page.ts';
import { words } from '../../parts.ts';

/** No app can read this path. */
export const page: Page = {
  path: '/offers/:id?',
  name: 'Offers',
  parts: [words('Headline', 'Nobody finds these offers')],
};
