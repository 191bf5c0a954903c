/*
 * Puts one line about a discount beside a small button that opens the tanks category. The button
 * takes only its text style from the shared button look and brings its own padding and colour, so
 * changes to the shared container don't reach it.
 */
import { aside, button, text } from '../looks.ts';
import type { Post } from '../post.ts';

export const post: Post = {
  title: 'Two tanks are better',
  tags: ['shop-sale'],
  place: 30,
  content: {
    private_type: 'TextWithButton',
    containerStyle: { ...aside, paddingTop: 28, paddingBottom: 28, backgroundColor: '#F9F7F7' },
    textFlex: 2,
    titleContainer: { paddingRight: 20 },
    contents: {
      Text: { text: 'Take two Breeze or Tempo tanks, and the second is 25% off.', textStyle: text },
      CTA: {
        buttonStyle: { paddingVertical: 14, paddingHorizontal: 20, backgroundColor: '#333132' },
        textStyle: button.textStyle,
        text: 'TANKS',
        actions: { type: 'deep-link', value: '/shop/pindex/clothing-tanks' },
      },
    },
  },
};
