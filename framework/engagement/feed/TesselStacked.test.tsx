/*
 * Plays a reader of the stacked feed who turns pages, opens a story and changes the tag. The posts
 * counted as seen tell which one is in view, so each step waits for them before the next.
 */
import { startFeeds } from '@framework/engagement/in-tests';
import { act, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions, type ScrollViewInstance } from 'react-native';

const { newKit, publish, sent } = startFeeds();

const post = (id: string, fields?: object) => ({
  id,
  name: id,
  containers: { topContainer: { private_blocks: [{ private_type: 'Text', text: `Read ${id}` }] } },
  ...fields,
});

/**
 * Places count from 0 and each post is one window high, so turnTo(1) brings the second post.
 */
const turnTo = (place: number) =>
  fireEvent.scroll(screen.getByTestId('pager-view'), {
    nativeEvent: { contentOffset: { y: place * Dimensions.get('window').height } },
  });

/** Posts come into view one after another. */
const expectSeen = (ids: string) =>
  waitFor(async () => {
    // Props travel as a JSON text. Joining the ids checks their order and that none is counted
    // twice.
    const events = (await sent('/api/event')).filter(({ name }) => name === 'postImpression');
    expect(events.map(({ props }) => JSON.parse(props).postId).join(' ')).toBe(ids);
  });

test('a reader turns from post to post, and finds the first one of another tag', async () => {
  const story = { private_type: 'story' };
  const posts = [post('p1'), post('p2', { story, actions: { type: 'story' } }), post('p3')];
  // The second answer serves the request that the new attributes cause.
  await publish(posts, { times: 2 });
  const { TesselStacked, TesselService } = await newKit();
  const handleShowStory = jest.fn();
  const feedsRef = createRef<ScrollViewInstance>();
  await render(<TesselStacked showTagsNav handleShowStory={handleShowStory} feedsRef={feedsRef} />);

  await screen.findByText('Read p1');
  expect(feedsRef.current?.scrollTo).toBeDefined();
  await turnTo(1);
  await userEvent.press(await screen.findByText('Read p2'));
  expect(handleShowStory.mock.calls).toEqual([['p2']]);
  await expectSeen('p1 p2');

  // The same posts again, in which nobody loses their place.
  await act(() => {
    TesselService.userAttributes = { likes: 2 };
  });
  // Turning on before the second request went out would not test whether the place is kept.
  await waitFor(async () => expect(await sent('fetchContent')).toHaveLength(2));
  await turnTo(2);
  await expectSeen('p1 p2 p3');

  await publish([post('p4'), post('p5')]);
  await userEvent.press(screen.getByText('Tag b'));
  await screen.findByText('Read p4');
  // p4 without p5 shows that the new tag starts at its first post.
  await expectSeen('p1 p2 p3 p4');
});
