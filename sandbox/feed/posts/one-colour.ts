/*
 * Pairs bras and leggings of one colour in a carousel of linked pictures. One helper makes a
 * picture from a product id, a second makes an outfit of two pictures, and the post spreads five
 * outfits into one flat list of ten items.
 */
import type { ColourCode } from '../../shop/colours.ts';
import { aside, dots, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * The id is style and colour joined: 'SB101' in 'SGE' becomes SB101_SGE, used for both picture and
 * link. The colour is checked by its type, but the style codes are plain strings, so check that
 * each style comes in that colour.
 */
const garment = (id: string, ratio: number, accessibilityLabel: string) => ({
  private_type: 'Image',
  source: { uri: `/images/products/${id}_8_garment.jpg?sw=600` },
  accessibilityLabel,
  useRatio: true,
  ratio,
  link: `/shop/product/${id}`,
});

/** A bra above leggings. */
const outfit = (colour: ColourCode, bra: string, leggings: string) => [
  garment(`${bra}_${colour}`, 1.2, 'The bra'),
  garment(`${leggings}_${colour}`, 0.75, 'The leggings'),
];

/**
 * Spreading keeps the items flat, with each bra directly before its leggings. Without it the list
 * would hold arrays instead of pictures.
 */
export const post: Post = {
  title: 'One colour, twice',
  tags: ['shop-features'],
  place: 20,
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { paddingTop: 32, paddingBottom: 28, backgroundColor: '#F9F7F7' },
    private_blocks: [
      {
        private_type: 'Text',
        text: 'One colour, twice',
        accessibilityRole: 'header',
        containerStyle: { ...aside, paddingBottom: 16 },
        textStyle: headline,
        subtitle: {
          text: 'Getting dressed in the dark has never looked so planned.',
          containerStyle: { marginTop: 8 },
          textStyle: text,
        },
      },
      {
        private_type: 'StackedImageCarousel',
        containerStyle: aside,
        items: [
          ...outfit('SGE', 'SB101', 'LG402'),
          ...outfit('MOC', 'SB103', 'LG402'),
          ...outfit('TEA', 'SB104', 'LG407'),
          ...outfit('BRY', 'SB105', 'LG407'),
          ...outfit('CRL', 'SB107', 'LG409'),
        ],
        options: { itemWidthPercent: 70, itemHorizontalPaddingPercent: 8, activeSlideAlignment: 'start' },
        pagination: dots,
      },
    ],
  },
};
