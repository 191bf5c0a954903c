import { Settings } from 'react-native';
import { getLocaleIdentifier, getPreferredLanguages } from './locale';

test.each([
  ['en_AU', 'en_AU'],
  ['en_NZ@calendar=buddhist', 'en_NZ'],
  ['', 'en-US'],
  [undefined, 'en-US'],
])('an iPhone with the locale setting %j has the locale %s', (setting, locale) => {
  jest.spyOn(Settings, 'get').mockReturnValue(setting);
  expect(getPreferredLanguages()).toEqual(['en-US']);
  expect(getLocaleIdentifier()).toBe(locale);
});
