/*
 * Checks, by counting the requests that reach a sandbox server, that a second reading of the inbox
 * is answered from the cache unless cacheTTL is 0.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { startSandbox } from '@sandbox/in-tests';
import { TLEngagement } from './tl-engagement';

const sandbox = startSandbox();

// Otherwise whatever one case has stored could answer the requests of the next.
beforeEach(() => AsyncStorage.clear());

test.each([
  ['serve again for ten minutes', undefined, 1],
  ['are asked for anew where they may not', 0, 2],
])('messages %s', async (_case, cacheTTL, requests) => {
  const baseURL = `${sandbox.url}/engagement-general/v1`;
  const { engagementService } = TLEngagement({ baseURL, appId: 'sandbox-feed', cacheTTL });
  const profile = await engagementService.getProfile();
  const first = await engagementService.getInboxMessages({});
  expect(first.length).toBeGreaterThan(0);
  expect(await engagementService.getInboxMessages({})).toHaveLength(first.length);
  // Counts the inbox of this profile alone, so other requests do not blur the number.
  const asked = (await sandbox.requests()).filter(({ path }) =>
    path.endsWith(`/v1/PublishedMessages/getInboxForProfile/${profile}`),
  );
  expect(asked).toHaveLength(requests);
});
