/*
 * Shows seven new products in a carousel for the Australian audience. The title row above them has
 * a link to the whole collection of new arrivals, so the list here can stay a short choice.
 */
import { aside, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';
import { productLooks, withIds } from '../product-blocks.ts';

/**
 * Product ids are written by hand, colour included, and go through withIds to become the items.
 * The carousel's type, items and options follow the productLooks spread so that they take
 * precedence over it.
 */
export const post: Post = {
  title: 'New this week',
  tags: ['discover'],
  place: 30,
  // The prices are those of Australia.
  audience: { Country: 'AU' },
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { paddingTop: 36, paddingBottom: 20 },
    private_blocks: [
      {
        private_type: 'TitleWithLink',
        containerStyle: { ...aside, paddingBottom: 16 },
        contents: {
          Text: { text: 'New this week', accessibilityRole: 'header', textStyle: headline },
          TextLink: {
            enabled: true,
            text: 'See all',
            link: '/shop/pindex/collection-new_arrivals',
            textStyle: { ...text, textDecorationLine: 'underline' },
          },
        },
      },
      {
        ...productLooks,
        private_type: 'ProductCarousel',
        items: withIds(
          'TK205_PLM',
          'LG402_BRY',
          'JK702_CRL',
          'TP309_FRN',
          'SB101_LIL',
          'LG403_RSE',
          'SH605_SKY',
        ),
        options: { itemWidthPercent: 42, itemHorizontalPaddingPercent: 1, activeSlideAlignment: 'start' },
      },
    ],
  },
};
