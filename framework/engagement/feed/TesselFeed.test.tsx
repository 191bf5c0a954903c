/*
 * Drives a whole feed against a sandboxed service, from the request to the posts on the screen. A
 * test first publishes the answers the service will give, then visits the feed with a new kit, and
 * checks which posts stand there, what the host's error handler heard and which requests went out.
 * Visiting twice in one test plays a second run of the app, which can fall back on what the first
 * one stored. Answers must be set up before the step that asks for them.
 */
import { startFeeds } from '@framework/engagement/in-tests';
import type { Tessel } from '@framework/engagement/tessel';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';

const { sandbox, newKit, publish, sent } = startFeeds();

beforeEach(() => {
  // Falling back on stored content warns on the console, which these tests bring about on purpose.
  jest.spyOn(console, 'warn').mockReturnValue();
});

/** A feed as a new run of the app shows it. */
async function visit(props?: Partial<ComponentProps<ReturnType<typeof Tessel>['TesselFeed']>>) {
  // A handler of its own for each visit, so that a second run's errors aren't mixed with those of
  // the first.
  const handleError = jest.fn();
  const kit = await newKit({ handleError });
  await render(<kit.TesselFeed renderEmpty={() => <Text>Nothing here</Text>} {...props} />);
  return { ...kit, handleError };
}

/**
 * The id is also the text that is drawn, which lets the screen be read back as a list of ids.
 */
const post = (id: string, tag = 'a') => ({ id, tags: [tag], private_type: 'Text', text: id });
const order = (sort: string[]) => sandbox.fault({ match: 'getAppSettings', status: 200, body: { sort } });

/**
 * Throws while no post is there, so it needs a waitFor around it until the first ones have come.
 */
const shown = () => screen.getAllByText(/^p\d$/).map((one) => one.children[0]);

test('posts stand in the order of their editors; without the service the stored ones serve', async () => {
  await publish(['p1', 'p2', 'p3'].map((id) => post(id)));
  await order(['p3', 'p1']);
  await visit();
  // The order doesn't name p2, so its place is -1, ahead of p3 at 0 and p1 at 1.
  await waitFor(() => expect(shown()).toEqual(['p2', 'p3', 'p1']));

  await sandbox.fault({ match: 'engagement', status: 500, times: 9 });
  const { handleError } = await visit();
  await waitFor(() => expect(shown()).toEqual(['p1', 'p2', 'p3']));
  expect(handleError.mock.calls).toEqual([['FETCH_FEED_ERROR']]);
});

test('what is null in an answer costs no post', async () => {
  // The message is written out by hand to get null tags into it. If reading them threw,
  // readMessage would give an empty message and the post would lose its text.
  const raw = (id: string, tags: unknown) => ({
    id,
    message: JSON.stringify({ id, tags, content: { private_type: 'Text', text: id } }),
  });
  await publish([], { body: { posts: [null, raw('p1', null), raw('p2', [null])], tags: [null] } });
  const { handleError } = await visit();
  await waitFor(() => expect(shown()).toEqual(['p1', 'p2']));
  expect(handleError).not.toHaveBeenCalled();
});

test.each([
  ['all posts', {}, ['p2', 'p3', 'p1']],
  ['those of one tag', { showTagsNav: true, initialTag: 'slug-a' }, ['p3', 'p1']],
])('%s stay where they are while the service is away', async (_case, props, expected) => {
  await publish([post('p1'), post('p2', 'b'), post('p3')]);
  await order(['p3', 'p1']);
  const { TesselService, handleError } = await visit(props);
  await waitFor(() => expect(shown()).toEqual(expected));

  await sandbox.fault({ match: 'engagement', status: 500, times: 9 });
  // New attributes make the feed ask again, this time in vain.
  await act(() => {
    TesselService.userAttributes = { likes: 2 };
  });
  // The right posts stand there before the request has failed too, so only the reported error
  // shows that the next check comes after the failure.
  await waitFor(() => expect(handleError).toHaveBeenCalledWith('FETCH_FEED_ERROR'));
  expect(shown()).toEqual(expected);
});

test('a first visit without the service finds what stands in for posts, and a pull brings the first ones', async () => {
  await sandbox.fault({ match: 'getProfile', status: 500 });
  const { handleError } = await visit({ showTagsNav: true, initialTag: 'slug-a' });
  expect(await screen.findByText('Nothing here')).toBeOnTheScreen();
  expect(handleError.mock.calls).toEqual([['FETCH_FEED_ERROR']]);

  await publish([post('p1'), post('p2', 'b')]);
  // The control has no text to be found by, so it is looked up by its native type. Were it
  // missing, the wait below would fail.
  const [pulled] = screen.container.queryAll(({ type }) => type === 'RCTRefreshControl');
  if (pulled) await fireEvent(pulled, 'refresh');
  await waitFor(() => expect(shown()).toEqual(['p1']));
});

