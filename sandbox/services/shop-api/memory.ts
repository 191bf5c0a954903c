import type { Basket } from './basket-records.ts';
import { demoAccounts, demoOrders } from './demo-shoppers.ts';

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
