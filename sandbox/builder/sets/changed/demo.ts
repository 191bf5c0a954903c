/*
 * Puts another version of the demo page under the same path, with new words and a picture in front
 * of what is left of the former one.
 */
import type { Page, Part } from '../../page.ts';
import { page as former } from '../../pages/demo.ts';
import { picture, stack } from '../../parts.ts';

const newWords = (look: string, text: string, props: object = {}): Part => ({
  type: 'WordsV2',
  props: { look, text, ...props },
});

export const page: Page = {
  ...former,
  // The former parts may be a list or a function of the pages; either way the first two are
  // dropped.
  parts: (pages) => [
    stack(
      { padding: 20 },
      newWords('Headline', 'Changed a minute ago', { isHeading: true }),
      newWords('Text', 'The same page with other words, in another order.', { style: { marginTop: 8 } }),
    ),
    picture('banners/summit', 'Three outfits of the Summit range', { ratio: 5 / 3 }),
    ...(typeof former.parts === 'function' ? former.parts(pages) : former.parts).slice(2),
  ],
};
