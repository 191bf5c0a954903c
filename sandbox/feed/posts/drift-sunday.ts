/*
 * Holds a `shop-collections` story: a picture fills a block of fixed height, and a white box with
 * headline, words and a button lies over its lower end.
 */
import { aside, button, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * `allPosts` finds this by the name `post` and takes the id from the file name, so renaming the
 * file changes the id.
 */
export const post: Post = {
  title: 'Drift, for Sundays',
  tags: ['shop-collections'],
  place: 20,
  content: {
    private_type: 'Container',
    useBackground: true,
    backgroundImage: { source: { uri: '/images/stories/drift.jpg?sw=1000' } },
    containerStyle: { height: 520 },
    verticalAlignment: 'bottom',
    items: [
      {
        private_type: 'TextBanner',
        containerStyle: { ...aside, margin: 20, paddingVertical: 20, backgroundColor: '#fff' },
        contents: {
          Text: {
            text: 'Drift, for Sundays',
            accessibilityRole: 'header',
            textStyle: headline,
            subtitle: {
              text: 'Brushed organic cotton that has no plans, and would like you to stay.',
              containerStyle: { marginTop: 8 },
              textStyle: text,
            },
          },
          CTA: {
            ...button,
            text: 'SHOP DRIFT',
            actions: { type: 'deep-link', value: '/shop/pindex/collection-drift' },
          },
        },
      },
    ],
  },
};
