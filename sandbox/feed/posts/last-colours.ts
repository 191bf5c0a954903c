/*
 * Shows the sale as a plain card: a banner picture, a heading with a subtitle, and two buttons
 * side by side, one to the sale and one to the best sellers.
 */
import { aside, button, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * The category is the last part of the path and brings its own prefix: 'collection-sale' becomes
 * /shop/pindex/collection-sale. The words and the action come after the spread so that they
 * replace any that the shared button has.
 */
const way = (words: string, category: string) => ({
  ...button,
  text: words,
  actions: { type: 'deep-link', value: `/shop/pindex/${category}` },
});

export const post: Post = {
  title: 'Last colours, lower prices',
  tags: ['shop-sale'],
  place: 10,
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { paddingBottom: 32 },
    private_blocks: [
      {
        private_type: 'Image',
        source: { uri: '/images/banners/contour.jpg?sw=1000' },
        accessibilityLabel: 'Bras and leggings in plum, black and berry',
        useRatio: true,
        ratio: 1.667,
      },
      {
        private_type: 'Text',
        text: 'Last colours, lower prices',
        accessibilityRole: 'header',
        containerStyle: { ...aside, marginTop: 24 },
        textStyle: headline,
        subtitle: {
          text: 'What we won’t dye again goes for less, until the last size is gone.',
          containerStyle: { marginTop: 8 },
          textStyle: text,
        },
      },
      {
        private_type: 'TwinCTA',
        containerStyle: aside,
        buttonSpacing: { marginLeft: 10 },
        contents: {
          leftCTA: way('SHOP SALE', 'collection-sale'),
          rightCTA: way('BEST SELLERS', 'collection-best_sellers'),
        },
      },
    ],
  },
};
