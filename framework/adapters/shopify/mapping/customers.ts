/*
 * Maps customers, their tokens and their addresses to the app's records. Addresses take two ways:
 * those read from the shop are dropped when incomplete, while those on their way to the shop are
 * shown with blanks for what is missing. A customer's record includes the saved addresses that
 * pass that check.
 */
import { toDate } from '@framework/adapters/dates';
import type {
  AddressFragment,
  CustomerFragment,
  MailingAddressInput,
  SavedAddressesFragment,
} from '@framework/adapters/shopify/storefront/generated/types';
import type {
  CommerceAddress,
  CommerceCustomerAccount,
  CommerceCustomerAddress,
  CommerceSessionToken,
} from '@framework/commerce/records';
import { AuthType } from '@framework/commerce/records/auth-type';
import { nodesOf } from './products';

/** A customer's token is one text. */
export type CustomerToken = CommerceSessionToken<string>;

/**
 * The shop sends the expiry as a text; a `Date` lets it be compared with the present time.
 */
export const sessionToken = ({
  accessToken,
  expiresAt,
}: {
  accessToken: string;
  expiresAt: string;
}): CustomerToken => ({ token: accessToken, expiresAt: new Date(expiresAt) });

/** The shop keeps addresses that lack what an order needs. They count as none. */
export function customerAddress(
  document: AddressFragment | null | undefined,
  preferredId?: string | null,
): CommerceCustomerAddress | undefined {
  if (!document) return undefined;
  const { id, address1, city, countryCodeV2, firstName, lastName, zip, province } = document;
  // An empty text counts as missing, just like null. The province is required too, so an address
  // without one is dropped. After this line the compiler knows that all these fields are texts.
  if (!address1 || !city || !countryCodeV2 || !firstName || !lastName || !zip || !province) return undefined;
  // Without a `preferredId` the comparison is with undefined or null, so no address is preferred.
  return {
    preferred: id === preferredId,
    id,
    address1,
    address2: document.address2 ?? undefined,
    city,
    companyName: document.company ?? undefined,
    countryCode: countryCodeV2,
    fullName: document.name ?? undefined,
    firstName,
    lastName,
    phone: document.phone ?? undefined,
    postalCode: zip,
    stateCode: province,
  };
}

/**
 * `flatMap` with `?? []` leaves out the addresses that count as none. If the default address is
 * among them, no entry of the list is preferred.
 */
export const savedAddresses = ({
  addresses,
  defaultAddress,
}: SavedAddressesFragment): CommerceCustomerAddress[] =>
  nodesOf(addresses).flatMap((address) => customerAddress(address, defaultAddress?.id) ?? []);

/**
 * The email doubles as the login, and both are '' if the shop has no email for the customer.
 */
export function customer(document: CustomerFragment): CommerceCustomerAccount {
  const email = document.email ?? '';
  return {
    authType: AuthType.Registered,
    creationDate: toDate(document.createdAt),
    lastModified: toDate(document.updatedAt),
    email,
    login: email,
    firstName: document.firstName ?? '',
    lastName: document.lastName ?? '',
    customerId: document.id,
    phoneHome: document.phone ?? undefined,
    addresses: savedAddresses(document),
  };
}

/** An address on its way to the shop, as others show it. */
export function mailingAddressInputToAddress(
  input: MailingAddressInput | null | undefined,
): CommerceAddress | undefined {
  // No input gives no address, but an incomplete one is kept, with '' for each missing part.
  if (!input) return undefined;
  // Defaults are set before the names are joined, so that a null never shows up as the word "null"
  // in `fullName`. With only the last name 'Doe' it is ' Doe', with the leading space.
  const [firstName, lastName] = [input.firstName ?? '', input.lastName ?? ''];
  return {
    address1: input.address1 ?? '',
    address2: input.address2 ?? '',
    city: input.city ?? '',
    companyName: input.company ?? '',
    countryCode: input.country ?? '',
    fullName: `${firstName} ${lastName}`,
    phone: input.phone ?? '',
    postalCode: input.zip ?? '',
    stateCode: input.province ?? '',
    firstName,
    lastName,
  };
}
