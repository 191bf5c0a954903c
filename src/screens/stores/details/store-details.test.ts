import type { CommerceStore } from '@framework/commerce/records';
import { directionsUrl } from './directions-url';
import { getTodayHours, splitHours } from './store-hours';

afterEach(() => jest.useRealTimers());

test.each([
  ['2027-01-04', 'Monday: 9am to 5:30pm', 'Open Today 9am-5:30pm'],
  ['2027-01-04', 'MONDAY: 9am to 5pm', 'MONDAY 9am-5pm'],
  ['2027-01-03', 'Sunday: Closed', 'Open Today Closed'],
  ['2027-01-04', 'Sunday: Closed', 'Store Hours'],
  ['2027-01-04', 'Lundi: 9h to 17h', 'Store Hours'],
])('on %s the line %j is headed %j', (today, line, title) => {
  jest.useFakeTimers({ now: new Date(`${today}T12:00`) });
  expect(getTodayHours(['', 'Tuesday: 10am to 4pm', line])).toBe(title);
});

test.each([
  ['Monday: 9am to 5:30pm', ['Monday:', '9am to 5:30pm']],
  ['Holiday hours vary', ['Holiday', 'hours vary']],
  ['Public holidays: 10am to 4pm', ['Public holidays: 10am to 4pm']],
  ['', ['']],
])('the line %j is parted into %j', (line, parts) => {
  expect(splitHours(line)).toEqual(parts);
});

const address = { latitude: -33.8, longitude: 151.2 };

test.each([
  ['android', 'Harbour Point', 'geo:0,0?q=-33.8,151.2(Solvane Harbour Point)'],
  ['ios', 'Bits & Bobs #1', 'maps:0,0?q=Solvane Bits %26 Bobs %231@-33.8,151.2'],
  ['ios', '100% Active', 'maps:0,0?q=Solvane 100%25 Active@-33.8,151.2'],
  ['web', 'Harbour Point', undefined],
])('%s finds the way to %j by %s', (os, name, url) => {
  expect(directionsUrl({ name, address } as CommerceStore, os)).toBe(url);
});
