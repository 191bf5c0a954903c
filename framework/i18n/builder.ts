import * as en from './en';
import { I18nHelper } from './i18n-helper';
import TLi18n from './index';

const { loginForm, ...tessel } = en.keys.tessel;

/** The builder's components have no sign-in form. */
export const translationAssets = { en: { ...en, keys: { tessel } } };

/** Speaks the framework's English whatever the app's tables say, with the app's formats. */
const builderI18n = new I18nHelper(TLi18n);
export const translationKeys = builderI18n.addTranslations({ en: translationAssets.en.keys });

export default builderI18n;
