/*
 * Follows a banner through a failed and a successful closing, then through a new visit and a
 * cleared storage. The steps build on each other: each one starts from the entries that the one
 * before has left on the device.
 */
import { dismissBanner } from '@framework/engagement/events';
import { withEngagement } from '@framework/engagement/renderer/with-engagement';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';

const Feed = withEngagement({});
const banner = (id: string) => ({
  private_type: 'DismissibleBanner',
  id,
  tag: 'hero',
  link: `/${id}`,
  items: [{ private_type: 'Text', text: id }],
});
const show = () =>
  render(
    <Feed name="News" json={{ private_type: 'feed', private_blocks: [banner('sale'), banner('club')] }} />,
  );
const closeFirst = async () => {
  // Both banners have such a button, and the first belongs to 'sale' for as long as that one is
  // shown.
  const [first] = screen.getAllByRole('button', { name: 'Close' });
  if (first) await userEvent.press(first);
};

test('a banner stays until it could be closed for good', async () => {
  const heard = jest.fn();
  dismissBanner.subscribe(heard);
  const log = jest.spyOn(console, 'error').mockReturnValue();
  // Only the first write fails, so the second press gets through to the storage.
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('The disk is full'));
  let visit = await show();
  await screen.findByText('sale');
  await closeFirst();
  expect(heard.mock.calls).toEqual([
    [{ title: 'News', value: '/sale', bannerId: 'sale', tag: 'hero', contentType: 'feed' }],
  ]);
  expect(log).toHaveBeenCalledTimes(1);
  expect(screen.getByText('sale')).toBeOnTheScreen();

  await closeFirst();
  await waitFor(() => expect(screen.queryByText('sale')).toBeNull());
  await visit.unmount();
  visit = await show();
  await screen.findByText('club');
  expect(screen.queryByText('sale')).toBeNull();

  // The entries read last still name the banner. It comes back because they are read anew.
  await visit.unmount();
  await AsyncStorage.clear();
  await show();
  await screen.findByText('sale');
});
