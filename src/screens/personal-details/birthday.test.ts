/*
 * Checks both directions of the birthday form: a stored date into entries, and entries through the
 * schema into a date or its errors.
 */
import { validateYupSchema, yupToFormErrors } from 'formik';
import { birthdaySchema, initializeBirthday, monthItems, toBirthday } from './birthday';

// Months count from zero, so June is "5".
test.each([
  ['1990-06-04', { year: '1990', month: '5', day: '4' }],
  [undefined, { year: '', month: '0', day: '' }],
  ['no date', { year: '', month: '0', day: '' }],
])('the stored birthday %s fills the form with %j', (stored, entries) => {
  expect(initializeBirthday(stored)).toEqual(entries);
});

const noDay = { day: 'Not a valid day' };
const noYear = { year: 'Not a valid year' };

// Without a year, 29 February passes the day rule and only the year is reported.
test.each([
  ['5', '0', '2001', '2001-01-05'],
  ['07', '11', '1999', '1999-12-07'],
  ['29', '1', '2000', '2000-02-29'],
  ['29', '1', '2001', noDay],
  ['31', '3', '1990', noDay],
  ['29', '1', '', noYear],
  ['', '0', '', { ...noDay, ...noYear }],
  ['5', monthItems.at(-1)?.value ?? '', '2001', { month: 'Not a valid month' }],
])('day %s, month %s and year %s: %j', async (day, month, year, result) => {
  const entries = { day, month, year };
  const judge = validateYupSchema(entries, birthdaySchema);
  // Entries that pass yield the date string, others the errors by field.
  expect(await judge.then(() => toBirthday(entries), yupToFormErrors)).toEqual(result);
});
