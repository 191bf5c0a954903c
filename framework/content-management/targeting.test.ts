/*
 * Checks which instances are current by date and campaign, and which fit the targets of a
 * document. Both tests call the provider's filters directly with made-up instances, so nothing is
 * fetched. The clock stands still, since dates and hours are compared with it.
 */
import { ContentManagementSystemEnvironment, CoreContentManagementSystemProvider } from '.';
import type { ContentInstance } from './document';
import type { ContentLocation } from './targeting';

const provider = new CoreContentManagementSystemProvider({
  propertyId: 7,
  environment: ContentManagementSystemEnvironment.PROD,
});
const titlesOf = (instances: ContentInstance[]) => instances.map(({ Title }) => Title).join('');

// Months count from 0, so this is 17 May, 23:30 by the device's clock, which the hours below are
// read against.
beforeAll(() => jest.useFakeTimers({ now: new Date(2027, 4, 17, 23, 30) }));
afterAll(() => jest.useRealTimers());

const x = { campaign: 'x' };
const y = { campaign: 'y' };
const begun = { startDate: '2027-05-01T00:00:00Z' };
const toCome = { startDate: '2027-06-01T00:00:00Z' };
const over = { endDate: '2027-05-01T00:00:00Z' };

test.each<[string, Array<Partial<ContentInstance>>]>([
  // A campaign that overwrites drops what stands before it, and all of others after it.
  ['BCE', [x, { ...y, overwrite: true }, y, { campaign: 'z', overwrite: true }, y]],
  ['ABC', [x, y, {}]],
  ['AD', [begun, toCome, over, { endDate: '2027-06-01T00:00:00Z' }]],
  ['BC', [{ ...x, ...over, overwrite: true }, x, y]],
])('%s are current', (titles, instances) => {
  // Letters go by place. In the last row A is over and is dropped before its `overwrite` is looked
  // at, so B and C stay.
  const named = instances.map((instance, index) => ({ Title: 'ABCDE'[index], ...instance }));
  expect(titlesOf(provider.currentInstances({ instances: named }))).toBe(titles);
});

const sydney: ContentLocation = { city: 'Sydney', stateCode: 'NSW', countryCode: 'AU', continent: 'Oceania' };
/** All that a device knows of its place. */
const bare: ContentLocation = { latitude: -33.87, longitude: 151.21 };

// The start of a span counts and its end doesn't: at 23:30 "23:30-24:00" fits and "09:00-23:30" is
// over. In "22:00-06:00" the start is the later one, so having begun is enough. No check knows the
// kind `weather`, so it hides nothing.
test.each<[shown: boolean, targets: Record<string, string[]>, location?: ContentLocation]>([
  [true, { country: ['NZ', 'AU'], state: ['NSW'], region: ['Oceania'] }, sydney],
  [false, { country: ['AU'], city: ['Perth'] }, sydney],
  [false, { country: ['AU'] }, bare],
  [false, { postalCode: ['2000'] }],
  [true, { weather: ['rain'] }, bare],
  [true, { timeOfDay: ['09:00-17:00', '23:30-24:00'] }],
  [false, { timeOfDay: ['09:00-23:30'] }],
  [true, { timeOfDay: ['22:00-06:00'] }],
  [false, { timeZone: ['Antarctica/Troll'] }],
])('%s: shown with the targets %j at %j', async (isShown, kinds, location = {}) => {
  const targets = Object.entries(kinds).map(([kind, values]) => ({ id: `by ${kind}`, kind, values }));
  // A names one target of each kind and has to fit them all, though one value of a kind is enough.
  // B names none and stays in both outcomes.
  const instances = [{ Title: 'A', targets: targets.map(({ id }) => id) }, { Title: 'B' }];
  const locator = { getCurrentLocation: async () => location };
  const shown = await provider.targetInstances(instances, targets, { locator });
  expect(titlesOf(shown)).toBe(isShown ? 'AB' : 'B');
});
