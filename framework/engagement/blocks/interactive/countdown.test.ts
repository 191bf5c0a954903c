/*
 * Runs minutesUntil and calculateTimeRemaining together, from a date as text to the digits of the
 * clock.
 */
import { calculateTimeRemaining, minutesUntil } from './countdown';

const now = Date.parse('2027-01-01T12:00:00Z');

// Seconds are dropped: 26 hours, 3 minutes and 59 seconds are 1563 whole minutes, so 01 : 02 : 03.
// Past and unreadable dates end at zero.
test.each([
  ['2027-01-02T14:03:59Z', '01 : 02 : 03'],
  ['2027-01-02T12:00:00Z', '01 : 00 : 00'],
  ['2027-05-01T11:59:59Z', '119 : 23 : 59'],
  ['2027-01-01T12:00:59Z', '00 : 00 : 00'],
  ['2026-12-31T12:00:00Z', '00 : 00 : 00'],
  ['soon', '00 : 00 : 00'],
])('at noon on New Year’s Day, until %s it is %s', (endDate, expected) => {
  // Holds the clock still, or the results would change with the time of the run.
  jest.spyOn(Date, 'now').mockReturnValue(now);
  expect(Object.values(calculateTimeRemaining(minutesUntil(endDate))).join(' : ')).toBe(expected);
});
