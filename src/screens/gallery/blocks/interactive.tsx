/*
 * Describes blocks that react to the shopper and renders them in the feed alone. Most go through
 * inFeed, but the stacked posts need a record with a private_type of its own, so they use
 * FeedScreen directly, in a frame 480 high. The countdown's end is worked out once, when the
 * module loads: 93,839,000 ms later is 1 day, 2 hours, 3 minutes and 59 seconds, and less remains
 * the later the example is opened.
 */
import { developmentHost } from '@platform/development-host';
import { type Exhibits, picture } from '@src/screens/gallery/samples';
import { View } from 'react-native';
import { FeedScreen, inFeed } from './in-both-editions';

/**
 * Brings its own white ground, since it also lies over pictures and the film.
 */
const text = (words: string) => ({
  private_type: 'Text',
  text: words,
  textStyle: { padding: 8, backgroundColor: '#fff' },
});
/**
 * The quiz spreads these into a new array before it adds 'Nothing', so the poll keeps its two
 * answers.
 */
const answers = ['Outside', 'At home'].map((label) => ({ label }));
/**
 * The poll takes this as answerStylesActive, the quiz as answerButtonStylesActive.
 */
const chosen = { backgroundColor: '#e9a08e' };

/**
 * The words are both the post's name and its visible text. The extra fields are spread last at the
 * top level, so a containers among them would replace the whole one above; without fields, the
 * spread adds nothing.
 */
const page = (words: string, verticalAlignment: string, fields?: object) => ({
  name: words,
  containers: {
    backgroundContainer: {
      media: { src: picture },
      style: { paddingTop: 20, paddingRight: 20, paddingBottom: 40, paddingLeft: 20 },
    },
    bottomContainer: { private_blocks: [text(words)], options: { verticalAlignment } },
  },
  ...fields,
});
/**
 * Stands where a page has its picture. That post is written out in full because its text goes into
 * the topContainer, which page doesn't fill.
 */
const film = {
  media: {
    type: 'video',
    src: `${developmentHost}/films/tempo.mp4`,
    settings: { muted: true, repeat: true },
  },
};

/** Blocks that shoppers answer to, and posts that fill the screen. */
export const interactiveBlocks: Exhibits = {
  'InteractiveCountdown block': inFeed({
    private_type: 'InteractiveCountdown',
    endDate: new Date(Date.now() + 93_839_000).toISOString(),
    title: { value: 'Summer begins in' },
    items: [text('Summer is here')],
  }),
  'InteractivePoll block': inFeed({
    private_type: 'InteractivePoll',
    questionData: { questionLabel: 'Where do you train?', answers },
    styles: { answerStylesActive: chosen },
  }),
  'InteractiveQuiz block': inFeed({
    private_type: 'InteractiveQuiz',
    questionData: { questionLabel: 'What do you pack first?', answers: [...answers, { label: 'Nothing' }] },
    styles: { answerButtonStylesActive: chosen },
  }),
  'InteractiveLike and InteractiveShare blocks': inFeed(
    {
      private_type: 'InteractiveLike',
      likeData: { segmentationKey: 'Likes the gallery' },
      styles: { imageStylesDefault: { width: 10 }, imageStylesSelected: { tintColor: '#e9a08e' } },
    },
    {
      private_type: 'InteractiveShare',
      sharedUrl: 'https://shop.example/dress',
      showLabel: true,
      styles: { imageStylesDefault: { width: 10 } },
    },
  ),
  StackableCards: {
    'three posts, one with a film': (
      <View style={{ height: 480 }}>
        <FeedScreen
          json={{
            private_type: 'stacked-feed',
            private_blocks: [
              page('A post with a story', 'bottom', {
                actions: { type: 'story' },
                story: { private_type: 'story' },
              }),
              {
                name: 'A film',
                containers: { backgroundContainer: film, topContainer: { private_blocks: [text('A film')] } },
              },
              page('The last post', 'center'),
            ],
          }}
        />
      </View>
    ),
  },
};
