import type { Account } from '../../buying/account.ts';
import type { Address, Basket } from '../../buying/basket-records.ts';
import type { Card } from '../../buying/card.ts';
import { demoAccounts, demoPurchases } from '../../buying/demo-shoppers.ts';
import { site } from './documents.ts';

/** A bag on its way to becoming an order. */
export interface Checkout {
  id: string;
  basket: Basket;
  createdAt: string;
  order?: Order;
  /** How often somebody has asked for the shipping rates, and for the order. Both take their time. */
  ratesAsked: number;
  orderAsked: number;
}

/** A bag whose order is placed on a page of the shop. */
export interface Cart {
  id: string;
  basket: Basket;
  createdAt: string;
  codes: readonly string[];
}

export interface Order {
  number: number;
  basket: Basket;
  date: string;
  isFulfilled: boolean;
}

export interface Payment {
  id: string;
  checkout: Checkout;
  cents: number;
  billingAddress?: Address;
  card?: Card;
  idempotencyKey: string;
  isTest: boolean;
  /** How often it will still be told as pending. */
  pending: number;
}

const seeded = () => ({
  accounts: new Map<string, Account>(demoAccounts().map((account) => [account.profile.customer_id, account])),
  orders: demoPurchases().map(
    ({ basket, orderNumber, date, status }): Order => ({
      number: Number(orderNumber.replace(/\D/g, '')),
      basket: { ...basket, site },
      date: date.toISOString(),
      isFulfilled: status === 'completed',
    }),
  ),
  checkouts: new Map<string, Checkout>(),
  carts: new Map<string, Cart>(),
  payments: new Map<string, Payment>(),
  /** The customers who are signed in, by their tokens. */
  customers: new Map<string, string>(),
  cards: new Map<string, Card>(),
});

/** All that this platform remembers. */
export const memory = seeded();

export const resetMemory = () => Object.assign(memory, seeded());
