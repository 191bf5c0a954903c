export type Site = 'SVAU' | 'SVNZ' | 'SVUS' | 'SVCA';

export const sites: Record<Site, { currency: string; locale: string; country: string }> = {
  SVAU: { currency: 'AUD', locale: 'en-AU', country: 'AU' },
  SVNZ: { currency: 'NZD', locale: 'en-NZ', country: 'NZ' },
  SVUS: { currency: 'USD', locale: 'en-US', country: 'US' },
  SVCA: { currency: 'CAD', locale: 'en-CA', country: 'CA' },
};

/** What an Australian dollar of a price tag becomes elsewhere. */
const priceFactors: Record<Site, number> = { SVAU: 1, SVNZ: 1.1, SVUS: 0.7, SVCA: 0.9 };

/** A price tag for the site, which ends in .99 as all of the shop's do. */
export const priceOn = (site: Site, australianPrice: number) =>
  site === 'SVAU'
    ? australianPrice
    : (Math.round((australianPrice * priceFactors[site]) / 5) * 500 - 1) / 100;

/** The word for it, as the site's shoppers write it. */
export const colourWord = (site: Site) => (site === 'SVUS' ? 'Color' : 'Colour');

/** Writes amounts as the site does. */
export const moneyOn = (site: Site) => {
  const { locale, currency } = sites[site];
  const format = new Intl.NumberFormat(locale, { style: 'currency', currency });
  return (amount = 0) => format.format(amount);
};
