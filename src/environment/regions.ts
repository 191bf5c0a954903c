import { getCountry, getLocaleIdentifier } from '@platform/locale';

export const REGIONS = { au: 'au', nz: 'nz', us: 'us', ca: 'ca' } as const;
export type Region = keyof typeof REGIONS;

/** Device countries that shop in the United States store. */
export const US_REGIONS = { mx: 'mx', pr: 'pr', us: 'us' } as const;

export const LOCALES = { 'en-AU': 'en-AU', 'en-NZ': 'en-NZ', 'en-US': 'en-US', 'en-CA': 'en-CA' } as const;
export type Locale = keyof typeof LOCALES;

export const LANGUAGES = { en: 'en' } as const;
type Language = keyof typeof LANGUAGES;

export const localesByRegion: Record<Region, readonly [Locale, ...Locale[]]> = {
  au: ['en-AU'],
  nz: ['en-NZ'],
  us: ['en-US'],
  ca: ['en-CA'],
};

export const currencyCodes = { au: 'AUD', nz: 'NZD', us: 'USD', ca: 'CAD' } as const;

// Object.hasOwn, because `in` would also accept "constructor" and its like.
export const isSupportedRegion = (code: string): code is Region => Object.hasOwn(REGIONS, code);
export const isUsRelatedRegion = (code: string): code is keyof typeof US_REGIONS =>
  Object.hasOwn(US_REGIONS, code);
export const isSupportedLocale = (code: string | undefined): code is Locale =>
  code !== undefined && Object.hasOwn(LOCALES, code);
export const isSupportedLanguage = (code: string): code is Language => Object.hasOwn(LANGUAGES, code);
export const isRegion = (value: unknown): value is Region =>
  typeof value === 'string' && isSupportedRegion(value);

/** The market that the device's country belongs to. Read anew each time: the shopper may change it. */
export function getCurrentRegion(): Region {
  const country = getCountry().toLowerCase();
  if (isUsRelatedRegion(country)) return 'us';
  return isSupportedRegion(country) ? country : 'au';
}

/** The device's own locale when we support it, even one of another region; else the region's. */
export function getLocale(): Locale {
  const deviceLocale = getLocaleIdentifier()?.replace('_', '-');
  return isSupportedLocale(deviceLocale) ? deviceLocale : localesByRegion[getCurrentRegion()][0];
}

export const getStoreCurrencyCode = () => currencyCodes[getCurrentRegion()];

export const isAuRegion = () => getCurrentRegion() === 'au';
export const isNzRegion = () => getCurrentRegion() === 'nz';
export const isUsRegion = () => getCurrentRegion() === 'us';
export const isCaRegion = () => getCurrentRegion() === 'ca';
