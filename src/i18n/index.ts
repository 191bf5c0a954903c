import TLi18n, { type translationAssets } from '@framework/i18n';
import { getLocale } from '@src/environment/regions';
import { en } from './en';
import { enAu } from './en-au';
import { enNz } from './en-nz';

export { TLi18n };
export default TLi18n;

type FrameworkTable = typeof translationAssets.en.keys;

/** Reaches the framework's keys too, under `tessel`. */
export const keys = TLi18n.addTranslations<FrameworkTable | typeof en | typeof enAu>({
  en,
  'en-AU': enAu,
  'en-NZ': enNz,
});

/** Once, before anything looks up a text: many modules keep theirs from when they loaded. */
export const setDefaultLocale = (): void => TLi18n.setLocale(getLocale());
