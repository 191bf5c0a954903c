/*
 * Describes the page of one product, which leaves all buying to the BuyV1 part and only hands it a
 * source and a failure message.
 */
import type { Page } from '../page.ts';
import { signature } from '../parts.ts';

export const page: Page = {
  path: '/demo/product/:productId',
  example: '/demo/product/TK201_BLK',
  name: 'The tank we live in',
  about: 'One product, and the bag right below it.',
  parts: [
    {
      type: 'BuyV1',
      props: { dataSource: '1', failure: 'That didn’t work. Try another size, or again in a moment.' },
    },
    signature,
  ],
};
