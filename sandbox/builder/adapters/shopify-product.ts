import { field, mixed } from '../expressions.ts';
import { member, notice, text } from '../members.ts';
import type { Page } from '../page.ts';
import { option, productDetails } from '../shop-parts.ts';

export const page: Page = {
  path: '/adapters/shopify/:productId',
  name: 'From our American store',
  parts: [
    member(
      'ProductZone',
      { commerceDataSource: { selectedSource: '4', id: { shouldUseRoute: true } } },
      notice('loading', 'One moment, we are getting it from the shelf …'),
      notice('failure', 'This one isn’t on our shelves any longer.'),
      productDetails(option(0, 'Color'), option(1, 'Size'), text('text', mixed(field('description')))),
    ),
  ],
};
