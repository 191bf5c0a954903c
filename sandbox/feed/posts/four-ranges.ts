/*
 * Builds a card of four picture tiles, each leading to the collection of its range. A local helper
 * turns a range id and two short texts into a tile, and the post lays four of them out in a
 * SideBySideImages block under a heading.
 */
import type { RangeId } from '../../shop/ranges.ts';
import { aside, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * The id serves twice: 'halo' gives both /images/stories/halo.jpg?sw=600 and
 * /shop/pindex/collection-halo, so a new range needs a picture and a collection under that same
 * id. The sizes follow the spread styles because later keys win.
 */
const way = (range: RangeId, name: string, feel: string) => ({
  private_type: 'ImageWithOverlay',
  source: { uri: `/images/stories/${range}.jpg?sw=600` },
  useRatio: true,
  ratio: 0.8,
  link: `/shop/pindex/collection-${range}`,
  containerStyle: { paddingLeft: 5, paddingRight: 5, marginBottom: 16 },
  textOverlay: {
    enabled: true,
    options: { verticalAlignment: 'bottom', fullWidth: true, backgroundColor: '#fff', padding: 8 },
    items: [
      { private_type: 'Text', text: name, textStyle: { ...headline, fontSize: 28, lineHeight: 30 } },
      { private_type: 'Text', text: feel, textStyle: { ...text, fontSize: 14, lineHeight: 20 } },
    ],
  },
});

export const post: Post = {
  title: 'Pick your feel',
  tags: ['shop-collections'],
  place: 10,
  content: {
    private_type: 'Card',
    plainCard: true,
    private_blocks: [
      {
        private_type: 'Text',
        text: 'Pick your feel',
        accessibilityRole: 'header',
        containerStyle: { ...aside, paddingTop: 28, paddingBottom: 16 },
        textStyle: headline,
      },
      {
        private_type: 'SideBySideImages',
        containerStyle: { paddingLeft: 15, paddingRight: 15, paddingBottom: 16 },
        items: [
          way('halo', 'Halo', 'Your second skin'),
          way('contour', 'Contour', 'Firm to the last rep'),
          way('tempo', 'Tempo', 'Dry before you are'),
          way('ridge', 'Ridge', 'Ribs, and no seams'),
        ],
      },
    ],
  },
};
