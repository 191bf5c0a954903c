/*
 * Leads from a card with one question to a story that holds the quiz, the result and things to
 * shop. The card's button has an action of type story, and the story stands beside the card's
 * blocks. Inside it the quiz stores its answer under a segmentation key, and a later text block
 * names the same key in double braces to show the value.
 */
import type { RangeId } from '../../shop/ranges.ts';
import { aside, button, eyebrow, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * Both states of an answer button share this, so the shape stays the same when one is pressed and
 * only the background is added.
 */
const pill = { minHeight: 48, borderColor: '#333132' };
/**
 * Has no colour of its own, because it also styles the words over the films; the quiz adds a dark
 * one for idle answers and white for active ones.
 */
const label = { fontFamily: 'Gotham-Medium', fontSize: 14 };

/**
 * One range id names two files: 'ridge' needs the still /images/stories/ridge.jpg and the film
 * /films/ridge.mp4.
 */
const film = (range: RangeId, words: string) => ({
  private_type: 'ImageWithOverlay',
  source: { uri: `/images/stories/${range}.jpg?sw=600` },
  useRatio: true,
  ratio: 0.8,
  video: { source: { src: `/films/${range}.mp4` } },
  textOverlay: {
    enabled: true,
    options: {
      verticalAlignment: 'bottom',
      horizontalAlignment: 'left',
      backgroundColor: '#fff',
      padding: 10,
    },
    items: [{ private_type: 'Text', text: words, textStyle: label }],
  },
});

/**
 * The segmentationKey 'Leggings' and the placeholder {{Leggings}} have to stay the same word. What
 * appears there is the value of an answer, not its label: 'hold me in' stands for 'Contour'.
 */
export const post: Post = {
  title: 'Which leggings are yours?',
  tags: ['discover'],
  place: 95,
  content: {
    private_type: 'Card',
    containerStyle: { ...aside, paddingTop: 36, paddingBottom: 36 },
    private_blocks: [
      { private_type: 'Text', text: 'One question', textStyle: eyebrow },
      {
        private_type: 'Text',
        text: 'Which leggings are yours?',
        accessibilityRole: 'header',
        containerStyle: { marginTop: 8 },
        textStyle: headline,
      },
      { ...button, private_type: 'CTA', text: 'FIND OUT', actions: { type: 'story' } },
    ],
    story: {
      private_type: 'story',
      private_blocks: [
        {
          private_type: 'InteractiveQuiz',
          questionData: {
            questionLabel: 'Your leggings should …',
            segmentationKey: 'Leggings',
            answers: [
              { label: 'feel like nothing', value: 'Halo' },
              { label: 'hold me in', value: 'Contour' },
              { label: 'keep my pace', value: 'Tempo' },
              { label: 'go out afterwards', value: 'Ridge' },
            ],
          },
          styles: {
            quizContainerStyles: { marginTop: 110 },
            headerTextStyles: { ...headline, fontFamily: 'Magazine-Italic', fontSize: 24 },
            answerButtonStylesIdle: pill,
            answerButtonStylesActive: { ...pill, backgroundColor: '#333132' },
            answerStylesTextIdle: { ...label, color: '#333132' },
            answerStylesTextActive: { ...label, color: '#fff' },
          },
        },
        // Filled in by the answer.
        {
          private_type: 'Text',
          text: '{{Leggings}}',
          accessibilityRole: 'header',
          containerStyle: { ...aside, marginTop: 24 },
          textStyle: { ...headline, textAlign: 'center' },
        },
        {
          private_type: 'Text',
          text: 'Whatever you answer, all of them stay up and never turn sheer.',
          containerStyle: { ...aside, marginTop: 12 },
          textStyle: { ...text, textAlign: 'center' },
        },
        {
          private_type: 'VideoCarousel',
          containerStyle: { marginTop: 32 },
          items: [film('tempo', 'Watch Tempo move'), film('ridge', 'Watch Ridge move')],
          options: { itemWidthPercent: 60, itemHorizontalPaddingPercent: 5 },
        },
        {
          ...button,
          private_type: 'CTA',
          text: 'SHOP LEGGINGS',
          containerStyle: { ...aside, ...button.containerStyle, marginBottom: 40 },
          actions: { type: 'deep-link', value: '/shop/pindex/clothing-tights_and_leggings' },
        },
      ],
    },
  },
};
