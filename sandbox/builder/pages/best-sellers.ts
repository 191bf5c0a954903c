import type { Page } from '../page.ts';
import { stack, words } from '../parts.ts';

export const page: Page = {
  name: 'Worn most',
  parts: [
    stack({ padding: 20, gap: 16 }, words('Title', 'Worn most this week', { isHeading: true }), {
      type: 'ShopV1',
      props: { dataSource: '1', products: ['TK201_BLK', 'LG402_SGE'] },
    }),
  ],
};
