/*
 * Answers the poll in where-you-train.ts: the answer text equals its label 'At home'.
 */
import { answerPost } from '../answer-post.ts';

export const post = answerPost({
  answer: 'At home',
  range: 'drift',
  title: 'Then roll out the mat',
  words: 'Grip that holds every pose, and a cushion for the knees that hold you.',
  call: 'SHOP YOGA MATS',
  category: 'accessories-mats',
});
