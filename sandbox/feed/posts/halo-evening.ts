/*
 * Presents the Halo range twice over: as a card with one picture and overlaid words, and as a
 * longer story with a banner, a text and a shop button. Both parts sit in the same content object,
 * the story beside the card's own private_blocks. Shared styles are spread into each block and
 * adjusted there.
 */
import { aside, button, eyebrow, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * The {{greeting}} in the overlay is an ordinary string, not a template literal, so it leaves here
 * unfilled and its braces must stay as they are. In the story's button, containerStyle replaces
 * the whole object that came with the spread button. That is why button.containerStyle is spread
 * again inside it, after aside and before the bottom margin of 40, which therefore wins.
 */
export const post: Post = {
  title: 'Halo, for the slow hours',
  tags: ['discover'],
  place: 10,
  content: {
    private_type: 'Card',
    private_blocks: [
      {
        private_type: 'ImageWithOverlay',
        source: { uri: '/images/stories/halo.jpg?sw=1000' },
        accessibilityLabel: 'A woman in a Halo set',
        useRatio: true,
        ratio: 0.8,
        textOverlay: {
          enabled: true,
          options: {
            verticalAlignment: 'bottom',
            horizontalAlignment: 'left',
            verticalDistanceFromEdge: 0,
            horizontalRightDistanceFromEdge: 48,
            backgroundColor: '#fff',
            padding: 20,
          },
          items: [
            { private_type: 'Text', text: '{{greeting}}', textStyle: eyebrow },
            {
              private_type: 'Text',
              text: 'Softness for the slow hours',
              accessibilityRole: 'header',
              containerStyle: { marginTop: 8 },
              textStyle: headline,
            },
          ],
        },
      },
    ],
    story: {
      private_type: 'story',
      private_blocks: [
        {
          private_type: 'Image',
          source: { uri: '/images/banners/halo.jpg?sw=1000' },
          accessibilityLabel: 'The cloth of the Halo range',
          useRatio: true,
          ratio: 1.667,
        },
        {
          private_type: 'Text',
          text: 'Halo, for the slow hours',
          accessibilityRole: 'header',
          containerStyle: { ...aside, marginTop: 28 },
          textStyle: headline,
        },
        {
          private_type: 'Text',
          text: 'Some evenings ask for a long stretch and nothing else. Halo is made for them: brushed on both sides, with seams that lie flat and a waist that stays where you leave it.',
          containerStyle: { ...aside, marginTop: 12 },
          textStyle: text,
        },
        {
          ...button,
          private_type: 'CTA',
          text: 'SHOP HALO',
          containerStyle: { ...aside, ...button.containerStyle, marginBottom: 40 },
          actions: { type: 'deep-link', value: '/shop/pindex/collection-halo' },
        },
      ],
    },
  },
};
