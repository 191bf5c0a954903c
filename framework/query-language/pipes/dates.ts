/*
 * Defines the pipes that read a date from a text, write one as text, or compare one with the
 * present. `parseISODate` makes the Date that the others require, so a text has to go through it
 * first. The others differ only in the function that `datePipe` wraps.
 */
import { fail, ok } from '@framework/cellary/result';
import builderI18n from '@framework/i18n/builder';
import { formatDistanceToNow } from 'date-fns/formatDistanceToNow';
import { isFuture } from 'date-fns/isFuture';
import { isPast } from 'date-fns/isPast';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { definePipe } from './descriptor';
import { inputDate, inputString } from './guards';

/**
 * For pipes without arguments. `read` returns a plain value, so it can report trouble only by
 * throwing.
 */
const datePipe = (
  identifier: string,
  description: string,
  outputType: 'string' | 'boolean',
  read: (date: Date) => string | boolean,
) =>
  definePipe({
    identifier,
    description,
    pipedInputType: 'Date',
    outputType,
    inputGuard: inputDate,
    parameterDescriptors: [],
    pipe: (date) => ok(read(date)),
  });

export const datePipes = [
  definePipe({
    identifier: 'parseISODate',
    description: 'Reads an ISO 8601 text, such as 2027-01-31, as a date.',
    pipedInputType: 'string',
    outputType: 'Date',
    inputGuard: inputString(),
    parameterDescriptors: [],
    pipe: (text) => {
      // An unreadable text gives an invalid Date instead of an exception, hence the test on the
      // next line. A text without an offset, such as 2027-01-31, is read in local time.
      const date = parseISO(text);
      return isValid(date) ? ok(date) : fail(`parseISODate: Invalid date string: ${text}`);
    },
  }),
  datePipe('localeFormatDate', 'Writes the date as the shopper’s region does.', 'string', (date) =>
    builderI18n.date(date),
  ),
  datePipe(
    'formatDateDistanceToNow',
    'Tells how long ago or how far ahead the date is, such as “less than a minute ago”.',
    'string',
    (date) => formatDistanceToNow(date, { addSuffix: true }),
  ),
  datePipe('isFuture', 'Tells whether the date is still to come.', 'boolean', isFuture),
  datePipe('isPast', 'Tells whether the date is over.', 'boolean', isPast),
];
