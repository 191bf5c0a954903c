/*
 * Checks the texts for a store's distance and opening hours, on dates written without a zone,
 * which are read as local time just as `getDay` and `getHours` report it.
 */
import { type Distance, formatDistance, formatHours } from './store-texts';

test.each<[Distance, short: string, full: string]>([
  [{ value: 1, unit: 'mi' }, '1 mi', '1 mile'],
  [{ value: 2.5, unit: 'mi' }, '2.5 mi', '2.5 miles'],
  [{ value: 1, unit: 'km' }, '1 km', '1 kilometer'],
  [{ value: 0, unit: 'km' }, '0 km', '0 kilometers'],
])('%j reads "%s" and "%s"', (distance, short, full) => {
  expect([formatDistance(distance), formatDistance(distance, 'full')]).toEqual([short, full]);
});

/** A Sunday. */
const at = (time: string) => new Date(`2027-01-03T${time}`);

test.each([
  ['1', 'Open 9:00 AM to 5:30 PM'],
  ['2', 'Open until 5:30 PM'],
  ['3', 'Open | Closes 5:30 PM'],
  ['4', 'Open 9:00 AM to 5:30 PM'],
])('today in the format "%s" reads "%s"', (format, text) => {
  // Monday comes first, so today's entry has to be found by its `dayOfWeek` and not by its place.
  const hours = [
    { dayOfWeek: 1, open: '10:00 AM', close: '4:00 PM' },
    { dayOfWeek: 0, open: '9:00 AM', close: '5:30 PM' },
  ];
  // The closing minute still counts as open: 1730 <= 1730.
  expect(formatHours(hours, at('17:30'), format)).toBe(text);
  expect(formatHours(hours.slice(0, 1), at('17:30'), format)).toBe('');
});

// "12 AM" becomes 0, and a closing time of 0 <= 900 keeps the store open at 2359. "-" has no
// digits and becomes NaN, which fails each comparison, so the store is closed.
test.each([
  ['9:00 AM', '5:30 PM', '08:59', 'Closed'],
  ['9:00 AM', '5:30 PM', '17:31', 'Closed'],
  ['9 am', '12:30 pm', '12:30', 'Open'],
  ['9 am', '12:30 pm', '13:00', 'Closed'],
  ['12 AM', '6 a.m.', '00:00', 'Open'],
  ['9.30 AM', '5.30 PM', '09:29', 'Closed'],
  ['9.30 AM', '5.30 PM', '17:30', 'Open'],
  ['10:00', '21:00', '20:59', 'Open'],
  ['10:00', '21:00', '21:01', 'Closed'],
  ['9:00 AM', '12:00 AM', '23:59', 'Open'],
  ['6 PM', '2 AM', '17:00', 'Closed'],
  ['-', '-', '12:00', 'Closed'],
])('from %s to %s, at %s it is %s', (open, close, time, state) => {
  const text = formatHours([{ dayOfWeek: 0, open, close }], at(time), '3');
  expect(text).toBe(`${state} | Closes ${close}`);
});
