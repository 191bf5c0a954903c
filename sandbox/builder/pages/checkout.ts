import { member } from '../members.ts';
import type { Page } from '../page.ts';

export const page: Page = {
  path: '/demo/checkout',
  name: 'Straight to the checkout',
  about: 'The web shop takes over, with what is in your bag.',
  root: { scroll: false },
  parts: [member('WebViewCheckout', { style: { flex: 1 } })],
};
