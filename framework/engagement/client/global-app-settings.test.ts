/*
 * Checks that a setting's text becomes its declared type, or stays text when unreadable.
 */
import { dataTypeConverter } from './global-app-settings';

test.each([
  ['12', 'number', 12],
  ['12', undefined, '12'],
  ['false', 'boolean', false],
  ['off', 'boolean', 'off'],
])('the setting "%s" of type %s is read as %j', (text, type, value) => {
  expect(dataTypeConverter(text, type)).toBe(value);
});
