/*
 * Pairs a looping, muted video card with a story of three tabbed items. A helper makes a plain
 * medium object, either a film or a picture, and item lays the title and subtitle over it, so a
 * tab can switch between the two kinds without any change to its text. It spreads the medium
 * first, so its own key and textOverlay win over fields of the same name. The title doubles as the
 * key, so titles within one story have to differ.
 */
import { aside, button, eyebrow, headline } from '../looks.ts';
import type { Post } from '../post.ts';

/** Like a label on the picture. */
const label = { paddingHorizontal: 12, paddingVertical: 8, backgroundColor: '#fff' };

/** What fills the screen until the next press. */
const item = (medium: object, title: string, subtitle: string) => ({
  ...medium,
  key: title,
  textOverlay: {
    enabled: true,
    options: {
      verticalAlignment: 'bottom',
      horizontalAlignment: 'left',
      verticalDistanceFromEdge: 48,
      horizontalDistanceFromEdge: 20,
    },
    Title: {
      text: title,
      accessibilityRole: 'header',
      containerStyle: { ...label, alignSelf: 'flex-start' },
      textStyle: headline,
    },
    Subtitle: { text: subtitle, containerStyle: label, textStyle: eyebrow },
  },
});
/**
 * film('breeze') gives the source /films/breeze.mp4; the name is the bare file name, without
 * folder or extension.
 */
const film = (name: string) => ({ private_type: 'Video', source: { src: `/films/${name}.mp4` } });
const picture = (name: string) => ({
  private_type: 'Image',
  source: { uri: `/images/stories/${name}.jpg?sw=1000` },
});

/**
 * The card's button merges aside with the container style of button, and where both set a property
 * the latter wins.
 */
export const post: Post = {
  title: 'Tempo moves first',
  tags: ['discover'],
  place: 70,
  content: {
    private_type: 'VideoCard',
    containerStyle: { paddingBottom: 36 },
    contents: {
      Video: {
        source: { src: '/films/tempo.mp4', ratio: 0.8 },
        autoPlay: true,
        muted: true,
        repeat: true,
        accessibilityLabel: 'The Tempo range, up close',
      },
      Text: {
        text: 'Tempo moves first',
        accessibilityRole: 'header',
        containerStyle: { ...aside, marginTop: 20 },
        textStyle: headline,
      },
      CTA: {
        ...button,
        text: 'SHOP TEMPO',
        containerStyle: { ...aside, ...button.containerStyle },
        actions: { type: 'deep-link', value: '/shop/pindex/collection-tempo' },
      },
    },
    story: {
      private_type: 'story',
      tabbedItems: [
        item(film('tempo'), 'Light', 'You will check whether you put it on'),
        item(picture('tempo'), 'Dry', 'Before the kettle has boiled'),
        item(film('breeze'), 'Cool', 'Pair it with Breeze when the sun is up'),
      ],
    },
  },
};
