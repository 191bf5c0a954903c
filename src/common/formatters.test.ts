import {
  expDateTextReplace,
  formatCustomerRatingValue,
  formatPhoneNumber,
  formatReviewCreatedDate,
  formatReviewDetailValue,
  maskPhoneNumber,
  splitByCapitalLetter,
} from './formatters';
import { roundTo } from './values';

test.each([
  [1.005, 2, 1.01],
  [2.5, 0, 3],
  [-2.5, 0, -2],
  [4.25, 1, 4.3],
])('%d rounds to %d decimals as %d', (value, decimals, expected) => {
  expect(roundTo(value, decimals)).toBe(expected);
});

test.each([
  [undefined, '--'],
  [0, '--'],
  ['0', '--'],
  [4, '4.0'],
  [4.25, '4.3'],
  ['4.96', '5.0'],
])('the rating %j reads %s', (rating, expected) => {
  expect(formatCustomerRatingValue(rating)).toBe(expected);
});

test.each([
  ['2125550123', '(212) 555-0123'],
  ['+1 212.555.0123', '+1 (212) 555-0123'],
  ['212555012', undefined],
  ['22125550123', undefined],
  ['112125550123', undefined],
])('the phone number %s reads %s', (value, expected) => {
  expect(formatPhoneNumber(value)).toBe(expected);
});

test.each([
  ['212-555-0123', 'XXX-XXX-0123'],
  ['2125550123', 'XXXXXX0123'],
  ['0123', '0123'],
])('of the phone number %s others see %s', (phone, expected) => {
  expect(maskPhoneNumber(phone)).toBe(expected);
});

test("a reviewer's stored answers become words", () => {
  expect(formatReviewDetailValue('OnceAWeek')).toEqual(['Once', 'a', 'week']);
  expect(splitByCapitalLetter(['OnceAWeek', 'Daily'])).toEqual(['Once A Week', 'Daily']);
  expect(formatReviewDetailValue(undefined)).toEqual([]);
});

test('a review tells its age, if it has a date', () => {
  const yesterday = new Date(Date.now() - 24 * 60 * 60 * 1000);
  expect(formatReviewCreatedDate(yesterday.toISOString())).toBe('1 day ago');
  expect(formatReviewCreatedDate('unknown')).toBe('');
});

test("a card's expiry gets its slash while it is typed", () => {
  expect(['0', '06', '06/', '06/2'].map(expDateTextReplace)).toEqual(['0', '06/', '06', '06/2']);
});
