/*
 * Checks that installRelease restarts the app only into the release that was asked for. The
 * functions of expo-updates are mocks, so each case decides what the download yields.
 */
import * as client from 'expo-updates';
import { installRelease } from './install-release';

jest.mock('expo-updates', () => ({
  setUpdateURLAndRequestHeadersOverride: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
}));

const release = {
  label: 'v4',
  description: 'A faster search',
  releasedAt: new Date(0),
  isDisabled: false,
  isMandatory: false,
  url: 'https://updates.example/v4',
};

// The mocks are shared by all cases, so their calls must be forgotten or the restart counts would
// add up.
beforeEach(() => {
  jest.clearAllMocks();
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockReturnValue();
});

test.each([
  ['the release that was asked for is run', { manifest: { metadata: { label: 'v4' } } }, 1, release.url],
  ['another one is not', { manifest: { metadata: { label: 'v3' } } }, 0, release.url],
  ['without one, the app looks for updates where it did before', { manifest: undefined }, 0, undefined],
])('%s', async (_, fetched, restarts, address) => {
  jest.mocked(client.fetchUpdateAsync).mockResolvedValue(fetched as never);
  await installRelease(release);
  expect(client.reloadAsync).toHaveBeenCalledTimes(restarts);
  // The last call counts: when nothing is fetched, the address set for the download has to be
  // undefined again at the end.
  const [override] = jest.mocked(client.setUpdateURLAndRequestHeadersOverride).mock.lastCall ?? [];
  expect(override?.updateUrl).toBe(address);
});
