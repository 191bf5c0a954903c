/*
 * Runs the interactive blocks inside a whole feed: a post is published to the sandbox, a new kit
 * draws it, and the tests press what a shopper would. They then compare the screen with the
 * requests that the sandbox received and, for the poll, with the device's storage.
 */
import { startFeeds } from '@framework/engagement/in-tests';
import type { BlockRecord } from '@framework/engagement/records';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';

const { sandbox, newKit, publish, sent } = startFeeds();

/**
 * Takes a new kit each time, so a second visit must find an earlier answer outside the components'
 * own state.
 */
async function visit(post: BlockRecord) {
  await publish([post], { times: 9 });
  const { TesselFeed } = await newKit();
  return render(<TesselFeed />);
}

/**
 * Finds by role and name, and waits until the selected state matches too if one is given.
 */
const answer = (name: string, selected?: boolean) => screen.findByRole('button', { name, selected });

test('the service and the device remember an answer, and posts are chosen by it', async () => {
  // The poll has no segmentation key, so the question itself is the key. 'At home' has no value
  // and is sent as its label, while 'Outside' is sent as 'out'.
  const key = 'Where do you train?';
  const answers = [{ label: 'Outside', value: 'out' }, { label: 'At home' }];
  const poll = { private_type: 'InteractivePoll', questionData: { questionLabel: key, answers } };
  const first = await visit(poll);
  // Longer than the second press takes.
  await sandbox.fault({ match: 'setAttributes', delay: 300 });
  // The second press comes while the first answer is still being saved. Both must arrive in the
  // order of the presses, and the later one must win.
  await userEvent.press(await answer('At home'));
  await userEvent.press(await answer('Outside'));
  await answer('Outside', true);
  await waitFor(async () =>
    expect((await sent('fetchContent')).at(-1).attributes).toBe(JSON.stringify({ [key]: 'out' })),
  );
  expect(await sent('setAttributes')).toEqual([[{ key, value: 'At home' }], [{ key, value: 'out' }]]);
  await first.unmount();

  // After the unmount, the answer has to show as chosen without a press.
  await visit(poll);
  await answer('Outside', true);
  // A save that the service refuses must change neither the chosen answer nor the stored value.
  await sandbox.fault({ match: 'setAttributes', status: 500 });
  // Swallows the one warning expected from the failed save; later ones would still be printed.
  jest.spyOn(console, 'warn').mockReturnValueOnce();
  await userEvent.press(await answer('At home'));
  await waitFor(async () => expect(await sent('setAttributes')).toHaveLength(3));
  await answer('Outside', true);
  expect(await AsyncStorage.getItem(key)).toBe('out');
});

test('a heart is filled and emptied', async () => {
  await visit({ private_type: 'InteractiveLike', likeData: { segmentationKey: 'halo' } });
  await userEvent.press(await answer('Like', false));
  // Waiting for the selected heart ensures that the second press begins from the filled state.
  await userEvent.press(await answer('Like', true));
  await answer('Like', false);
  // Likes are sent as the strings 'true' and 'false', not as booleans.
  expect(await sent('setAttributes')).toEqual([
    [{ key: 'halo', value: 'true' }],
    [{ key: 'halo', value: 'false' }],
  ]);
});

test('what a countdown has led to takes its place', async () => {
  await visit({
    private_type: 'InteractiveCountdown',
    endDate: '2026-12-31',
    title: { value: 'The sale begins in' },
    items: [{ private_type: 'Text', text: 'The sale is on' }],
  });
  // The card is expected first and the nested record after it, so the order of these lines
  // matters.
  expect(await screen.findByText('The sale begins in')).toBeOnTheScreen();
  expect(await screen.findByText('The sale is on')).toBeOnTheScreen();
  // Uses queryByText, which returns null for a missing text where findByText would fail.
  expect(screen.queryByText('The sale begins in')).toBeNull();
});
