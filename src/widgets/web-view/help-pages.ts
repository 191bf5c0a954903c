import { keys, TLi18n } from '@src/i18n';

const { account, help } = keys;

/** Titles of the retailer's help pages, by the name in their address. */
const titles = {
  'about-us': account.aboutUs,
  'contact-us': help.contactUs,
  faq: help.faqs,
  'returns-exchanges': help.returnPolicy,
  studentbeans: help.studentDiscount,
  'social-influencer': help.socialInfluencerProgram,
  talvora: help.ambassadorProgram,
  accessibility: help.accessibilityStatement,
  'privacy-policy': help.privacyPolicy,
  'terms-of-use': help.termsOfUse,
};

export type HelpPageName = keyof typeof titles;

const isKnown = (name: string): name is HelpPageName => Object.hasOwn(titles, name);

/** Empty for a page that the app doesn't know. */
export const helpPageTitle = (name: string) => (isKnown(name) ? TLi18n.string(titles[name]) : '');

/** On the storefront. */
export const helpPagePath = (name: string) => `/${encodeURIComponent(name)}.html`;
