import type { CentPrecisionMoney } from '@commercetools/platform-sdk';
import { sites } from '../../shop/sites.ts';

/** The storefront of this site is on the platform too. */
export const site = 'SVUS';

export const { currency, country } = sites[site];

export const moneyOf = (centAmount: number): CentPrecisionMoney => ({
  type: 'centPrecision',
  currencyCode: currency,
  centAmount,
  fractionDigits: 2,
});

/** The shop has its texts in one language, for all regions. */
export const english = (text: string) => ({ en: text });

const opening = '2026-03-01T09:00:00.000Z';

/** What each resource of the catalogue begins with. */
export const resource = (id: string) => ({ id, version: 1, createdAt: opening, lastModifiedAt: opening });
