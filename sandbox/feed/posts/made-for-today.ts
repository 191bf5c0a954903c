/*
 * Asks what the day is made for and answers with a carousel of five ranges. A helper turns each
 * range into a picture with its name and purpose below it, linked to the collection. The post puts
 * these slides under a heading and adds a link to all collections.
 */
import type { RangeId } from '../../shop/ranges.ts';
import { aside, dots, headline, link, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * The id makes the addresses and the name makes the words: 'drift' with 'Drift' gives
 * /images/stories/drift.jpg?sw=800, /shop/pindex/collection-drift and the label 'Clothes of the
 * Drift range'. The RangeId type stops a misspelt range at compile time.
 */
const slide = (range: RangeId, name: string, purpose: string) => ({
  private_type: 'Image',
  source: { uri: `/images/stories/${range}.jpg?sw=800` },
  accessibilityLabel: `Clothes of the ${name} range`,
  ratio: 0.8,
  link: `/shop/pindex/collection-${range}`,
  textBelowImage: {
    enabled: true,
    items: [
      {
        private_type: 'Text',
        text: name,
        containerStyle: { marginTop: 12 },
        textStyle: { ...headline, fontSize: 28, lineHeight: 32 },
      },
      { private_type: 'Text', text: purpose, textStyle: text },
    ],
  },
});

/**
 * The carousel asks for a fixed ratio, and the helper gives each slide the same 0.8; a slide of
 * another shape would break that match.
 */
export const post: Post = {
  title: 'What is today made for?',
  tags: ['discover'],
  place: 60,
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { paddingTop: 36, paddingBottom: 28 },
    private_blocks: [
      {
        private_type: 'Text',
        text: 'What is today made for?',
        accessibilityRole: 'header',
        containerStyle: { ...aside, paddingBottom: 16 },
        textStyle: headline,
      },
      {
        private_type: 'ImageCarouselV2',
        containerStyle: aside,
        items: [
          slide('halo', 'Halo', 'Folding forward, and staying there'),
          slide('tempo', 'Tempo', 'The long way round the park'),
          slide('contour', 'Contour', 'Heavy things, lifted twice'),
          slide('ridge', 'Ridge', 'The mat first, then the market'),
          slide('drift', 'Drift', 'Nothing at all, done well'),
        ],
        viewMore: {
          enabled: true,
          text: 'See all collections',
          link: '/shop/pindex/collection',
          textStyle: link,
        },
        fixedRatio: true,
        options: { itemWidthPercent: 80, itemHorizontalPaddingPercent: 12, activeSlideAlignment: 'start' },
        pagination: dots,
      },
    ],
  },
};
