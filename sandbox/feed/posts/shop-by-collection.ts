/*
 * Fills a plain card under shop-clothing with a title row and a grid of collections. The grid gets
 * only the children of 'collection'; the parent is reached through the 'See all' link in the title
 * row instead of a last entry in the grid.
 */
import { childrenOf } from '../../shop/categories.ts';
import { categoryGrid } from '../category-grid.ts';
import { aside, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

export const post: Post = {
  title: 'Made to be worn together',
  tags: ['shop-clothing'],
  place: 40,
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { ...aside, paddingTop: 36, paddingBottom: 16 },
    private_blocks: [
      {
        private_type: 'TitleWithLink',
        contents: {
          Text: { text: 'Collections', accessibilityRole: 'header', textStyle: headline },
          TextLink: {
            enabled: true,
            text: 'See all',
            link: '/shop/pindex/collection',
            textStyle: { ...text, textDecorationLine: 'underline' },
          },
        },
      },
      categoryGrid(3, childrenOf('collection')),
    ],
  },
};
