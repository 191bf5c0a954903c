/*
 * Holds a `discover` card about one range: a picture that links to its collection, a headline, and
 * a row with a line of text and buttons to like and share. Place 110 sorts it behind the posts of
 * `answerPost`, which have 101. The link and `sharedUrl` hold the same address separately, so a
 * change to one needs the other.
 */
import { aside, eyebrow, headline } from '../looks.ts';
import type { Post } from '../post.ts';

/**
 * Shared by both buttons, so that they match in size and colour until the like is selected, which
 * has a tint of its own.
 */
const icon = { width: 9, tintColor: '#333132' };

export const post: Post = {
  title: 'Contour, up close',
  tags: ['discover'],
  place: 110,
  content: {
    private_type: 'Card',
    plainCard: true,
    private_blocks: [
      {
        private_type: 'Image',
        source: { uri: '/images/stories/contour.jpg?sw=1000' },
        accessibilityLabel: 'Bras and leggings of the Contour range',
        useRatio: true,
        ratio: 0.8,
        link: '/shop/pindex/collection-contour',
      },
      {
        private_type: 'Text',
        text: 'Contour, up close',
        accessibilityRole: 'header',
        containerStyle: { ...aside, marginTop: 20 },
        textStyle: headline,
      },
      {
        private_type: 'ComponentRow',
        containerStyle: { ...aside, marginTop: 8, marginBottom: 36 },
        items: [
          {
            private_type: 'Text',
            text: 'Firm to the last rep',
            containerStyle: { flex: 1 },
            textStyle: eyebrow,
          },
          {
            private_type: 'InteractiveLike',
            accessibilityLabel: 'Like Contour',
            likeData: { segmentationKey: 'Likes Contour' },
            styles: {
              outerContainerStyles: { padding: 10 },
              imageStylesDefault: icon,
              imageStylesSelected: { tintColor: '#E9A08E' },
            },
          },
          {
            private_type: 'InteractiveShare',
            accessibilityLabel: 'Share Contour',
            sharedUrl: '/shop/pindex/collection-contour',
            styles: { outerContainerStyles: { padding: 10 }, imageStylesDefault: icon },
          },
        ],
      },
    ],
  },
};
