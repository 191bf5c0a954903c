import type { Basket } from '../../buying/basket-records.ts';
import { demoAccounts, demoPurchases } from '../../buying/demo-shoppers.ts';
import { orderFrom } from './order.ts';

const demoOrders = () =>
  demoPurchases().map(({ basket, orderNumber, date, status }) => ({
    ...orderFrom(basket, orderNumber, date),
    status,
  }));

const seeded = () => ({
  accounts: new Map(demoAccounts().map((account) => [account.profile.customer_id, account])),
  orders: new Map(demoOrders().map((order) => [order.order_no, order])),
  baskets: new Map<string, Basket>(),
  /** The customer of each browser session, by the value of its cookie. */
  sessions: new Map<string, string>(),
  endedTokens: new Set<string>(),
});

/** All that the shop remembers. */
export const memory = seeded();

export const resetMemory = () => Object.assign(memory, seeded());
