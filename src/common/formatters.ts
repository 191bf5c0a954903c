import { isUsRegion } from '@src/environment/regions';
import { formatDistanceToNow } from 'date-fns/formatDistanceToNow';
import { isZero, roundTo } from './values';

export const toLower = (text: string) => text.toLowerCase();
export const removeWhitespaces = (text: string) => text.replace(/\s/g, '');
export const boolToWord = (flag: unknown, yes = 'Yes', no = 'No') => (flag ? yes : no);

export const formatCustomerRatingValue = (rating?: number | string | null) =>
  !rating || isZero(rating) ? '--' : roundTo(Number(rating), 1).toFixed(1);

/** How long ago a review was written; empty for a date that can't be read. */
export function formatReviewCreatedDate(date: Date | string | number) {
  const created = new Date(date);
  return Number.isNaN(created.getTime()) ? '' : formatDistanceToNow(created, { addSuffix: true });
}

const splitWords = (text: string) => text.split(/(?=[A-Z])/);

export function splitByCapitalLetter(value?: string | readonly string[] | null): string[] {
  if (!value) return [];
  return typeof value === 'string' ? splitWords(value) : value.map((text) => splitWords(text).join(' '));
}

/** Makes a reviewer's stored answer readable: OnceAWeek becomes "Once", "a" and "week". */
export const formatReviewDetailValue = (value?: string | readonly string[] | null) =>
  splitByCapitalLetter(value)
    .map(toLower)
    .map((part, index) => (index === 0 ? part.charAt(0).toUpperCase() + part.slice(1) : part));

/** Writes a North American number as "(212) 555-0123"; nothing for any other. */
export function formatPhoneNumber(value: string | number) {
  const [, country, area, exchange, line] =
    String(value)
      .replace(/\D/g, '')
      .match(/^(1)?(\d{3})(\d{3})(\d{4})$/) ?? [];
  return area && `${country ? '+1 ' : ''}(${area}) ${exchange}-${line}`;
}

/** Without the blanks, hyphens and brackets between which a phone number is written. */
export const joinPhoneNumber = (text: string) => text.replace(/[\s()-]/g, '');

/** Leaves only the end of a number to be read. */
export const maskPhoneNumber = (phone: string) => phone.replace(/\d(?=.{4})/g, 'X');

/** Adds the slash to a card's expiry as it is typed, and takes it away when it is deleted. */
export function expDateTextReplace(text: string) {
  if (text.length === 2) return `${text}/`;
  return text.length === 3 ? text.replace('/', '') : text;
}

export const getDateFormat = () => (isUsRegion() ? 'MM/DD/YYYY' : 'DD/MM/YYYY');

/** Writes a day such as "2027-01-31" in the region's order, or in another one. */
export function formatDay(day: string, format = getDateFormat()) {
  const [year = '', month = '', date = ''] = day.split('-');
  return format.replace('YYYY', year).replace('MM', month).replace('DD', date);
}
