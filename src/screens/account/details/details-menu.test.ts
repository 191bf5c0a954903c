import { getLocales } from 'expo-localization';
import { getSubtitle } from './details-menu';

jest.mock('expo-localization');

const [locale] = jest.requireActual<typeof import('expo-localization')>('expo-localization').getLocales();

test.each([
  ['(+61) 400123456', '(+61) 400-123-456'],
  ['(+61) 0400123456', '(+61) 040-012-3456'],
  ['0400123456', '040-012-3456'],
  ['400123', '400-123'],
  ['40012', '40012'],
  [undefined, undefined],
])('the phone number %s reads %s', (phoneMobile, text) => {
  expect(getSubtitle('phone', { phoneMobile })).toBe(text);
});

test.each([
  ['AU', '14/06/1990'],
  ['NZ', '14/06/1990'],
  ['US', '06/14/1990'],
  ['CA', '06/14/1990'],
])('in %s, a birthday reads %s', (regionCode, text) => {
  jest.mocked(getLocales).mockReturnValue([{ ...locale, regionCode }]);
  expect(getSubtitle('birthday', { birthday: '1990-06-14' })).toBe(text);
});
