export const isString = (value: unknown): value is string => typeof value === 'string';
export const isNumber = (value: unknown): value is number => typeof value === 'number';
export const isNull = (value: unknown): value is null => value === null;
export const isEmpty = (record: object) => Object.keys(record).length === 0;
export const isZero = (value: unknown) => Number(value) === 0;

/** The record's value, or the fallback for a value such as 0, false or an empty text. */
export const get = <Item, Key extends keyof Item, Fallback>(record: Item, key: Key, fallback: Fallback) =>
  record[key] || fallback;

/** Rounds by moving the decimal point in the number's text: 1.005 * 100 would be less than 100.5. */
export const roundTo = (value: number, decimals: number) =>
  Number(`${Math.round(Number(`${value}e${decimals}`))}e-${decimals}`);

export const getMillisecconds = (minutes: number) => minutes * 60 * 1000;
