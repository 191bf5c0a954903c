/*
 * Describes films, notices and cards, many of which carry a story to open. Most are rendered as
 * blocks through inBothEditions; the feed of covers and the tabbed story are whole posts, so they
 * go through screensInBoth and then framed. The RoundedImageCard takes one entry out of the result
 * of inBothEditions. Its key has to match the name given there letter for letter, or the example
 * would be undefined and show nothing.
 */
import { developmentHost } from '@platform/development-host';
import { type Exhibits, longText, picture } from '@src/screens/gallery/samples';
import { View } from 'react-native';
import { inBothEditions, screensInBoth } from './in-both-editions';

/**
 * One object for the pictures of all the cards, also used by the films' carousel and the picture
 * tab.
 */
const source = { uri: picture };
/**
 * The ratio belongs to the source here, not to the block. To change it, a block has to replace its
 * source with a copy, as the second Video does with { ...film, ratio: 2 }.
 */
const film = { src: `${developmentHost}/films/tempo.mp4`, ratio: 0.8 };
/**
 * Cards carry the whole record of their story, so no request for it is described here. The
 * SimpleCard goes without one.
 */
const story = {
  private_type: 'story',
  private_blocks: [
    { private_type: 'Text', text: longText, containerStyle: { padding: 20, paddingTop: 100 } },
  ],
};
/**
 * Fills the named place Text in a card's contents, so it has no private_type, unlike the entries
 * of private_blocks and items.
 */
const text = { text: 'Run with us', textStyle: { paddingVertical: 8 } };
/**
 * Like the text, it is placed by its key, CTA. The EventCard adds a containerStyle to a copy, and
 * the other cards take it as it is.
 */
const button = {
  text: 'Join',
  buttonStyle: { padding: 12, borderWidth: 1 },
  actions: { type: 'deep-link', value: '/of-the-button' },
};
/** Between the margins of the gallery. */
const margins = { paddingLeft: 20, paddingRight: 20 };
/**
 * Base of both Video examples. One adds repeat, the other gives a wider source and fullscreen;
 * both stay muted and keep the margins.
 */
const video = { private_type: 'Video', source: film, muted: true, cardContainerStyle: margins };
/**
 * Used three times in one feed, where isNew goes onto a copy, so that the other two covers stay
 * without it. Outside that feed there is no frame around it, and a containerStyle gives it a
 * height of 300.
 */
const cover = {
  private_type: 'FullScreenImageCard',
  contents: {
    Image: { source },
    Eyebrow: { text: 'A tap or a swipe up', textStyle: { color: '#fff' } },
    Headline: { text: 'opens the story', textStyle: { fontSize: 30, color: '#fff' } },
  },
  story,
};

/**
 * Puts each screen into a box 480 high and keeps its name, so 'in the feed' still leads to the
 * feed's screen. These screens are made without the noScrollView that inBothEditions sets, and the
 * fixed height gives them bounds within the gallery. The entries are rebuilt into a new object;
 * the one passed in isn't changed.
 */
const framed = (screens: ReturnType<typeof screensInBoth>) =>
  Object.fromEntries(
    Object.entries(screens).map(([name, screen]) => [
      name,
      <View key={name} style={{ height: 480 }}>
        {screen}
      </View>,
    ]),
  );

/** Films, notices, and cards that open stories. */
export const mediaBlocks: Exhibits = {
  'Video block': inBothEditions(
    { ...video, repeat: true, accessibilityLabel: 'Runners' },
    { ...video, source: { ...film, ratio: 2 }, fullscreen: true, accessibilityLabel: 'Runners, alone' },
  ),
  'VideoCarousel block': inBothEditions({
    private_type: 'VideoCarousel',
    items: ['tempo', 'ridge', 'breeze'].map((name) => ({
      private_type: 'ImageWithOverlay',
      source,
      useRatio: true,
      ratio: 0.8,
      accessibilityLabel: name,
      video: { source: { src: `${developmentHost}/films/${name}.mp4` } },
    })),
    options: { itemWidthPercent: 60, itemHorizontalPaddingPercent: 10 },
    cardContainerStyle: margins,
  }),
  'DismissibleBanner block': inBothEditions({
    private_type: 'DismissibleBanner',
    id: 'gallery',
    link: '/of-the-banner',
    iconColor: 'dark',
    containerStyle: { paddingHorizontal: 20, backgroundColor: '#f3e6e1' },
    items: [{ private_type: 'Text', text: 'Once closed, it is gone' }],
  }),
  'Event and Share blocks': inBothEditions(
    {
      private_type: 'Event',
      eventInfo: {
        when: { date: '12 May', time: '6pm' },
        where: 'Bondi Beach, at the lifeguard tower',
        why: 'Five easy kilometres along the water',
      },
    },
    { private_type: 'Share', message: 'Come along', url: 'https://shop.example/run' },
  ),
  'ImageCard, VideoCard and FeaturedTopCard blocks': inBothEditions(
    {
      private_type: 'ImageCard',
      cardContainerStyle: margins,
      contents: { Image: { source, useRatio: true, ratio: 1.5 }, Text: text, CTA: button },
      story,
    },
    {
      private_type: 'VideoCard',
      cardContainerStyle: margins,
      contents: { Video: { source: film, muted: true }, Text: text },
      story,
    },
  ),
  'EventCard block': inBothEditions({
    private_type: 'EventCard',
    contents: {
      Title: { text: 'Sunrise run' },
      When: { textDate: 'Every Saturday', textTime: 'Before breakfast' },
      Where: { text: 'Bondi Beach' },
      CTA: { ...button, containerStyle: { justifyContent: 'flex-start' } },
      Image: { source, imageStyle: { width: 90, height: 90 } },
    },
    story,
  }),
  'SimpleCard block': inBothEditions({
    private_type: 'SimpleCard',
    cardContainerStyle: margins,
    contents: {
      Avatar: { source, imageStyle: { width: 40, height: 40, borderRadius: 20 } },
      Username: { text: 'Mia' },
      Date: { text: 'Yesterday' },
      Text: text,
      Share: { url: 'https://shop.example/run' },
      CTA: button,
    },
  }),
  'FullScreenImageCard blocks, one at a time': framed(
    screensInBoth(
      { private_type: 'feed', private_blocks: [{ ...cover, isNew: true }, cover, cover] },
      { renderType: 'carousel', navBarTitle: 'Covers' },
    ),
  ),
  'FullScreenImageCard block': inBothEditions({ ...cover, containerStyle: { height: 300 } }),
  RoundedImageCard: {
    "only in the builder's package": inBothEditions({
      private_type: 'RoundedImageCard',
      contents: { Image: { source }, Title: { text: 'Grows into its story' } },
      textOverlay: {
        verticalAlignment: 'bottom',
        verticalDistanceFromEdge: 20,
        horizontalDistanceFromEdge: 20,
      },
      story,
    })["in the builder's package"],
  },
  TabbedStory: framed(
    screensInBoth({
      private_type: 'story',
      tabbedItems: [
        {
          key: 'picture',
          private_type: 'Image',
          source,
          textOverlay: {
            enabled: true,
            options: {
              verticalAlignment: 'bottom',
              verticalDistanceFromEdge: 40,
              horizontalDistanceFromEdge: 20,
            },
            Title: { text: 'A picture' },
            Subtitle: { text: 'Then a film' },
          },
        },
        { key: 'film', private_type: 'Video', source: film },
      ],
    }),
  ),
};
