/*
 * Builds the index page at `/demo`: a banner, an introduction, a card for each page that describes
 * itself, and one publishing part for each entry of the sets folder. That folder is read once,
 * while the module loads, so an entry added later appears only after the module is loaded anew.
 */
import { readdirSync } from 'node:fs';
import type { Page, Part } from '../page.ts';
import { picture, signature, stack, words } from '../parts.ts';

/** Each has a folder of its own. */
const sets = readdirSync(new URL('../sets/', import.meta.url)).sort();

/** One below the other, or two beside each other where there is room. */
const card = (href: string, ...parts: Part[]): Part => ({
  type: 'LinkV1',
  props: { href, style: { padding: 16, backgroundColor: '#F9F7F7' }, smStyle: { width: '48%' } },
  parts,
});

export const page: Page = {
  path: '/demo',
  name: 'Designed pages',
  // A function here, because the cards come from the list of pages. A page without `about` gets no
  // card. The link prefers `example` to `path`, since a path such as `/demo/listing/:categoryId`
  // still has a placeholder.
  parts: (pages) => [
    picture('banners/halo', 'Three outfits of the Halo range', { ratio: 5 / 3 }),
    stack(
      { padding: 20 },
      words('Headline', 'Made this morning', { isHeading: true }),
      words('Text', 'Editors put these pages together. They are here as soon as they are published.', {
        style: { marginTop: 8 },
      }),
    ),
    {
      type: 'StackV1',
      props: {
        style: { gap: 12, paddingHorizontal: 20 },
        smStyle: { flexDirection: 'row', flexWrap: 'wrap' },
      },
      parts: pages
        .filter(({ about }) => about)
        .map(({ path = '', example = path, name, about = '' }) =>
          card(example, words('Title', name), words('Text', about)),
        ),
    },
    stack(
      { paddingHorizontal: 20, paddingTop: 20, gap: 12 },
      words('Title', 'Publish more', { isHeading: true }),
      ...sets.map((set) => ({ type: 'PublishV1', props: { set } })),
    ),
    signature,
  ],
};
