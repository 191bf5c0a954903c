/*
 * Translates addresses between the camel-case input of this API and the snake-case record that
 * baskets keep, in both directions. The way out repeats some values under several names, since one
 * stored country or state code serves each field that shows it.
 */
import type { Address } from '../../buying/basket-records.ts';
import { nodeOf } from './documents.ts';

/** An address as it is sent. */
export interface AddressInput {
  address1?: string;
  address2?: string;
  city?: string;
  country?: string;
  firstName?: string;
  lastName?: string;
  phone?: string;
  province?: string;
  zip?: string;
}

export const readAddress = (input: AddressInput): Address => ({
  first_name: input.firstName,
  last_name: input.lastName,
  address1: input.address1,
  address2: input.address2,
  city: input.city,
  state_code: input.province,
  postal_code: input.zip,
  country_code: input.country,
  phone: input.phone,
});

/**
 * An address without an id of its own gets the node id 'checkout'.
 */
export function addressDocument(address: Address) {
  const { first_name = '', last_name = '', city, state_code, postal_code, country_code } = address;
  const name = `${first_name} ${last_name}`.trim();
  const lines = [address.address1, address.address2, `${city} ${state_code} ${postal_code}`, country_code];
  return {
    ...nodeOf('MailingAddress', address.address_id ?? 'checkout'),
    address1: address.address1,
    address2: address.address2,
    city,
    country: country_code,
    countryCode: country_code,
    countryCodeV2: country_code,
    firstName: first_name,
    lastName: last_name,
    name,
    // A function because the lines depend on the argument; the filter drops the name when it is
    // unwanted or empty, and a missing second address line.
    formatted: ({ withName }: { withName?: boolean }) => [withName && name, ...lines].filter(Boolean),
    formattedArea: `${city} ${state_code}, ${country_code}`,
    phone: address.phone,
    province: state_code,
    provinceCode: state_code,
    zip: postal_code,
  };
}
