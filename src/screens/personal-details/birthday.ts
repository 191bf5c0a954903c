import { keys, TLi18n } from '@src/i18n';
import { months } from '@src/widgets/forms/form-options';
import { defineSchema, regexSchemaPresets, requiredText } from '@src/widgets/forms/rules';
import { formatISO } from 'date-fns/formatISO';
import { getDaysInMonth } from 'date-fns/getDaysInMonth';

/** A day as a form has it: the month is a key of `months`. */
interface BirthdayEntries {
  year: string;
  month: string;
  day: string;
}

export const monthItems = Object.entries(months).map(([value, label]) => ({ value, label }));

/** The entries for a stored day such as "1990-06-14". */
export function initializeBirthday(stored: string | Date = ''): BirthdayEntries {
  const date = new Date(stored);
  if (Number.isNaN(date.getTime())) return { year: '', month: '0', day: '' };
  return {
    year: String(date.getUTCFullYear()),
    month: String(date.getUTCMonth()),
    day: String(date.getUTCDate()),
  };
}

const toDate = ({ year, month, day }: BirthdayEntries) => new Date(Number(year), Number(month), Number(day));

/** What the shop stores of entries that pass every rule. */
export const toBirthday = (entries: BirthdayEntries) =>
  formatISO(toDate(entries), { representation: 'date' });

/** As long as the year isn't known, February may have 29 days. */
const isPastMonth = (day: string, { year, month }: BirthdayEntries) =>
  /^\d{4}$/.test(year) && Number(day) > getDaysInMonth(toDate({ year, month, day: '1' }));

const text = TLi18n.string;
const { monthError, dayError, yearError } = keys.errors;
const { day, year } = regexSchemaPresets();

export const birthdaySchema = defineSchema({
  // The last entry of the list only invites to choose one.
  month: requiredText().matches(/^\d/, text(monthError)),
  day: day
    .required(text(dayError))
    .test('month', text(dayError), (entry, { parent }) => !isPastMonth(entry, parent)),
  year: year.required(text(yearError)),
});
