/*
 * Holds the banner for the bag that advertises a coupon in two centred lines; the code and both
 * amounts are plain text, so they must change together with `BIGBAG40` in `couponPromotions`.
 */
import { eyebrow, text } from '../looks.ts';
import type { Post } from '../post.ts';

export const post: Post = {
  title: 'Bigger bag, smaller price',
  tags: ['bag-banner'],
  place: 10,
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { padding: 16, backgroundColor: '#FFDFD7' },
    private_blocks: [
      {
        private_type: 'Text',
        text: 'Bigger bag, smaller price',
        textStyle: { ...eyebrow, textAlign: 'center' },
      },
      {
        private_type: 'Text',
        text: '$40 off orders over $400 with BIGBAG40',
        containerStyle: { marginTop: 4 },
        textStyle: { ...text, fontSize: 14, lineHeight: 20, textAlign: 'center' },
      },
    ],
  },
};
