/*
 * Introduces one story of the magazine with a headline and a line of text, and hands StoryV1 the
 * post's name rather than the story itself.
 */
import type { Page } from '../page.ts';
import { signature, stack, words } from '../parts.ts';

export const page: Page = {
  path: '/demo/story',
  name: 'From the magazine',
  about: 'A story of the magazine, where it belongs: beside what it tells of.',
  parts: [
    stack(
      { padding: 20, gap: 8 },
      words('Headline', 'Worth a slow read', { isHeading: true }),
      words('Text', 'Mia went from the mat to the market without changing once.'),
    ),
    { type: 'StoryV1', props: { post: 'ridge-all-day' } },
    signature,
  ],
};
