/*
 * Fills a plain card under shop-clothing with a header and a category grid, which gets the result
 * of childrenOf('accessories') and then the parent category itself as its last entry.
 */
import { childrenOf } from '../../shop/categories.ts';
import { categoryGrid } from '../category-grid.ts';
import { aside, headline } from '../looks.ts';
import type { Post } from '../post.ts';

export const post: Post = {
  title: 'Accessories',
  tags: ['shop-clothing'],
  place: 30,
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { ...aside, paddingTop: 36, paddingBottom: 16 },
    private_blocks: [
      {
        private_type: 'Text',
        text: 'The rest of your kit',
        accessibilityRole: 'header',
        textStyle: headline,
      },
      categoryGrid(3, [...childrenOf('accessories'), 'accessories']),
    ],
  },
};
