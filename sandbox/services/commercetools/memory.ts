/*
 * Holds the state that the commerce services share: customers, passwords, carts, payments, orders
 * and tokens. It is filled from the demo accounts and purchases once when the module loads, with
 * carts, payments and tokens empty. The order and token routes read and change this one object
 * directly, so a change made by one request is there for the next.
 */
import type { BaseAddress, Customer, Payment } from '@commercetools/platform-sdk';
import type { Account, SavedAddress } from '../../buying/account.ts';
import type { Basket } from '../../buying/basket-records.ts';
import { demoAccounts, demoPurchases } from '../../buying/demo-shoppers.ts';
import { newId } from '../../buying/ids.ts';
import { site } from './documents.ts';

/** What a shopper is about to buy. */
export interface StoredCart {
  id: string;
  version: number;
  /** A guest or a customer. */
  shopperId: string;
  createdAt: string;
  basket: Basket;
  shippingAddress?: BaseAddress;
  billingAddress?: BaseAddress;
  paymentIds: readonly string[];
}

/**
 * An order has no id of its own: its cart's id is what clients ask for it by.
 */
export interface StoredOrder {
  /** Only the shop gives one, and later. */
  number?: string;
  state: 'Open' | 'Complete';
  cart: StoredCart;
}

/** A house's number stands apart here. */
function toAddress(saved: SavedAddress): BaseAddress {
  // The first word becomes the number: '12 Main Street' gives '12' and 'Main Street'. Without a
  // first address line both parts are empty texts.
  const [streetNumber, ...street] = (saved.address1 ?? '').split(' ');
  return {
    id: saved.address_id,
    firstName: saved.first_name,
    lastName: saved.last_name,
    streetNumber,
    streetName: street.join(' '),
    additionalStreetInfo: saved.address2,
    city: saved.city,
    state: saved.state_code,
    postalCode: saved.postal_code,
    country: saved.country_code ?? '',
    phone: saved.phone,
  };
}

export type StoredCustomer = Omit<Customer, 'addresses' | 'custom'> & { addresses: BaseAddress[] };

/** What every customer has and no app reads. */
export const unread = {
  isEmailVerified: true,
  stores: [],
  authenticationMode: 'Password',
  shippingAddressIds: [],
  billingAddressIds: [],
  customerGroupAssignments: [],
} satisfies Partial<Customer>;

const toCustomer = ({ profile, addresses }: Account): StoredCustomer => ({
  ...unread,
  id: profile.customer_id,
  version: 1,
  createdAt: profile.creation_date,
  lastModifiedAt: profile.last_modified,
  email: profile.email,
  firstName: profile.first_name,
  lastName: profile.last_name,
  dateOfBirth: profile.birthday,
  addresses: addresses.map(toAddress),
});

/**
 * Builds new maps and a new list on each call, so nothing that requests have changed comes back
 * after a reset.
 */
const seeded = () => {
  const accounts = demoAccounts();
  return {
    customers: new Map(accounts.map(toCustomer).map((customer) => [customer.id, customer])),
    passwords: new Map(accounts.map(({ profile, password }) => [profile.customer_id, password])),
    carts: new Map<string, StoredCart>(),
    payments: new Map<string, { shopperId: string; payment: Payment }>(),
    orders: demoPurchases().map(({ basket, orderNumber, date, status }): StoredOrder => {
      const { customer_id: shopperId } = basket.customer;
      // A past purchase takes the first address of its customer's account. If the account or its
      // addresses are missing, both addresses of the order stay undefined.
      const [address] = accounts.find(({ profile }) => profile.customer_id === shopperId)?.addresses ?? [];
      const shippingAddress = address && toAddress(address);
      return {
        number: orderNumber,
        state: status === 'completed' ? 'Complete' : 'Open',
        cart: {
          id: newId(),
          version: 1,
          shopperId,
          createdAt: date.toISOString(),
          basket: { ...basket, site },
          shippingAddress,
          billingAddress: shippingAddress,
          paymentIds: [],
        },
      };
    }),
    /** Whom each token stands for. The app's own stand for nobody. */
    tokens: new Map<string, string>(),
  };
};

/** All that this platform remembers. */
export const memory = seeded();

/**
 * Writes the new collections into the same object, because other modules have imported that
 * object. A map taken out of it before the reset would still be the old one.
 */
export const resetMemory = () => Object.assign(memory, seeded());
