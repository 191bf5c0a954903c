import { getLocales } from 'expo-localization';
import { canHaveState, getCountries } from './countries';

jest.mock('expo-localization');

test.each([
  ['AU', ['au', 'us', 'nz']],
  ['NZ', ['nz', 'us', 'au']],
  ['CA', ['us', 'au', 'nz']],
])('in %s, an address may be in %j', (regionCode, countries) => {
  const [locale] = jest.requireActual<typeof import('expo-localization')>('expo-localization').getLocales();
  jest.mocked(getLocales).mockReturnValue([{ ...locale, regionCode }]);
  expect(getCountries().map(({ value }) => value)).toEqual(countries);
});

test.each([
  ['au', 'QLD', true],
  ['au', 'AUK', false],
  ['us', 'WA', true],
  ['us', 'QLD', false],
  ['nz', 'AUK', true],
  ['nz', 'WA', false],
])('in %s, there can be a state %s: %s', (country, state, isRight) => {
  expect(canHaveState(country, state)).toBe(isRight);
});
