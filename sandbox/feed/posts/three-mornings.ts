/*
 * Shows three times of day in a looping carousel, each slide tied to one range of the shop. The
 * slides come from one helper, which takes the range id, the hour and a line of text.
 */
import type { RangeId } from '../../shop/ranges.ts';
import { aside, dots, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * The range id fills both paths: 'tempo' gives the picture /images/banners/tempo.jpg?sw=800 and
 * the link /shop/pindex/collection-tempo. A range used here needs a banner of that name. The font
 * size and line height follow the spread of headline, because before it they would be overwritten.
 */
const morning = (range: RangeId, hour: string, words: string) => ({
  private_type: 'ImageWithText',
  contents: {
    Image: {
      source: { uri: `/images/banners/${range}.jpg?sw=800` },
      useRatio: true,
      ratio: 1.667,
      link: `/shop/pindex/collection-${range}`,
      accessibilityLabel: `What to wear at ${hour}`,
    },
    Text: {
      text: hour,
      containerStyle: { marginTop: 16 },
      textStyle: { ...headline, fontSize: 28, lineHeight: 32 },
      subtitle: { text: words, containerStyle: { marginTop: 4 }, textStyle: text },
    },
  },
});

/**
 * Item width and padding are percentages that add up to 100, 84 and 16.
 */
export const post: Post = {
  title: 'Three ways to begin',
  tags: ['shop-features'],
  place: 30,
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { paddingTop: 32, paddingBottom: 28 },
    private_blocks: [
      {
        private_type: 'Text',
        text: 'Three ways to begin',
        accessibilityRole: 'header',
        containerStyle: { ...aside, paddingBottom: 16 },
        textStyle: headline,
      },
      {
        private_type: 'CustomCarousel',
        containerStyle: aside,
        items: [
          morning('tempo', '5:45', 'Out before the birds, back before the kettle.'),
          morning('halo', '7:30', 'Ten quiet minutes on the mat. Fine, eight.'),
          morning('drift', '10:00', 'It is Sunday. Standing up counts as training.'),
        ],
        options: {
          itemWidthPercent: 84,
          itemHorizontalPaddingPercent: 16,
          activeSlideAlignment: 'center',
          inactiveSlideOpacity: 0.5,
        },
        loop: true,
        pagination: dots,
      },
    ],
  },
};
