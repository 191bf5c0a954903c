/*
 * Fills a plain card under shop-clothing with a header and a category grid, which gets the
 * children of 'clothing' followed by 'clothing' itself, so that the parent stays reachable too.
 */
import { childrenOf } from '../../shop/categories.ts';
import { categoryGrid } from '../category-grid.ts';
import { aside, headline } from '../looks.ts';
import type { Post } from '../post.ts';

export const post: Post = {
  title: 'Clothing',
  tags: ['shop-clothing'],
  place: 10,
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { ...aside, paddingTop: 28, paddingBottom: 16 },
    private_blocks: [
      { private_type: 'Text', text: 'Clothing', accessibilityRole: 'header', textStyle: headline },
      categoryGrid(2, [...childrenOf('clothing'), 'clothing']),
    ],
  },
};
