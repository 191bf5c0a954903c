/*
 * Signs customers in and keeps their profiles and addresses. A token leads to a customer_id and
 * that to an account, both through maps in the shared memory. Changes for a signed-in customer
 * first resolve the token, then alter the stored account in place and answer with a document built
 * from it. Orders and open checkouts aren't part of the account; they are gathered by the
 * customer_id in their baskets.
 */
import { randomUUID } from 'node:crypto';
import type { Account, SavedAddress } from '../../buying/account.ts';
import { newId } from '../../buying/ids.ts';
import { type AddressInput, addressDocument, readAddress } from './addresses.ts';
import { checkoutDocument } from './checkouts.ts';
import { listOf, metafields, nodeOf, readId } from './documents.ts';
import { memory } from './memory.ts';
import { orderDocument } from './orders.ts';
import { payloadOf, UserError } from './refusals.ts';

const TOKEN_DAYS = 30;

/**
 * Each token is a key of its own, so one customer can be signed in on several devices at once.
 */
function newToken(customerId: string) {
  const accessToken = randomUUID();
  memory.customers.set(accessToken, customerId);
  // The days are turned into milliseconds: 30 of them make 2,592,000,000.
  return { accessToken, expiresAt: new Date(Date.now() + TOKEN_DAYS * 24 * 60 * 60 * 1000).toISOString() };
}

interface Signed {
  customerAccessToken: string;
}

/**
 * Gives undefined for an unknown token and leaves the answer to the caller: the query for a
 * customer returns null, while accountOf refuses.
 */
const findAccount = (token: string) => memory.accounts.get(memory.customers.get(token) ?? '');

/**
 * Throws a UserError, so it has to be called within payloadOf for the refusal to reach the client
 * as data.
 */
function accountOf({ customerAccessToken }: Signed): Account {
  const account = findAccount(customerAccessToken);
  if (account) return account;
  throw new UserError('TOKEN_INVALID', 'Customer access token is invalid', ['customerAccessToken']);
}

/**
 * Compares the email exactly, capitals included, and takes the first account that matches.
 */
const accountWith = (email: string) =>
  [...memory.accounts.values()].find(({ profile }) => profile.email === email);

export function customerDocument({ profile, addresses }: Account) {
  const { customer_id, email, first_name, last_name, phone_mobile, creation_date, last_modified } = profile;
  const orders = memory.orders.filter(({ basket }) => basket.customer.customer_id === customer_id);
  // A Map keeps the order of insertion, so this is the open checkout that was created last, not
  // the one changed last.
  const checkout = [...memory.checkouts.values()].findLast(
    ({ basket, order }) => !order && basket.customer.customer_id === customer_id,
  );
  const preferred = addresses.find((address) => address.preferred);
  return {
    ...nodeOf('Customer', customer_id),
    acceptsMarketing: profile.c_signupToEmailList ?? false,
    addresses: listOf(addresses.map(addressDocument)),
    createdAt: creation_date,
    defaultAddress: preferred && addressDocument(preferred),
    displayName: `${first_name} ${last_name}`,
    email,
    firstName: first_name,
    lastIncompleteCheckout: checkout && checkoutDocument(checkout),
    lastName: last_name,
    metafields,
    orders: listOf(orders.toReversed().map(orderDocument)),
    phone: phone_mobile,
    tags: [],
    updatedAt: last_modified,
  };
}

interface CustomerInput {
  email?: string;
  firstName?: string;
  lastName?: string;
  phone?: string;
  password?: string;
}

/**
 * Takes over only fields with content. A missing or empty one is left out, so an update keeps the
 * old value and can't blank it. The email is written as login too, which keeps the two equal.
 */
const readProfile = ({ email, firstName, lastName, phone }: CustomerInput) => ({
  ...(email && { email, login: email }),
  ...(firstName && { first_name: firstName }),
  ...(lastName && { last_name: lastName }),
  ...(phone && { phone_mobile: phone }),
});

/**
 * The email is taken out here, so the rest that goes to readProfile has only names and phone.
 */
function createCustomer({ email = '', password = '', ...input }: CustomerInput) {
  if (accountWith(email)) throw new UserError('TAKEN', 'Email has already been taken', ['input', 'email']);
  const now = new Date().toISOString();
  // What the customer sent is spread last in the profile, so that given names replace the empty
  // ones.
  const account: Account = {
    password,
    profile: {
      customer_id: newId(),
      customer_no: '',
      login: email,
      email,
      first_name: '',
      last_name: '',
      enabled: true,
      creation_date: now,
      last_modified: now,
      c_customer_groups: [],
      ...readProfile(input),
    },
    addresses: [],
    payments: [],
    lists: [],
  };
  memory.accounts.set(account.profile.customer_id, account);
  return { customer: customerDocument(account) };
}

