import AsyncStorage from '@react-native-async-storage/async-storage';
import { startSandbox } from '@sandbox/in-tests';
import { configure } from '@testing-library/react-native';
import type { BlockRecord } from './records';
import type { FeedKitOptions } from './tessel';

// The blocks are loaded with the first feed, which takes long beside other work.
configure({ asyncUtilTimeout: 10_000 });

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
    /** Takes the place of the demo posts. */
    publish: (...posts: BlockRecord[]) =>
      sandbox.fault({
        match: 'fetchContent',
        status: 200,
        body: {
          posts: posts.map(({ id, name: title, ...content }) => ({
            id,
            message: JSON.stringify({ id, title, content }),
          })),
        },
        times: 9,
      }),
    /** What was sent to an address with that in it. */
    sent: async (path: string) =>
      (await sandbox.requests())
        .filter((request) => request.path.includes(path))
        .map(({ body }) => Object(body)),
  };
}
