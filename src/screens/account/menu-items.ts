import { accountPaths } from '@src/common/paths';
import type { Region } from '@src/environment/regions';
import { keys, TLi18n } from '@src/i18n';
import { type HelpPageName, helpPagePath, helpPageTitle } from '@src/widgets/web-view/help-pages';

export interface AccountMenuItem {
  label: string;
  /** Path of the screen that it opens. */
  url: string;
  /** Of the storefront's page that the screen is to show. */
  path?: string;
}

const item = (label: string, url: string): AccountMenuItem => ({ label: TLi18n.string(label), url });

const pageItem = (name: HelpPageName): AccountMenuItem => ({
  label: helpPageTitle(name),
  url: `${accountPaths.help}/${name}`,
  path: helpPagePath(name),
});

const { account } = keys;

const customerItems = [
  item(account.paymentOptions, accountPaths.payment),
  item(account.addressBook, accountPaths.addressBook),
  item(account.notifications, accountPaths.notifications),
];

const commonItems = [
  item(account.storeLocator, accountPaths.storeLocator),
  item(account.giftCard, accountPaths.giftCardMenu),
  item(account.mixNMatch, accountPaths.mixNMatch),
  pageItem('about-us'),
  item(account.help, accountPaths.help),
];

const missingIn: Partial<Record<Region, readonly string[]>> = { us: [accountPaths.storeLocator] };

export const getGuestAccountMenuItems = (region: Region) =>
  commonItems.filter(({ url }) => !missingIn[region]?.includes(url));

export const getAccountMenuItems = (region: Region) => [
  ...customerItems,
  ...getGuestAccountMenuItems(region),
];

export const headerItems = [
  item(account.orders, accountPaths.orders),
  item(account.accountDetails, accountPaths.details),
];

export const helpItems = [
  pageItem('contact-us'),
  pageItem('faq'),
  pageItem('returns-exchanges'),
  pageItem('studentbeans'),
  pageItem('social-influencer'),
  pageItem('talvora'),
  pageItem('accessibility'),
  pageItem('privacy-policy'),
  pageItem('terms-of-use'),
];
