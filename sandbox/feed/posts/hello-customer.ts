/*
 * Greets a logged-in customer by first name on a plain card and points to the new arrivals.
 */
import { aside, button, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * It has the same tag and place as the post for guests, and the audience is what tells them apart,
 * so keep the two in step. {{firstName}} is plain text here, passed on unfilled.
 */
export const post: Post = {
  title: 'Good to see you',
  tags: ['for-you'],
  place: 20,
  audience: { 'Login Status': 'Logged In' },
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { ...aside, paddingTop: 36, paddingBottom: 36, backgroundColor: '#F9F7F7' },
    private_blocks: [
      {
        private_type: 'Text',
        text: 'Good to see you, {{firstName}}',
        accessibilityRole: 'header',
        textStyle: headline,
      },
      {
        private_type: 'Text',
        text: 'Plenty has come in since your last visit.',
        containerStyle: { marginTop: 8 },
        textStyle: text,
      },
      {
        ...button,
        private_type: 'CTA',
        text: 'SEE WHAT IS NEW',
        actions: { type: 'deep-link', value: '/shop/pindex/collection-new_arrivals' },
      },
    ],
  },
};
