import i18n, { translationKeys as keys } from '@framework/i18n/builder';
import { TLNetwork } from '@framework/network';
import type { KitEdition } from './edition';

/** The kit as the builder's own layouts and its product index draw it. */
export const builderEdition: KitEdition = {
  i18n,
  keys,
  http: new TLNetwork(),
  starLineHeight: false,
  tileContainerStyles: false,
  markBeforeApply: false,
};
