/*
 * Checks which region, locale and currency follow from the device's country and locale.
 * `setDevice` fakes the device's answer, and the functions are called after it because they read
 * the device anew each time.
 */
import { getLocales } from 'expo-localization';
import { getCurrentRegion, getLocale, getStoreCurrencyCode, isRegion, isSupportedLocale } from './regions';

jest.mock('expo-localization');

const setDevice = (regionCode: string | null, languageTag = '') => {
  // The module is mocked, so the real one supplies the remaining fields of a locale.
  const [locale] = jest.requireActual<typeof import('expo-localization')>('expo-localization').getLocales();
  jest.mocked(getLocales).mockReturnValue([{ ...locale, regionCode, languageTag }]);
};

// Only the first underscore becomes a hyphen: en_AU_POSIX turns into en-AU_POSIX, which isn't
// supported, so the region's en-NZ is used.
test.each([
  ['AU', 'en_AU', 'au', 'en-AU', 'AUD'],
  ['US', 'es_US', 'us', 'en-US', 'USD'],
  ['MX', 'es_MX', 'us', 'en-US', 'USD'],
  ['pr', undefined, 'us', 'en-US', 'USD'],
  ['CA', 'fr_CA', 'ca', 'en-CA', 'CAD'],
  // The device's locale counts even when it is another region's.
  ['NZ', 'en_AU', 'nz', 'en-AU', 'NZD'],
  ['NZ', 'en_au', 'nz', 'en-NZ', 'NZD'],
  ['NZ', 'en_AU_POSIX', 'nz', 'en-NZ', 'NZD'],
  // Other countries shop in Australia.
  ['GB', 'en_GB', 'au', 'en-AU', 'AUD'],
  [null, undefined, 'au', 'en-AU', 'AUD'],
])('a device in %s with the locale %s', (country, deviceLocale, region, locale, currency) => {
  setDevice(country, deviceLocale);
  expect([getCurrentRegion(), getLocale(), getStoreCurrencyCode()]).toEqual([region, locale, currency]);
});

test('only exact texts are regions and locales', () => {
  // A country such as mx shops in a region without being one.
  expect(['au', 'ca', 'mx', 'AU', 'constructor', 1, undefined].filter(isRegion)).toEqual(['au', 'ca']);
  expect(['en-NZ', 'en_NZ', 'en-nz', undefined].filter(isSupportedLocale)).toEqual(['en-NZ']);
});
