/*
 * Answers the same poll for 'Outside', a text that has to match its label.
 */
import { answerPost } from '../answer-post.ts';

export const post = answerPost({
  answer: 'Outside',
  range: 'tempo',
  title: 'Then be seen',
  words: 'Tempo weighs next to nothing, dries on the way home and glows in every headlight.',
  call: 'SHOP TEMPO',
  category: 'collection-tempo',
});
