import type { Page } from '../page.ts';
import { signature, stack, words } from '../parts.ts';

export const page: Page = {
  path: '/adapters/shopify',
  name: 'The shop on Shopify',
  about: 'Collections and products of a shop on another platform.',
  parts: [
    stack({ padding: 20, gap: 8 }, words('Headline', 'From our Shopify store', { isHeading: true })),
    signature,
  ],
};
