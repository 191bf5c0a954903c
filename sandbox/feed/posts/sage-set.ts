/*
 * Shows a matching set in sage as one tall picture beside two smaller ones, with a banner about
 * the set below. Each picture comes from a helper and links to its product.
 */
import { aside, eyebrow, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * The view is the part of the file name after the id: 'LG402_SGE' with '4_outfit' gives
 * LG402_SGE_4_outfit.jpg, while the link uses the id alone.
 */
const picture = (id: string, view: string, ratio: number, accessibilityLabel: string) => ({
  private_type: 'Image',
  source: { uri: `/images/products/${id}_${view}.jpg?sw=600` },
  useRatio: true,
  ratio,
  accessibilityLabel,
  link: `/shop/product/${id}`,
});

/**
 * Flex and ratio belong together, as the height is the width divided by the ratio. The left is 3 /
 * (2/3) = 4.5 high, and each picture on the right is 2 / (8/9) = 2.25, so two make 4.5. Change one
 * number and the columns no longer end level.
 */
export const post: Post = {
  title: 'Sage, from top to toe',
  tags: ['shop-clothing'],
  place: 20,
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { paddingTop: 20, paddingBottom: 32, backgroundColor: '#F9F7F7' },
    private_blocks: [
      {
        private_type: 'FlexView',
        contents: {
          left: {
            options: { flex: 3 },
            items: [picture('LG402_SGE', '4_outfit', 2 / 3, 'A bra and leggings in sage')],
          },
          // The two together are as high as the one beside them.
          right: {
            options: { flex: 2 },
            items: [
              picture('SB101_SGE', '8_garment', 8 / 9, 'Halo Racerback Sports Bra'),
              picture('LG402_SGE', '8_garment', 8 / 9, 'Halo 7/8 Leggings'),
            ],
          },
        },
      },
      {
        private_type: 'TextBanner',
        containerStyle: { ...aside, marginTop: 24 },
        contents: {
          Eyebrow: { enabled: true, text: 'Matching set', textStyle: eyebrow },
          Text: {
            text: 'Sage, from top to toe',
            accessibilityRole: 'header',
            containerStyle: { marginTop: 8 },
            textStyle: headline,
            subtitle: {
              text: 'Choose bra and leggings of one colour, and your bag takes 20% off.',
              containerStyle: { marginTop: 8 },
              textStyle: text,
            },
          },
        },
      },
    ],
  },
};
