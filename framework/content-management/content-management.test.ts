/*
 * Runs the content system against a sandbox in place of its services and a mocked phone in place
 * of real permissions and positions. Each test makes its own system with `open`, and some then
 * count the paths that the sandbox was asked for. What the phone allows is shared between the
 * tests and set back before each.
 */
import { startSandbox } from '@sandbox/in-tests';
import { getCurrentPositionAsync } from 'expo-location';

const sandbox = startSandbox();

/** What a phone allows, and what its owner chooses when they are asked. */
const mockPhone = { granted: false, choice: false };

// Jest lifts this call above the imports. The factory may still name mockPhone, because of its
// prefix and because the record is read only when one of the functions is called.
jest.mock('expo-location', () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: async () => ({ granted: mockPhone.granted }),
  getBackgroundPermissionsAsync: async () => ({ granted: false }),
  requestForegroundPermissionsAsync: async () => {
    // The choice lasts: once the owner has agreed, later questions find the permission granted.
    mockPhone.granted = mockPhone.choice;
    return { granted: mockPhone.granted };
  },
  getLastKnownPositionAsync: async () => null,
  getCurrentPositionAsync: jest.fn(async () => ({ coords: { latitude: 1, longitude: 2 } })),
}));

async function open(propertyId: string | number) {
  // The addresses of the services are read when their modules load.
  process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  // Imported here and not at the top, since a static import would load the modules before the
  // address is set.
  const { ContentManagementSystem, ContentManagementSystemEnvironment, CoreContentManagementSystemProvider } =
    await import('.');
  const { PROD: environment } = ContentManagementSystemEnvironment;
  return new ContentManagementSystem(new CoreContentManagementSystemProvider({ propertyId, environment }));
}

const requested = async () => (await sandbox.requests()).map(({ path }) => path);
const document = '/prod/property1/cms/4.json';

let warn: jest.SpyInstance;
beforeEach(() => {
  // Keeps the warnings out of the output and lets a test count them.
  warn = jest.spyOn(console, 'warn').mockReturnValue();
  Object.assign(mockPhone, { granted: false, choice: false });
});
afterEach(() => jest.restoreAllMocks());

test('the document is asked for once in fifteen minutes, and at once after a failure', async () => {
  const content = await open(1);
  // Time stands still at 0, so the age of the document is exactly what the test sets later.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
  await sandbox.fault({ match: document, status: 500 });
  await expect(content.contentForGroup('home')).rejects.toThrow('500');
  expect(warn).toHaveBeenCalledTimes(1);
  // Both calls start together and share one request. With the failed one before, that makes the
  // two expected below.
  await Promise.all([content.contentForSlot('home', 'Banner-Top'), content.contentForGroup('home')]);
  // 900,000 milliseconds are fifteen minutes: at exactly that age the document is still used, and
  // one millisecond later it is asked for again.
  clock.mockReturnValue(900_000);
  await content.identifiersForSlot('home', 'Range');
  expect(await requested()).toEqual([document, document]);
  clock.mockReturnValue(900_001);
  await content.identifiersForSlot('home', 'Range');
  expect(await requested()).toHaveLength(3);
});

test('a slot with several lists shows that of an identifier, or all', async () => {
  const content = await open(1);
  const titles = async (slot: string, identifier?: string) =>
    (await content.contentForSlot('home', slot, identifier))?.instances?.map(({ Title }) => Title);
  expect(await content.identifiersForSlot('home', 'Range')).toEqual(['halo', 'contour', 'tempo']);
  expect(await titles('Range')).toEqual(['Halo', 'Contour', 'Tempo']);
  expect(await titles('Range', 'contour')).toEqual(['Contour']);
  // An identifier that none of the lists has gives an empty list, not null. A slot without lists,
  // such as Banner-Bottom, ignores the identifier and shows everything.
  expect(await titles('Range', 'denim')).toEqual([]);
  expect(await content.identifiersForSlot('home', 'Banner-Bottom')).toBeNull();
  expect(await titles('Banner-Bottom', 'halo')).toHaveLength(2);
  expect(await content.contentForSlot('home', 'Banner-Left')).toBeNull();
  expect(await content.contentForSlot('away', 'Banner-Top')).toBeNull();
});

test('banners with targets wait for a place, which the internet address may tell', async () => {
  const content = await open(2);
  const ranges = async () => {
    // A slot without content counts as an empty list here.
    const { instances = [] } = (await content.contentForSlot('home', 'Banner-Top')) ?? {};
    return instances.map(({ Title = '' }) => Title.split(':')[0]);
  };
  // The phone refuses and the address may not be used yet, so no place can be found.
  await expect(ranges()).rejects.toThrow('Unable to get current location');
  content.shouldFallbackToGeoIP = true;
  expect(await ranges()).toEqual(['Halo', 'Contour']);

  // A position tells no country.
  content.shouldPromptForGelolocationPermission = true;
  mockPhone.choice = true;
  expect(await ranges()).toEqual(['Halo']);
  // The fallback is still allowed, but the position came first, so the only such request is from
  // the call before.
  expect((await requested()).filter((path) => path.includes('geoip'))).toHaveLength(1);
});

test('a phone that finds no position is given up after twenty seconds', async () => {
  const { locator } = await open(1);
  mockPhone.granted = true;
  // Never settles, like a phone that goes on searching.
  jest.mocked(getCurrentPositionAsync).mockReturnValueOnce(new Promise(() => {}));
  // Has to come before the locator is asked, or its time limit would run on the real clock.
  jest.useFakeTimers();
  // The expectation is attached before the clock moves, so the rejection is already handled when
  // it comes.
  const location = expect(locator.getCurrentLocation()).rejects.toThrow('not found in time');
  await jest.advanceTimersByTimeAsync(20_000);
  await location;
  jest.useRealTimers();
});
