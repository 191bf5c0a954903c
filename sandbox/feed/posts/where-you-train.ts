/*
 * Asks readers where they train, in a poll with two answers. The labels 'Outside' and 'At home'
 * recur as the answer of train-outside.ts and train-at-home.ts, so a label is renamed there as
 * well.
 */
import { aside, headline } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * The active answer uses this as it is; the idle one adds a white background.
 */
const answer = { minHeight: 48, borderWidth: 1, borderColor: '#333132' };
/**
 * Carries no colour: the idle text adds its own dark one.
 */
const label = { fontFamily: 'Gotham-Medium', fontSize: 14 };

export const post: Post = {
  title: 'Where do you train?',
  tags: ['discover'],
  place: 100,
  content: {
    private_type: 'Card',
    plainCard: true,
    containerStyle: { ...aside, paddingTop: 36, paddingBottom: 36, backgroundColor: '#F9F7F7' },
    private_blocks: [
      {
        private_type: 'InteractivePoll',
        questionData: {
          questionLabel: 'Where do you train?',
          segmentationKey: 'Training Place',
          answers: [{ label: 'Outside' }, { label: 'At home' }],
        },
        styles: {
          questionStyles: headline,
          answerStylesIdle: { ...answer, backgroundColor: '#fff' },
          answerStylesActive: answer,
          answerStylesTextIdle: { ...label, color: '#333132' },
          answerStylesTextActive: label,
        },
      },
    ],
  },
};
