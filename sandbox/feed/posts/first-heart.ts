/*
 * Exports one plain card for the feeds-empty-wishlist tag, with a heading, a line of text and a
 * button that deep-links to the best sellers.
 */
import { aside, button, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * In the last block the shared button is spread first, so the private_type, text and actions
 * written after it win over any keys of the same name.
 */
export const post: Post = {
  title: 'Give something a heart',
  tags: ['feeds-empty-wishlist'],
  place: 10,
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { ...aside, paddingTop: 36, paddingBottom: 36 },
    private_blocks: [
      {
        private_type: 'Text',
        text: 'Give something a heart',
        accessibilityRole: 'header',
        textStyle: headline,
      },
      {
        private_type: 'Text',
        text: 'What you love waits for you here, on every device.',
        containerStyle: { marginTop: 8 },
        textStyle: text,
      },
      {
        ...button,
        private_type: 'CTA',
        text: 'SEE WHAT OTHERS LOVE',
        actions: { type: 'deep-link', value: '/shop/pindex/collection-best_sellers' },
      },
    ],
  },
};
