import * as en from './en';
import { I18nHelper } from './i18n-helper';

export type { Money, TextParams } from './i18n-helper';
export type { KeyTree, TranslationTable } from './translation-table';
export { I18nHelper };

export const translationAssets = { en };

/** The app's texts and formats. The app adds its own tables and chooses the locale. */
export const TLi18n = new I18nHelper();
export const translationKeys = TLi18n.addTranslations({ en: en.keys });

export default TLi18n;
