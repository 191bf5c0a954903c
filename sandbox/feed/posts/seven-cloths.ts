/*
 * Gives each of seven ranges a slide with its picture, name, character and fabric. Names and
 * fabrics are read from the shop's own ranges when the module loads, so a change there shows here
 * too; the lines on character are written in this post. The carousel holds the text styles for all
 * slides together.
 */
import { type RangeId, ranges } from '../../shop/ranges.ts';
import { aside, eyebrow, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * Without a third argument the path follows the id: 'halo' leads to /shop/pindex/collection-halo.
 * Breeze and Summit pass their own, so 'breeze?fromSearch=true' leads to
 * /shop/pindex/breeze?fromSearch=true. The picture is found by the id in either case.
 */
const cloth = (range: RangeId, temper: string, path = `collection-${range}`) => ({
  source: { uri: `/images/banners/${range}.jpg?sw=800` },
  ratio: 1.667,
  link: `/shop/pindex/${path}`,
  showText: true,
  header: { value: ranges[range].name },
  text: { value: temper },
  additional: { value: ranges[range].fabric },
});

/**
 * The title counts the slides in words, so adding or removing a cloth means changing the title and
 * the heading as well.
 */
export const post: Post = {
  title: 'Seven cloths, seven tempers',
  tags: ['shop-collections'],
  place: 30,
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { paddingTop: 36, paddingBottom: 36 },
    private_blocks: [
      {
        private_type: 'Text',
        text: 'Seven cloths, seven tempers',
        accessibilityRole: 'header',
        containerStyle: { ...aside, paddingBottom: 16 },
        textStyle: headline,
      },
      {
        private_type: 'ImageCarousel',
        containerStyle: aside,
        items: [
          cloth('halo', 'Soft-spoken. Remembers where your knees are.'),
          cloth('contour', 'Firm, but on your side.'),
          cloth('tempo', 'Can’t sit still, and dries while it runs.'),
          cloth('ridge', 'Follows every curve, and never takes sides.'),
          cloth('drift', 'Has cancelled its plans.'),
          cloth('breeze', 'Lets things go. Heat, above all.', 'breeze?fromSearch=true'),
          cloth('summit', 'Doesn’t believe in forecasts.', 'summit?fromSearch=true'),
        ],
        headerStyle: { ...headline, fontSize: 28, lineHeight: 32 },
        textStyle: text,
        additionalStyle: { ...text, marginTop: 8, fontSize: 13, lineHeight: 18 },
        options: {
          itemWidthPercent: 86,
          itemHorizontalPaddingPercent: 12,
          activeSlideAlignment: 'start',
          backgroundColor: '#F9F7F7',
          textPadding: { padding: 20, justifyContent: 'flex-start' },
        },
        pageCounter: true,
        pageCounterStyle: { alignItems: 'center', marginTop: 16 },
        pageNumberStyle: eyebrow,
      },
    ],
  },
};
