/*
 * Turns a piece of advice into a post for the `discover` feed, shown to readers by their answer
 * about where they train: a banner picture, then a headline, some words and a button into a
 * category. The posts made here share place 101, so `allPosts` leaves them in the order of their
 * file names.
 */
import type { CategoryId } from '../shop/categories.ts';
import type { RangeId } from '../shop/ranges.ts';
import { aside, button, headline, text } from './looks.ts';
import type { Post } from './post.ts';

interface Advice {
  /** To the question where somebody trains. */
  answer: string;
  /**
   * Also names the picture, so `/images/banners/` needs a file for it.
   */
  range: RangeId;
  /**
   * Serves as both the post's title and the headline on the card.
   */
  title: string;
  words: string;
  call: string;
  category: CategoryId;
}

/** What the magazine says to an answer of its readers. */
export const answerPost = ({ answer, range, title, words, call, category }: Advice): Post => ({
  title,
  tags: ['discover'],
  place: 101,
  audience: { 'Training Place': answer },
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { paddingBottom: 36, backgroundColor: '#F9F7F7' },
    private_blocks: [
      {
        private_type: 'Image',
        source: { uri: `/images/banners/${range}.jpg?sw=1000` },
        useRatio: true,
        ratio: 1.667,
      },
      {
        private_type: 'TextBanner',
        containerStyle: { ...aside, marginTop: 24 },
        contents: {
          Text: {
            text: title,
            accessibilityRole: 'header',
            textStyle: headline,
            subtitle: { text: words, containerStyle: { marginTop: 8 }, textStyle: text },
          },
          CTA: {
            ...button,
            text: call,
            actions: { type: 'deep-link', value: `/shop/pindex/${category}` },
          },
        },
      },
    ],
  },
});
