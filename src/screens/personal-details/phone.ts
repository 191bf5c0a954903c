import { countriesAreaCode } from '@src/widgets/forms/places';

export const areaCodes = Object.entries(countriesAreaCode).map(([value, label]) => ({ value, label }));

/** The area code of a stored phone such as "(+61) 0400123456". Not each has one that can be chosen. */
export const initializeCountry = (stored = '') =>
  areaCodes.find(({ value }) => stored.startsWith(`${value} `))?.value ?? '';

/** The number is all the rest. */
export const initializePhone = (stored = '') => stored.slice(initializeCountry(stored).length).trim();
