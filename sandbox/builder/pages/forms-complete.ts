import type { Page } from '../page.ts';
import { button, stack, words } from '../parts.ts';

/** Where each form of `/demo/forms` leads. */
export const page: Page = {
  path: '/demo/forms/complete',
  name: 'All filled in',
  parts: [
    stack(
      { padding: 20, gap: 8 },
      words('Headline', 'Nothing is missing', { isHeading: true }),
      words('Text', 'These forms are here to be tried: we keep none of your lines.', {
        style: { marginBottom: 12 },
      }),
      button('See the other pages', { onPress: { open: '/demo' } }),
    ),
  ],
};
