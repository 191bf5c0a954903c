import { getLocales } from 'expo-localization';
import { getStates, statesAu, statesUs } from './places';

jest.mock('expo-localization');

test.each([
  ['AU', undefined, statesAu],
  ['NZ', undefined, statesUs],
  ['US', '', statesUs],
  ['US', 'AU', statesAu],
  ['AU', 'US', statesUs],
  ['AU', 'CA', statesUs],
])('on a device in %s, the country %s has its states', (regionCode, country, states) => {
  const [locale] = jest.requireActual<typeof import('expo-localization')>('expo-localization').getLocales();
  jest.mocked(getLocales).mockReturnValue([{ ...locale, regionCode }]);
  expect(getStates(country)).toBe(states);
});
