/*
 * Offers other ways on to someone who found no fitting size: a row of three categories, then two
 * stacked buttons for new arrivals and gift cards.
 */
import { aside, headline, quietButton } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * The empty containerStyle replaces the one from quietButton, so the gaps come from the row's
 * columnGap and the stack's buttonSpacing, both 10. The value is a whole path, because the gift
 * card page lies outside /shop/pindex.
 */
const way = (words: string, value: string) => ({
  ...quietButton,
  containerStyle: {},
  text: words,
  actions: { type: 'deep-link', value },
});

export const post: Post = {
  title: 'Not in your size?',
  tags: ['shop-sale'],
  place: 40,
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { ...aside, paddingTop: 36, paddingBottom: 40 },
    private_blocks: [
      { private_type: 'Text', text: 'Not in your size?', accessibilityRole: 'header', textStyle: headline },
      {
        private_type: 'CTARow',
        containerStyle: { marginTop: 16, marginBottom: 10, columnGap: 10 },
        items: [
          way('BRAS', '/shop/pindex/clothing-sports_bras'),
          way('TIGHTS', '/shop/pindex/clothing-tights_and_leggings'),
          way('SHORTS', '/shop/pindex/clothing-shorts'),
        ],
      },
      {
        private_type: 'StackedButtons',
        buttonSpacing: { marginBottom: 10 },
        contents: {
          topCTA: way('SEE WHAT IS NEW', '/shop/pindex/collection-new_arrivals'),
          bottomCTA: way('GIVE A GIFT CARD', '/buyGiftCard'),
        },
      },
    ],
  },
};
