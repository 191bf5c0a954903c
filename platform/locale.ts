import { getLocales } from 'expo-localization';
import { localeSetting } from './locale-setting';

// Nothing is kept here: the settings may change while the app runs.

/** Two letters, or none when the device has no region set. */
export const getCountry = (): string => getLocales()[0].regionCode ?? '';

export const getPreferredLanguages = (): string[] => getLocales().map((locale) => locale.languageTag);

/** Language and country, such as "en_AU" or "en-AU". */
export const getLocaleIdentifier = (): string | undefined => localeSetting() || getPreferredLanguages()[0];
