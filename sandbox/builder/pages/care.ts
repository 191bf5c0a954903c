import type { Page } from '../page.ts';
import { stack, words } from '../parts.ts';

export const page: Page = {
  name: 'How to care',
  parts: [
    stack(
      { margin: 20, padding: 20, backgroundColor: '#FFDFD7', gap: 8 },
      words('Title', 'Make it last', { isHeading: true }),
      words('Text', 'Cold water, no softener, no dryer. Your leggings keep their hold for years.'),
    ),
  ],
};
