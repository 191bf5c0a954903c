import type { BaseAddress, MyCustomerUpdateAction } from '@commercetools/platform-sdk';
import type { CommerceAddress, CommerceCustomerAccount } from '@framework/commerce/records';

// Makes what the shop takes of the app's records.

type Account = Partial<CommerceCustomerAccount>;

/** A country that is missing is the shop's matter. */
export type ServiceAddress = Omit<BaseAddress, 'country'> & { country?: string };

/** The first word counts as the number of the house. */
export function toServiceAddress(address: CommerceAddress): ServiceAddress {
  const [streetNumber, ...street] = address.address1.split(' ');
  return {
    title: address.title,
    salutation: address.salutation,
    firstName: address.firstName,
    lastName: address.lastName,
    streetName: street.join(' '),
    streetNumber,
    additionalStreetInfo: address.address2,
    postalCode: address.postalCode,
    city: address.city,
    state: address.stateCode,
    country: address.countryCode,
    company: address.companyName,
    pOBox: address.postBox,
    phone: address.phone,
  };
}

/** An address of a new customer tells of them what their account does. */
export const denormalizeAddress = (address: CommerceAddress, account?: Account): ServiceAddress => ({
  ...toServiceAddress(address),
  ...(account && {
    company: account.companyName,
    salutation: account.salutation,
    mobile: account.phoneMobile,
    title: account.title,
  }),
});

export const denormalizeAddresses = (
  addresses: readonly CommerceAddress[],
  account: Account,
): ServiceAddress[] => addresses.map((address) => denormalizeAddress(address, account));

/** The day in UTC, which is the one before where a date was made at midnight further east. */
export const denormalizedBirthday = (date?: Date): string => date?.toISOString().split('T')[0] ?? '';

const toText = (value: unknown) => (value instanceof Date ? denormalizedBirthday(value) : value);

export const account = (record: Account, password: string) => ({
  email: record.email,
  password,
  firstName: record.firstName,
  lastName: record.lastName,
  companyName: record.companyName,
  title: record.title,
  salutation: record.salutation,
  dateOfBirth: toText(record.birthday) ?? '',
  locale: record.preferredLocale,
  addresses: denormalizeAddresses(record.addresses ?? [], record),
  ...(record.addresses?.length && { defaultShippingAddress: 0, defaultBillingAddress: 0 }),
});

/** How the shop changes a field of the account, and what it calls it. */
const profileActions = new Map<string, [action: MyCustomerUpdateAction['action'], field: string]>([
  ['firstName', ['setFirstName', 'firstName']],
  ['lastName', ['setLastName', 'lastName']],
  ['companyName', ['setCompanyName', 'companyName']],
  ['preferredLocale', ['setLocale', 'locale']],
  ['birthday', ['setDateOfBirth', 'dateOfBirth']],
  ['email', ['changeEmail', 'email']],
]);

export const updateAccount = (changes: Account) =>
  Object.entries(changes).flatMap(([name, value]) => {
    const [action, field] = profileActions.get(name) ?? [];
    return action && field ? { action, [field]: toText(value) } : [];
  });
