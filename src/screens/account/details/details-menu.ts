import type { CommerceCustomerAccount } from '@framework/commerce/records';
import { formatDay, getDateFormat } from '@src/common/formatters';
import { accountPaths } from '@src/common/paths';
import { isString } from '@src/common/values';
import { isCaRegion } from '@src/environment/regions';
import { keys, TLi18n } from '@src/i18n';

type Account = Partial<CommerceCustomerAccount>;

/** Canadians read a birthday like Americans, though not the other days. */
const getBirthdayFormat = () => (isCaRegion() ? 'MM/DD/YYYY' : getDateFormat());

const subtitles = {
  fullName: ({ firstName, lastName }: Account) => [firstName, lastName].filter(Boolean).join(' '),
  email: ({ email }: Account) => email,
  // In groups of three digits. What is left over stays with the last one.
  phone: ({ phoneMobile }: Account) => phoneMobile?.replace(/\d{3}(?=.{3})/g, '$&-'),
  birthday: ({ birthday }: Account) =>
    isString(birthday) && birthday ? formatDay(birthday, getBirthdayFormat()) : undefined,
};

/** A group of details that are changed together. */
export type DetailsField = keyof typeof subtitles;

/** What the account holds in the group. */
export const getSubtitle = (field?: DetailsField, account?: Account) =>
  field && account && subtitles[field](account);

export interface DetailsMenuItem {
  label: string;
  url: string;
  /** Of the screen that it opens. */
  title: string;
  /** Its details stand below the label. */
  subtitleKey?: DetailsField;
  /** Stands there as long as there are none. */
  fallbackSubtitle?: string;
}

const text = TLi18n.string;

const item = (label: string, url: string, more?: Partial<DetailsMenuItem>): DetailsMenuItem => ({
  label: text(label),
  url,
  title: text(label),
  ...more,
});

const { name, email, managePassword, phone, birthday, delete: deletion } = keys.accountDetails;

export const menuItems = [
  item(name, accountPaths.personalDetails, { subtitleKey: 'fullName' }),
  item(email, accountPaths.personalDetails, { subtitleKey: 'email' }),
  item(managePassword.title, accountPaths.managePassword, {
    fallbackSubtitle: text(managePassword.subtitle),
  }),
  item(phone.title, accountPaths.personalDetails, {
    title: text(keys.inputTitles.phoneNumber),
    subtitleKey: 'phone',
    fallbackSubtitle: text(phone.subtitle),
  }),
  item(birthday.title, accountPaths.personalDetails, {
    title: text(keys.inputTitles.birthday),
    subtitleKey: 'birthday',
    fallbackSubtitle: text(birthday.subtitle),
  }),
  item(deletion.title, accountPaths.delete),
];
