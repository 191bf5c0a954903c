/*
 * Turns the shop's customers and their addresses into the app's records. Both kinds of address
 * build on toAddress, and the one for accounts adds to it what only a customer's address has.
 * Fields that the app requires become empty texts where the shop has none.
 */
import type { BaseAddress, Customer } from '@commercetools/platform-sdk';
import { toDate } from '@framework/adapters/dates';
import { ifAny } from '@framework/adapters/if-any';
import type {
  CommerceAddress,
  CommerceCustomerAccount,
  CommerceCustomerAddress,
} from '@framework/commerce/records';

/**
 * The space stays even if a part is missing. A street without a number gives " Main St", which
 * toServiceAddress splits back into an empty number and "Main St".
 */
const joinParts = (first = '', second = '') => `${first} ${second}`;

const toAddress = (resource: BaseAddress): CommerceAddress => ({
  id: resource.id,
  address1: joinParts(resource.streetNumber, resource.streetName),
  address2: resource.additionalStreetInfo,
  city: resource.city ?? '',
  companyName: resource.company,
  countryCode: resource.country,
  firstName: resource.firstName ?? '',
  lastName: resource.lastName ?? '',
  fullName: joinParts(resource.firstName, resource.lastName),
  phone: resource.phone,
  postBox: resource.pOBox,
  postalCode: resource.postalCode ?? '',
  stateCode: resource.state ?? '',
  title: resource.title,
});

/**
 * For orders, where an address may be missing.
 */
export const address = ifAny(toAddress);

/**
 * Every address is marked as preferred, whatever the customer's defaults are.
 */
export const addressNormalized = (resource: BaseAddress): CommerceCustomerAddress => ({
  ...toAddress(resource),
  salutation: resource.salutation,
  phone: resource.phone ?? '',
  preferred: true,
});

export const addressesNormalized = (resources: readonly BaseAddress[] = []): CommerceCustomerAddress[] =>
  resources.map(addressNormalized);

/**
 * Customers log in by email, so it fills both fields.
 */
export const accountNormalized = (
  _locale: string,
  _variantOptions: readonly string[],
  resource: Customer,
): CommerceCustomerAccount => ({
  customerId: resource.id,
  email: resource.email,
  login: resource.email,
  firstName: resource.firstName ?? '',
  lastName: resource.lastName ?? '',
  birthday: toDate(resource.dateOfBirth),
  companyName: resource.companyName ?? '',
  title: resource.title,
  preferredLocale: resource.locale,
  creationDate: toDate(resource.createdAt),
  lastModified: toDate(resource.lastModifiedAt),
  addresses: addressesNormalized(resource.addresses),
});

/**
 * Returns a copy and leaves the given account as it was.
 */
export const accountNormalizedWithVersion = (
  account: CommerceCustomerAccount,
  version: number,
): CommerceCustomerAccount => ({ ...account, version });
