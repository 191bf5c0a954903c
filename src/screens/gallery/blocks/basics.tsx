/*
 * Describes simple blocks as plain records and passes them to inBothEditions, which puts the
 * blocks of one call into one post and renders that post in each of the two editions. Shared
 * records are spread and then changed, so keys written after the spread win. The second card has
 * an action of its own and holds a button with another, which shows which of the two a press
 * reaches.
 */
import { developmentHost } from '@platform/development-host';
import { type Exhibits, longText, picture } from '@src/screens/gallery/samples';
import { inBothEditions } from './in-both-editions';

/**
 * Has no text, so each use adds one. A new actions replaces the whole deep link and isn't merged:
 * 'An article' keeps the padding of 12 but leads to the page.
 */
const button = {
  private_type: 'CTA',
  buttonStyle: { padding: 12, borderWidth: 1 },
  actions: { type: 'deep-link', value: '/of-the-button' },
};
/**
 * Serves two types of action, so a difference between those presses comes from the type alone.
 */
const page = `${developmentHost}/about-us.html`;
/**
 * The overlay example sets its private_type and ratio: 1 after spreading this; with the spread
 * last it would be an Image of ratio 2 again.
 */
const image = { private_type: 'Image', source: { uri: picture }, useRatio: true, ratio: 2, parentWidth: 350 };

/** The blocks that most others are made of. */
export const basicBlocks: Exhibits = {
  'Text block': inBothEditions(
    { private_type: 'Text', text: 'Summer is here', subtitle: { text: longText } },
    { private_type: 'Text', text: 'Read on', link: '/story', textStyle: { textDecorationLine: 'underline' } },
  ),
  'CTA and CTARow blocks': inBothEditions(
    { ...button, text: 'Shop now', icon: { type: 'rightArrow' } },
    {
      private_type: 'CTARow',
      items: [
        { ...button, text: 'Tops' },
        { ...button, text: 'Tights' },
      ],
    },
  ),
  'CTA blocks for pages of the web': inBothEditions(
    { ...button, text: 'An article', actions: { type: 'blog-url', value: page } },
    { ...button, text: 'A page', actions: { type: 'web-url', value: page } },
  ),
  'Image block': inBothEditions({ ...image, link: '/of-the-picture', accessibilityLabel: 'A dress' }),
  'ImageWithOverlay block': inBothEditions({
    ...image,
    private_type: 'ImageWithOverlay',
    ratio: 1,
    textOverlay: {
      enabled: true,
      options: { verticalAlignment: 'bottom', backgroundColor: '#fff', padding: 10 },
      items: [{ private_type: 'Text', text: 'Over the picture' }],
    },
  }),
  'Card block': inBothEditions(
    {
      private_type: 'Card',
      containerStyle: { padding: 12 },
      story: { private_type: 'story' },
      private_blocks: [{ private_type: 'Text', text: 'A card with a story' }],
    },
    {
      private_type: 'Card',
      actions: { type: 'deep-link', value: '/of-the-card' },
      private_blocks: [
        { private_type: 'Text', text: 'A card that leads somewhere' },
        { ...button, text: 'A button that leads elsewhere' },
      ],
    },
  ),
};
