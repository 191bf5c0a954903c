import '@platform/pictures';
import { setDefaultLocale } from '@src/i18n';

// Titles and tabs look their texts up while their modules load.
setDefaultLocale();
