/*
 * Promises the return period on a tinted card and leads to the page about returns. That page's
 * path stands twice, in the action of the button and as the html link of the story, so both have
 * to change together if the page moves.
 */
import { arrowLink, aside, headline, text } from '../looks.ts';
import type { Post } from '../post.ts';

export const post: Post = {
  title: 'Thirty days to change your mind',
  tags: ['discover'],
  place: 75,
  content: {
    private_type: 'FeaturedTopCard',
    containerStyle: { ...aside, paddingTop: 32, paddingBottom: 32, backgroundColor: '#F9F7F7' },
    contents: {
      Text: {
        text: 'Thirty days to change your mind',
        accessibilityRole: 'header',
        textStyle: headline,
        subtitle: {
          text: 'Try it at home, stretch, sit, squat. Not quite right? Send it back.',
          containerStyle: { marginTop: 8 },
          textStyle: text,
        },
      },
      CTA: {
        ...arrowLink,
        text: 'How returns work',
        containerStyle: { marginTop: 4, justifyContent: 'flex-start' },
        actions: { type: 'blog-url', value: '/returns-exchanges.html' },
      },
    },
    story: { private_type: 'story', html: { link: '/returns-exchanges.html' } },
  },
};
