import AsyncStorage from '@react-native-async-storage/async-storage';
import { startSandbox } from '@sandbox/in-tests';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { isLoaded } from 'expo-font';

const sandbox = startSandbox();

const text = (id: string, fields?: object) => ({ private_type: 'Text', text: id, ...fields });
const post = (id: string, content: object) => ({
  id,
  message: JSON.stringify({ id, title: `Post ${id}`, content }),
});
const story = { private_type: 'story', private_blocks: [text('Inside')] };
const posts = [
  post('p1', { private_type: 'Card', story, private_blocks: [text('Read')] }),
  post('p2', { private_type: 'Card', private_blocks: [text('Shop', { link: '/shop', tag: 'hero' })] }),
];

/** Two feeds with the same posts, as a new run of the app shows them. */
async function visit(...settings: object[]) {
  // The address of the service is read when its module loads.
  process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  const { Tessel } = await import('@framework/engagement');
  const { TesselFeed } = Tessel({ appId: 'sandbox-feed' });
  await AsyncStorage.clear();
  await sandbox.fault({ match: 'getGlobalAppSettings', status: 200, body: settings });
  await sandbox.fault({ match: 'fetchContent', status: 200, body: { posts }, times: 2 });
  const handlers = { handleDeeplink: jest.fn(), handleShowStory: jest.fn() };
  await render(
    <>
      <TesselFeed scroll={false} {...handlers} />
      <TesselFeed scroll={false} {...handlers} />
    </>,
  );
  const [read] = await screen.findAllByText('Read');
  const [shop] = await screen.findAllByText('Shop');
  if (read) await userEvent.press(read);
  if (shop) await userEvent.press(shop);
  await waitFor(() => expect(handlers.handleDeeplink).toHaveBeenCalledWith('/shop'));
  expect(handlers.handleShowStory.mock.calls).toEqual([['p1']]);
}

const counted = async () =>
  (await sandbox.requests())
    .filter(({ service }) => service === 'feed-events')
    .map(({ body }) => Object(body))
    .map(({ name, url, domain }) => `${domain} ${name} ${url}`);

test('it is counted what shoppers see and press, each post once', async () => {
  await visit({ settingKey: 'bravixPropertyId', settingValue: '7' });
  await waitFor(async () =>
    expect((await counted()).toSorted()).toEqual([
      'sandbox-feed deepLink /tessel/scrollable-feed/Postp2',
      'sandbox-feed onClick /tessel/scrollable-feed/Postp1',
      'sandbox-feed onClick /tessel/scrollable-feed/Postp2',
      'sandbox-feed postImpression /tessel/scrollable-feed/Postp1',
      'sandbox-feed postImpression /tessel/scrollable-feed/Postp2',
      'sandbox-feed showStory /tessel/story/Postp1',
    ]),
  );
  expect(isLoaded('Magazine-Italic')).toBe(true);
});

test('nothing is counted where the editors have switched that off', async () => {
  await visit({ settingKey: 'isPlausibleAnalyticsEnabled', settingValue: 'false', dataType: 'boolean' });
  expect(await counted()).toEqual([]);
});
