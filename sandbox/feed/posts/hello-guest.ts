/*
 * Invites a guest to create an account, on a plain card with a heading, a reason and a button to
 * the join page.
 */
import { aside, button, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * The 'Guest' audience is the counterpart of 'Logged In' in the customer's post, which has the
 * same tag, place and card style.
 */
export const post: Post = {
  title: 'New here?',
  tags: ['for-you'],
  place: 20,
  audience: { 'Login Status': 'Guest' },
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { ...aside, paddingTop: 36, paddingBottom: 36, backgroundColor: '#F9F7F7' },
    private_blocks: [
      { private_type: 'Text', text: 'New here?', accessibilityRole: 'header', textStyle: headline },
      {
        private_type: 'Text',
        text: 'With an account your wishlist is on every device, and checking out takes a minute.',
        containerStyle: { marginTop: 8 },
        textStyle: text,
      },
      {
        ...button,
        private_type: 'CTA',
        text: 'CREATE ACCOUNT',
        actions: { type: 'deep-link', value: '/account/join' },
      },
    ],
  },
};