// The first visit has no posts to fall back on and shows the empty view without an error. The
// second reports FETCH_FEED_ERROR, and still p2 arrives in the end.
test('a service that hangs counts as away, and its late answer still takes the place of what stood in for it', async () => {
  // A mock remembers that it was drawn, even though p1 has replaced it by the time of the check.
  const StandIn = jest.fn(() => null);
  await publish([post('p1')], { delay: 6000 });
  const first = await visit({ renderEmpty: () => <StandIn /> });
  await screen.findByText('p1');
  expect(StandIn).toHaveBeenCalled();
  expect(first.handleError).not.toHaveBeenCalled();

  await publish([post('p2')], { delay: 6000 });
  const { handleError } = await visit();
  await screen.findByText('p2');
  expect(handleError.mock.calls).toEqual([['FETCH_FEED_ERROR']]);
});

// Neither id belongs to a post of the feed, so the feed stores the card's story under a random id
// and hands that id to the host.
test.each([undefined, 'c1'])('a card of the id %s inside another block opens its story', async (id) => {
  const story = { private_type: 'story', private_blocks: [post('Inside')] };
  const card = { id, private_type: 'Card', story, private_blocks: [post('Read')] };
  await publish([{ id: 'p1', private_type: 'Container', items: [card] }]);
  const handleShowStory = jest.fn();
  const { TesselStory } = await visit({ handleShowStory });
  await userEvent.press(await screen.findByText('Read'));
  // The story must come from the same kit, whose service holds it under the id that the host was
  // given.
  await render(<TesselStory postID={handleShowStory.mock.lastCall?.[0]} />);
  expect(await screen.findByText('Inside')).toBeOnTheScreen();
});

test('in a page with other things, nothing stands for posts that there are not', async () => {
  await publish([]);
  // The explicit undefined overrides the empty view that visit would pass otherwise.
  const { handleError } = await visit({ scroll: false, renderLoading: () => null, renderEmpty: undefined });
  expect(screen.toJSON()).toBeNull();
  await waitFor(() => expect(handleError).toHaveBeenCalledWith('EMPTY_FEED'));
  expect(screen.queryByText(/./)).toBeNull();
});

test('a press on a tag shows its posts alone, however late those of the last one come', async () => {
  await publish([post('p1'), post('p2', 'b')]);
  await visit({ showTagsNav: true, initialTag: 'slug-a' });
  await waitFor(() => expect(shown()).toEqual(['p1']));

  // The slow answer is for the press on Tag b, the quick one for the press on Tag a that follows.
  await publish([post('p2', 'b')], { delay: 300 });
  await publish([post('p3')]);
  await userEvent.press(screen.getByText('Tag b'));
  await userEvent.press(screen.getByText('Tag a'));
  await waitFor(() => expect(shown()).toEqual(['p3']));
  // 400 ms outlast the delay of 300, so the answer for b has come by now and had its chance to
  // replace p3.
  await new Promise((resolve) => setTimeout(resolve, 400));
  expect(shown()).toEqual(['p3']);
  // The first request names no tag even with an initial one: p1 was picked out of an answer that
  // held both posts.
  expect((await sent('fetchContent')).map((request) => request.tags)).toEqual([undefined, 'b', 'a']);
});

test('what is learned of the reader is added to what is known, and asks for their posts anew', async () => {
  await publish([post('p1')]);
  const { TesselService } = await visit();
  await screen.findByText('p1');
  await publish([post('p2')]);
  await act(() => {
    // Three assignments in one go lead to a single new request, and the last one repeats a value
    // already known.
    TesselService.userAttributes = { locale: 'en-AU', gone: null };
    TesselService.userAttributes = { likes: 2 };
    TesselService.userAttributes = { locale: 'en-AU' };
  });
  await screen.findByText('p2');
  expect(await sent('fetchContent')).toHaveLength(2);
  expect(TesselService.userAttributes).toEqual({ locale: 'en-AU', likes: 2, gone: null });
  // For use in texts, the number 2 becomes '2' and the null is left out.
  expect(TesselService.localDynamicData).toEqual({ locale: 'en-AU', likes: '2' });
});

test.each([true, false])(
  'a post that can’t be drawn is there once it is mended (scrolling: %s)',
  async (scroll) => {
    // React reports a component that throws while drawing on the console, which is expected here.
    jest.spyOn(console, 'error').mockReturnValue();
    await publish([{ ...post('p1'), private_type: 'CTARow', items: 'not a list' }, post('p2')]);
    const { TesselService } = await visit({ scroll });
    await waitFor(() => expect(shown()).toEqual(['p2']));
    // The mended post keeps the id p1, so a failure remembered for that id alone would go on
    // hiding it.
    await publish([post('p1'), post('p2')]);
    await act(() => {
      TesselService.userAttributes = { likes: 2 };
    });
    await waitFor(() => expect(shown()).toEqual(['p1', 'p2']));
  },
);