/**
 * Looks only among the addresses of this account, so the id of somebody else's address counts as
 * not found. Returns the stored object itself, which the callers change or compare by identity.
 */
const ownAddress = (account: Account, id: string): SavedAddress => {
  const address = account.addresses.find(({ address_id }) => address_id === readId(id).key);
  if (address) return address;
  throw new UserError('NOT_FOUND', 'Address does not exist', ['id']);
};

/**
 * Takes the bare key, not a written id, and looks through all accounts.
 */
export const findAddress = (key: string) => {
  const addresses = [...memory.accounts.values()].flatMap((account) => account.addresses);
  const address = addresses.find(({ address_id }) => address_id === key);
  return address ? addressDocument(address) : null;
};

export const customerFields = {
  customer: ({ customerAccessToken }: Signed) => {
    const account = findAccount(customerAccessToken);
    return account ? customerDocument(account) : null;
  },
  customerAccessTokenCreate: ({ input }: { input: { email: string; password: string } }) =>
    payloadOf(() => {
      const account = accountWith(input.email);
      // An unknown email and a wrong password end in the same refusal.
      if (account?.password === input.password) {
        return { customerAccessToken: newToken(account.profile.customer_id) };
      }
      throw new UserError('UNIDENTIFIED_CUSTOMER', 'Unidentified customer', ['input']);
    }),
  customerAccessTokenRenew: (input: Signed) =>
    payloadOf(() => ({ customerAccessToken: newToken(accountOf(input).profile.customer_id) })),
  customerAccessTokenDelete: (input: Signed) =>
    payloadOf(() => {
      // Called only for its check: an unknown token is refused instead of being reported as
      // deleted.
      accountOf(input);
      memory.customers.delete(input.customerAccessToken);
      return { deletedAccessToken: input.customerAccessToken };
    }),
  customerCreate: ({ input }: { input: CustomerInput }) => payloadOf(() => createCustomer(input)),
  customerUpdate: ({ customer, ...input }: Signed & { customer: CustomerInput }) =>
    payloadOf(() => {
      const account = accountOf(input);
      Object.assign(account.profile, readProfile(customer));
      if (!customer.password) return { customer: customerDocument(account) };
      account.password = customer.password;
      // With a new password the old tokens end, on all devices.
      for (const [token, id] of memory.customers) {
        // Deleting from a Map while looping over it is allowed; the remaining entries are still
        // visited.
        if (id === account.profile.customer_id) memory.customers.delete(token);
      }
      // The new token has to be made after the loop, which would otherwise delete it as well.
      return {
        customer: customerDocument(account),
        customerAccessToken: newToken(account.profile.customer_id),
      };
    }),
  customerRecover: ({ email }: { email: string }) =>
    payloadOf(() => {
      // Nothing is sent; a known email gets a payload without errors.
      if (!accountWith(email))
        throw new UserError('UNIDENTIFIED_CUSTOMER', 'Could not find customer', ['email']);
      return {};
    }),
  customerAddressCreate: ({ address, ...input }: Signed & { address: AddressInput }) =>
    payloadOf(() => {
      // The new address_id comes after the spread, so it wins over any that readAddress might
      // give.
      const saved = { ...readAddress(address), address_id: newId() };
      accountOf(input).addresses.push(saved);
      return { customerAddress: addressDocument(saved) };
    }),
  customerAddressUpdate: ({ id, address, ...input }: Signed & { id: string; address: AddressInput }) =>
    payloadOf(() => ({
      customerAddress: addressDocument(Object.assign(ownAddress(accountOf(input), id), readAddress(address))),
    })),
  customerAddressDelete: ({ id, ...input }: Signed & { id: string }) =>
    payloadOf(() => {
      const account = accountOf(input);
      const old = ownAddress(account, id);
      // If the preferred address goes, no other takes its place, and defaultAddress is left out
      // until one is chosen.
      account.addresses = account.addresses.filter((address) => address !== old);
      return { deletedCustomerAddressId: id };
    }),
  customerDefaultAddressUpdate: ({ addressId, ...input }: Signed & { addressId: string }) =>
    payloadOf(() => {
      const account = accountOf(input);
      // Looked up before the loop, so that an unknown id is refused while the flags are still as
      // they were. The loop then sets every flag, which leaves one preferred address.
      const preferred = ownAddress(account, addressId);
      for (const address of account.addresses) address.preferred = address === preferred;
      return { customer: customerDocument(account) };
    }),
};
