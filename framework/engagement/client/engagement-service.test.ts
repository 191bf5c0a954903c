/*
 * Runs the service against a sandbox server that records requests and can be told to fail. A new
 * service on the same storage stands for a later run of the app, so the tests can tell what is
 * remembered in memory from what is stored. Content needs a profile first, which is why most tests
 * of it begin with `getProfile`.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { startSandbox } from '@sandbox/in-tests';
import { EngagementService, type EngagementServiceConfig } from './engagement-service';
import { inOrder, toPost } from './posts';

const sandbox = startSandbox();

/** The service as a new run of the app on the same phone finds it. */
const start = (config: Partial<EngagementServiceConfig> = {}) =>
  new EngagementService({
    baseURL: `${sandbox.url}/engagement-general/v1`,
    appId: 'sandbox-feed',
    ...config,
  });

/**
 * Drops the base, "App" and the app's id: "/engagement-general/v1/App/sandbox-feed/getProfile"
 * becomes "getProfile".
 */
const paths = async () => (await sandbox.requests()).map(({ path }) => path.split('/').slice(5).join('/'));

// Without this, a profile id stored by one test would spare the next its request.
beforeEach(async () => {
  await AsyncStorage.clear();
  jest.spyOn(console, 'warn').mockReturnValue();
});

const post = (id: string, pin?: string) =>
  toPost({ id, published: '2027-01-01', message: JSON.stringify({ id, content: { pin } }) });

// Posts that the order doesn't name come before those it does. Pins outrank the order, but count
// for nothing when there is none.
test.each([
  ['p1 p2 p3', ['p3', 'p1'], 'p2 p3 p1'],
  ['p1/top p2/bottom p3', ['p3', 'p1'], 'p1 p3 p2'],
  ['p1/bottom p2 p3/top', undefined, 'p1 p2 p3'],
])('the posts %s, sorted as %j, are shown as %s', (posts, order, expected) => {
  const given = posts.split(' ').map((one) => post(...(one.split('/') as [string, string?])));
  expect(
    inOrder(given, order)
      .map(({ id }) => id)
      .join(' '),
  ).toBe(expected);
});

test('a phone has one profile, which later runs of the app remember', async () => {
  const service = start();
  // Both calls find nothing stored, and the second joins the request of the first.
  const ids = await Promise.all([service.getProfile(), service.getProfile()]);
  expect(ids).toEqual(['profile-1', 'profile-1']);
  expect(await start().getProfile()).toBe('profile-1');
  expect(await paths()).toEqual(['getProfile']);
  // Force passes over the stored id, hence a second request.
  expect(await start().getProfile(undefined, true)).toBe('profile-1');
  expect(await paths()).toHaveLength(2);
});

test('the service hears of a user who signs in while the profile is on its way', async () => {
  const service = start();
  // A call that names a user doesn't join a request on its way, so "ada" is sent whichever call is
  // first.
  await Promise.all([service.getProfile(), service.getProfile('ada', true)]);
  const users = (await sandbox.requests()).map(({ body }) => Object(body).accountId);
  expect(users).toContain('ada');
});

test('without the service the stored posts serve, and without them none', async () => {
  const service = start();
  // The path holds the profile's id, so this fails before anything is sent.
  await expect(service.fetchContent({})).rejects.toThrow('Profile not loaded.');
  await service.getProfile();
  const lose = (answer: object) => sandbox.fault({ match: 'fetchContent', ...answer });

  await lose({ status: 500 });
  expect(await service.fetchContent({})).toEqual({ posts: [], tags: [] });
  const loaded = await service.fetchContent({});
  expect(loaded.posts.length).toBeGreaterThan(0);
  await lose({ status: 500 });
  expect((await service.fetchContent({})).posts).toHaveLength(loaded.posts.length);
  // A network that wants a sign-in answers everything with its page, which must not be kept.
  await lose({ status: 200, body: '<html></html>' });
  expect((await service.fetchContent({})).posts).toHaveLength(loaded.posts.length);
  await lose({ status: 500 });
  expect((await service.fetchContent({})).posts).toHaveLength(loaded.posts.length);
  // Those of other tags are others.
  await lose({ status: 500 });
  // Tags are part of the storage key, so what was stored without tags isn't found here.
  expect((await service.fetchContent({ tags: ['discover', 'for-you'] })).posts).toEqual([]);

  const keys = await AsyncStorage.getAllKeys();
  // Cut-off JSON has to count as nothing stored. The service still has its profile id in memory.
  await AsyncStorage.multiSet(keys.map((key) => [key, '{"posts": [']));
  await lose({ status: 500 });
  expect((await service.fetchContent({})).posts).toEqual([]);
});

test('fresh content comes without a request, unless it is asked for', async () => {
  const service = start({ cacheTTLMinutes: 1 });
  await service.getProfile();
  await service.fetchContent({});
  await service.fetchContent({});
  // One request for the profile and one for the content. The second fetch is served from storage.
  expect(await paths()).toHaveLength(2);
  await service.fetchContent({}, undefined, true);
  expect(await paths()).toHaveLength(3);
});

test('an id out of a link asks for a post, whatever it holds', async () => {
  const service = start();
  expect(await service.fetchPost('../getAppSettings?')).toBeUndefined();
  // An encoded slash and question mark keep the id within one segment of the path.
  expect((await sandbox.requests())[0]?.path).toContain('/fetchPost/..%2FgetAppSettings%3F');
});
