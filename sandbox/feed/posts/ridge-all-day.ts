/*
 * Follows the Ridge range through a day. The card has a picture, a title and a shop button in
 * named slots, while the story is a list of blocks with four times of day in its middle. Both
 * buttons lead to the same collection.
 */
import { aside, button, eyebrow, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * Each pair of time and words becomes two Text blocks, a small line and a paragraph. flatMap
 * removes the inner arrays and the spread puts the result among the other blocks: four pairs give
 * eight blocks, between the heading and the button. To add a moment, add a pair at its hour, since
 * the order of the pairs is the order of the story. Both buttons spread button.containerStyle
 * again, as a new containerStyle replaces the old one whole.
 */
export const post: Post = {
  title: 'Ridge, from mat to market',
  tags: ['discover'],
  place: 92,
  content: {
    private_type: 'ImageCard',
    containerStyle: { paddingBottom: 36 },
    contents: {
      Image: {
        source: { uri: '/images/banners/ridge.jpg?sw=1000' },
        accessibilityLabel: 'Ribbed tops in rose, white and sage',
        useRatio: true,
        ratio: 1.667,
      },
      Text: {
        text: 'Ridge, from mat to market',
        accessibilityRole: 'header',
        containerStyle: { ...aside, marginTop: 20 },
        textStyle: headline,
        subtitle: {
          text: 'One set, a whole day, and not a single side seam.',
          containerStyle: { marginTop: 8 },
          textStyle: text,
        },
      },
      CTA: {
        ...button,
        text: 'SHOP RIDGE',
        containerStyle: { ...aside, ...button.containerStyle },
        actions: { type: 'deep-link', value: '/shop/pindex/collection-ridge' },
      },
    },
    story: {
      private_type: 'story',
      storyGradient: { enabled: true, startFadePosition: 40, endFadePosition: 200 },
      private_blocks: [
        {
          private_type: 'Image',
          source: { uri: '/images/stories/ridge.jpg?sw=1000' },
          accessibilityLabel: 'Three ribbed sets',
          useRatio: true,
          ratio: 0.8,
        },
        {
          private_type: 'Text',
          text: 'A day in Ridge',
          accessibilityRole: 'header',
          containerStyle: { ...aside, marginTop: 28 },
          textStyle: headline,
        },
        ...[
          ['7 am', 'Forty minutes on the mat. The ribs stretch with you and spring back before you do.'],
          ['11 am', 'Flat whites with a jacket over it. Nobody can tell that you came from class.'],
          ['4 pm', 'School run, then the market. Two free hands, one pocket for the keys.'],
          ['9 pm', 'Straight to the sofa. You could change, of course. But why would you?'],
        ].flatMap(([time, words]) => [
          {
            private_type: 'Text',
            text: time,
            containerStyle: { ...aside, marginTop: 24 },
            textStyle: eyebrow,
          },
          { private_type: 'Text', text: words, containerStyle: { ...aside, marginTop: 4 }, textStyle: text },
        ]),
        {
          ...button,
          private_type: 'CTA',
          text: 'SHOP RIDGE',
          containerStyle: { ...aside, ...button.containerStyle, marginBottom: 40 },
          actions: { type: 'deep-link', value: '/shop/pindex/collection-ridge' },
        },
      ],
    },
  },
};
