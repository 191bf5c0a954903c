/*
 * Follows a shopper's presses through to the events that reach the counting service. Two feeds
 * with the same posts share one kit, and so one tracker, which is what puts counting each post
 * once to the test. The editors' settings are the only thing that differs between the tests.
 */
import { startFeeds } from '@framework/engagement/in-tests';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { isLoaded } from 'expo-font';

const { sandbox, newKit, publish, sent } = startFeeds();

const text = (words: string, fields?: object) => ({ private_type: 'Text', text: words, ...fields });
const story = { private_type: 'story', private_blocks: [text('Inside')] };
/**
 * One post for each outcome of a press: p1 opens a story, p2 follows a link, and p3 has a story
 * that is only a web page.
 */
const posts = [
  { id: 'p1', name: 'Post 1', private_type: 'Card', story, private_blocks: [text('Read')] },
  {
    id: 'p2',
    name: 'Post 2',
    private_type: 'Card',
    private_blocks: [text('Shop', { link: '/shop', tag: 'hero' })],
  },
  {
    id: 'p3',
    name: 'Post 3',
    private_type: 'Card',
    story: { html: { link: 'https://solvane.example' } },
    private_blocks: [text('Article')],
  },
];

/** Reads a post and follows a link, where two feeds show the same posts. */
async function visit(...settings: object[]) {
  // Each of the two feeds asks for the posts itself.
  await publish(posts, { times: 2 });
  await sandbox.fault({ match: 'getGlobalAppSettings', status: 200, body: settings });
  const { TesselFeed } = await newKit();
  const handlers = { handleDeeplink: jest.fn(), handleShowStory: jest.fn() };
  await render(
    <>
      <TesselFeed scroll={false} {...handlers} />
      <TesselFeed scroll={false} {...handlers} />
    </>,
  );
  for (const words of ['Article', 'Read', 'Shop']) {
    // Both feeds draw the words, so there are two matches and only the first is pressed.
    const [first] = await screen.findAllByText(words);
    if (first) await userEvent.press(first);
  }
  // Shop is pressed last, so its link marks the end of the visit.
  await waitFor(() => expect(handlers.handleDeeplink).toHaveBeenCalledWith('/shop'));
  expect(handlers.handleShowStory.mock.calls).toEqual([['p1']]);
}

/**
 * Sorted, because events needn't arrive in a fixed order.
 */
const counted = async () => (await sent('/api/event')).map(({ name, url }) => `${name} ${url}`).toSorted();

test('it is counted what shoppers see and press, each post once', async () => {
  // A setting that has nothing to do with counting leaves it on, since only an explicit false
  // switches it off.
  await visit({ settingKey: 'bravixPropertyId', settingValue: '7' });
  await waitFor(async () =>
    expect(await counted()).toEqual([
      'deepLink /tessel/scrollable-feed/Post2',
      'onClick /tessel/scrollable-feed/Post1',
      'onClick /tessel/scrollable-feed/Post2',
      'postImpression /tessel/scrollable-feed/Post1',
      'postImpression /tessel/scrollable-feed/Post2',
      'postImpression /tessel/scrollable-feed/Post3',
      'showStory /tessel/story/Post1',
    ]),
  );
  expect(isLoaded('Magazine-Italic')).toBe(true);
});

test('nothing is counted where the editors have switched that off', async () => {
  // The data type matters: it turns the text 'false' into the boolean that the tracker compares
  // with.
  await visit({ settingKey: 'isPlausibleAnalyticsEnabled', settingValue: 'false', dataType: 'boolean' });
  expect(await counted()).toEqual([]);
});
