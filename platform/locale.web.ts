import type { SamePort } from './port';

export type Port = SamePort<typeof import('./locale'), typeof import('./locale.web')>;

/** Browsers tell no country, but most languages come with one: "en-AU", "zh-Hans-CN". */
const countryOf = (language: string) => /-([A-Z]{2})\b/i.exec(language)?.[1];

export const getCountry = () => navigator.languages.map(countryOf).find(Boolean) ?? '';

export const getPreferredLanguages = () => [...navigator.languages];

export const getLocaleIdentifier = () => navigator.language;
