/*
 * Answers the for-you tag with a single BravixContent block, given just an app and a screen id.
 */
import type { Post } from '../post.ts';

export const post: Post = {
  title: 'For you',
  tags: ['for-you'],
  place: 30,
  content: { private_type: 'BravixContent', options: { appId: '1', screenId: 'for-you' } },
};
