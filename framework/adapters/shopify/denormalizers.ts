/*
 * Turns the app's records and product queries into variables for the shop's requests. Listings and
 * searches are put together from the same parts: a page, a sort order and flags that depend on the
 * access scopes, all spread into one flat object. A part that doesn't apply adds no keys.
 */
import type {
  CommerceAddress,
  CommerceCustomerAccount,
  CommerceProductQuery,
} from '@framework/commerce/records';
import { flagsOf, listingFlagsOf } from './scopes';
import { ProductCollectionSortKeys, ProductSortKeys } from './storefront/generated/sort-keys';
import type { MailingAddressInput } from './storefront/generated/types';

// Makes what the shop takes of the app's records.

type Customer = Partial<CommerceCustomerAccount>;

/**
 * `||` rather than `??`, so that an empty login or home number also gives way to the other field.
 */
export const customerAccount = (account: Customer) => ({
  email: account.login || account.email,
  firstName: account.firstName,
  lastName: account.lastName,
  phone: account.phoneHome || account.phoneMobile,
});

export function register(account: Customer, password: string) {
  // The email is taken out to give it a default, as registering needs a text there even if the
  // account has neither login nor email.
  const { email = '', ...names } = customerAccount(account);
  return { ...names, email, password };
}

export const address = (record: CommerceAddress): MailingAddressInput => ({
  address1: record.address1,
  address2: record.address2,
  city: record.city,
  company: record.companyName,
  country: record.countryCode,
  firstName: record.firstName,
  lastName: record.lastName,
  phone: record.phone,
  province: record.stateCode,
  zip: record.postalCode,
});

const PAGE_SIZE = 20;

function pageOf({ limit, nextCursor, prevCursor }: CommerceProductQuery) {
  // A limit of 0 counts as none and gives 20. If both cursors are set, the next one wins. For
  // example, limit 10 with only `prevCursor` 'c' gives `{ last: 10, before: 'c' }`, the ten
  // entries before that cursor.
  const size = limit || PAGE_SIZE;
  if (nextCursor) return { first: size, after: nextCursor };
  return prevCursor ? { last: size, before: prevCursor } : { first: size };
}

/** Without a key that the shop knows, it sorts as it likes. */
function sortOf<Key extends string>(keys: Readonly<Record<string, Key>>, sortBy = '') {
  // With a known key PRICE, 'PRICE DESC' gives `reverse: true` and plain 'PRICE' gives false. An
  // unknown or missing key gives undefined, which adds nothing when spread.
  const [wanted, direction] = sortBy.split(' ');
  const sortKey = Object.values(keys).find((key) => key === wanted);
  return sortKey && { sortKey, reverse: direction === 'DESC' };
}

/** Collections are sorted by other keys than all products together. */
export function fetchProductIndex(
  query: CommerceProductQuery,
  scopes: ReadonlySet<string>,
  expansions: ReadonlySet<string>,
) {
  const variables = { ...pageOf(query), ...listingFlagsOf(scopes, expansions) };
  const { categoryId: id, handle, sortBy } = query;
  // An id or a handle means one collection; without both, the query is for all products, which
  // take no id.
  return id || handle
    ? { ...variables, id, handle, ...sortOf(ProductCollectionSortKeys, sortBy) }
    : { ...variables, ...sortOf(ProductSortKeys, sortBy) };
}

export const search = (query: CommerceProductQuery, scopes: ReadonlySet<string>) => ({
  ...pageOf(query),
  ...flagsOf(scopes),
  ...sortOf(ProductSortKeys, query.sortBy),
  query: query.keyword,
});
