/*
 * Draws whole screens from small JSON records and checks what a user would see, press or cause to
 * be called. The screen is made once, with one extra block that fails, and the tests vary only its
 * content and handlers. Presses that run an action take effect after a short delay, so the tests
 * wait for the handler rather than look at it at once. The last test needs no screen and checks
 * the building of mail addresses alone.
 */
import { viewStory } from '@framework/engagement/events';
import type { BlockRecord } from '@framework/engagement/records';
import { captureException } from '@sentry/react-native';
import { fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { mailAddress } from './actions';
import type { ScreenProps } from './screen';
import { FeedContext } from './stacked/feed-context';
import { withEngagement } from './with-engagement';

/**
 * Throws while it is being rendered, which is what a failure boundary catches.
 */
const Broken = () => {
  throw new Error('It can’t be drawn');
};
/**
 * The key `Broken` is the type by which records in the tests ask for this block.
 */
const Screen = withEngagement({ components: { Broken } });
const text = (words: string, fields?: object) => ({ private_type: 'Text', text: words, ...fields });

/**
 * The props are spread last, so a test can replace even the JSON.
 */
const show = (posts: BlockRecord[], props?: Partial<ScreenProps>) =>
  render(<Screen json={{ private_type: 'feed', private_blocks: posts }} {...props} />);

// `constructor` is a name that a plain object would inherit, so it shows that blocks are looked up
// by their own keys alone. The unknown Hologram takes its inner text with it, while the failing
// blocks leave their neighbours in place.
test('what is unknown or broken is missing, and what stands beside it is there', async () => {
  // React logs errors that a boundary catches, and they would clutter the output of the test.
  jest.spyOn(console, 'error').mockReturnValue();
  await show([
    text('First'),
    { private_type: 'Hologram', private_blocks: [text('Inside')] },
    { private_type: 'constructor' },
    { private_type: 'Card', private_blocks: [{ private_type: 'Broken' }, text('Beside')] },
    { private_type: 'Container', items: [{ private_type: 'Text', text: {} }, text('Below')] },
    text('Last'),
  ]);
  // The pattern matches a text of at least one character, so the result holds the visible texts in
  // the order of the screen.
  expect(screen.getAllByText(/./).map((one) => one.children[0])).toEqual([
    'First',
    'Beside',
    'Below',
    'Last',
  ]);
  // The two are `Broken` and the Text whose words are an object. Unknown types are left out
  // without an error, so they add nothing.
  expect(captureException).toHaveBeenCalledTimes(2);
});

test('a card opens its story, and its button where it leads, once for three taps', async () => {
  const handleNavigateToPost = jest.fn();
  const handleDeepLink = jest.fn();
  const story = { private_type: 'story', private_blocks: [text('Inside')] };
  const button = { private_type: 'CTA', text: 'Shop', actions: { type: 'deep-link', value: '/shop' } };
  const card = {
    private_type: 'Card',
    id: 'p1',
    name: 'Summer',
    story,
    private_blocks: [text('Title'), button],
  };
  await show([text('Above'), card], { handleNavigateToPost, handleDeepLink, dynamicData: {} });

  // The title has no action of its own, so the press on it counts for the card around it.
  await userEvent.press(screen.getByText('Title'));
  expect(handleNavigateToPost.mock.calls).toEqual([
    [{ postId: 'p1', title: 'Summer', json: story, dynamicData: {} }],
  ]);
  // Each tap cancels the waiting one and starts the delay anew, so only the third reaches the
  // handler.
  for (let tap = 0; tap < 3; tap += 1) await userEvent.press(screen.getByText('Shop'));
  await waitFor(() => expect(handleDeepLink).toHaveBeenCalled());
  expect(handleDeepLink.mock.calls).toEqual([
    [{ url: '/shop', postId: 'p1', postTitle: 'Summer', componentTag: '', feedType: 'scrollable-feed' }],
  ]);
});

// The last entry of a row is what the event carries besides id and title.
test.each([
  ['EventCard', { Title: { text: 'Title' } }, {}],
  ['FeaturedTopCard', { Text: { text: 'Title' } }, { contentType: 'feed' }],
])('a press on an %s is for its story alone, even if it has none', async (private_type, contents, told) => {
  const handleNavigateToPost = jest.fn();
  const handleDeepLink = jest.fn();
  const heard = jest.fn();
  const unsubscribe = viewStory.subscribe(heard);
  const actions = { type: 'deep-link', value: '/shop' };
  const card = { private_type, id: 'p1', name: 'Summer', actions, contents };
  await show([card], { handleNavigateToPost, handleDeepLink });
  await userEvent.press(screen.getByText('Title'));
  // Ends the subscription before the checks, so that a failing one can't leave the listener behind
  // for later tests.
  unsubscribe();
  // A card without a story still opens, with an empty object in the place of the JSON.
  expect(handleNavigateToPost.mock.calls).toEqual([[{ postId: 'p1', title: 'Summer', json: {} }]]);
  expect(handleDeepLink).not.toHaveBeenCalled();
  expect(heard.mock.calls).toEqual([[{ id: 'p1', title: 'Summer', ...told }]]);
});

test.each([
  ['video', 1],
  ['image', 0],
])(
  'a post that fills the screen with a medium of the type %s has %i buttons to pause it',
  async (type, count) => {
    const media = { type, src: 'https://solvane.example/tempo' };
    const post = {
      containers: { backgroundContainer: { media }, topContainer: { private_blocks: [text('Tempo')] } },
    };
    await render(<Screen json={{ private_type: 'stacked-feed', private_blocks: [post] }} />);
    // Waits for the text, as the count of 0 buttons would also hold for a screen that has not been
    // drawn yet.
    await screen.findByText('Tempo');
    // The query for many returns an empty list where there is none, so one check serves both rows.
    expect(screen.queryAllByRole('button', { name: 'Pause' })).toHaveLength(count);
  },
);

// The same feed is rendered again with other values, so the post keeps its state between the
// steps. What is tested is that a press during a pause from the context doesn't keep the film
// stopped once that pause ends.
test('a film stops for what a press opens, and goes on after a hold', async () => {
  const post = {
    actions: { type: 'story' },
    story: { private_type: 'story' },
    containers: {
      backgroundContainer: { media: { type: 'video', src: 'https://solvane.example/tempo' } },
      topContainer: { private_blocks: [text('Tempo')] },
    },
  };
  const json = { private_type: 'stacked-feed', private_blocks: [post] };
  const feed = (isPaused: boolean, handleNavigateToPost?: () => void) => (
    <FeedContext value={{ isPaused }}>
      <Screen json={json} handleNavigateToPost={handleNavigateToPost} />
    </FeedContext>
  );
  // The button is called Pause only while the film runs, so finding it stands for playing.
  const plays = () => screen.queryByRole('button', { name: 'Pause' }) !== null;
  const { rerender } = await render(feed(false));
  // No handler is given yet, so the press opens nothing and the film must go on.
  await userEvent.press(await screen.findByText('Tempo'));
  expect(plays()).toBe(true);
  await rerender(feed(true, jest.fn()));
  expect(plays()).toBe(false);
  await userEvent.press(screen.getByText('Tempo'));
  await rerender(feed(false, jest.fn()));
  expect(plays()).toBe(true);
});

// The second entry is the last value that the row is told: true lets it scroll again, false keeps
// it still while the story opens.
test.each([
  ['opens nothing', true, undefined],
  ['opens its story', false, { private_type: 'story' }],
])('after a swipe up that %s, the row of a card can move: %s', async (_case, canMove, story) => {
  const setScrollEnabled = jest.fn();
  const contents = { Headline: { text: 'Cover' } };
  await show([{ private_type: 'FullScreenImageCard', contents, story, setScrollEnabled }], {
    handleNavigateToPost: jest.fn(),
  });
  const finger = { nativeEvent: { pageX: 0, pageY: -60 } };
  // Finds the card by the responder prop that it sets, as it has no role or label to go by here.
  const [card] = screen.container.queryAll(({ props }) => props.onStartShouldSetResponderCapture);
  if (card) await fireEvent(card, 'responderRelease', finger);
  // Looks at the last call alone, since the card may set the value more than once during a
  // gesture.
  expect(setScrollEnabled).toHaveBeenLastCalledWith(canMove);
});

test('a page is opened only from the web', async () => {
  const handleWebPage = jest.fn();
  const link = (label: string, value: string) => ({
    private_type: 'CTA',
    text: label,
    actions: { type: 'web-url', value },
  });
  await show([link('Script', 'javascript:alert(1)'), link('Page', 'https://solvane.example')], {
    handleWebPage,
  });
  await userEvent.press(screen.getByText('Script'));
  // Longer than the delay of 300 ms. Without this wait the second press would cancel the first,
  // and the test would pass even if the script were opened.
  await new Promise((resolve) => setTimeout(resolve, 400));
  await userEvent.press(screen.getByText('Page'));
  await waitFor(() => expect(handleWebPage.mock.calls).toEqual([['https://solvane.example']]));
});

// First the button closes the story, and the unmount after it must not tell again. Then a second
// story is unmounted without a press, which brings the count from 1 to 2.
test('a story that slides over its card tells once that it is gone, whichever way', async () => {
  const onBack = jest.fn();
  const story = { json: { private_type: 'story' }, animate: true, backButton: true, onBack };
  const closed = await render(<Screen {...story} />);
  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(onBack).toHaveBeenCalledTimes(1));
  await closed.unmount();
  expect(onBack).toHaveBeenCalledTimes(1);
  await (await render(<Screen {...story} />)).unmount();
  expect(onBack).toHaveBeenCalledTimes(2);
});

// The rows cover an address alone, a subject whose `&` and `%` must be encoded, and an address
// that already has a query, to which the body is joined with `&`.
test.each([
  [{ value: 'hi@solvane.example' }, 'mailto:hi@solvane.example'],
  [{ value: 'a@b.example', subject: 'Q&A 50%' }, 'mailto:a@b.example?subject=Q%26A%2050%25'],
  [{ value: 'a@b.example?cc=c', body: 'Two\nlines' }, 'mailto:a@b.example?cc=c&body=Two%0Alines'],
])('the e-mail %j is begun at %s', (action, address) => {
  expect(mailAddress(action)).toBe(address);
});
