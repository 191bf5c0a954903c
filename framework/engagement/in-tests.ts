import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Fault } from '@sandbox/faults';
import { startSandbox } from '@sandbox/in-tests';
import type { FeedRecord } from './records';
import type { FeedKitOptions } from './tessel';

const tags = ['a', 'b'].map((id) => ({ id, slug: `slug-${id}`, title: `Tag ${id}` }));

const toRawPost = ({ id, name: title, tags = ['a'], ...content }: FeedRecord) => ({
  id,
  message: JSON.stringify({ id, title, tags: tags.map((tag) => ({ id: tag })), content }),
});

/** Feeds over services of their own, on a new phone for each test. */
export function startFeeds() {
  const sandbox = startSandbox();
  beforeAll(() => {
    process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  });
  beforeEach(() => AsyncStorage.clear());
  return {
    sandbox,
    /** What a new run of the app makes. The addresses of the services are read when its module loads. */
    newKit: async (options?: FeedKitOptions) => {
      const { Tessel } = await import('./tessel');
      return Tessel({ appId: 'sandbox-feed', ...options });
    },
    /** Takes the place of the demo posts, for the next request. */
    publish: (posts: FeedRecord[], fault?: Partial<Fault>) =>
      sandbox.fault({
        match: 'fetchContent',
        status: 200,
        body: { posts: posts.map(toRawPost), tags },
        ...fault,
      }),
    /** What was sent to an address with that in it. */
    sent: async (path: string) =>
      (await sandbox.requests())
        .filter((request) => request.path.includes(path))
        .map(({ body }) => Object(body)),
  };
}
