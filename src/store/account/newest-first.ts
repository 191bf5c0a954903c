import type { CommerceOrder } from '@framework/commerce/records';

/** The shop's order, which the record of them may not keep: numbers of digits alone come first there, and rise. */
export const newestFirst = (orders: Record<string, CommerceOrder>): CommerceOrder[] =>
  Object.values(orders).sort((one, other) => Number(other.creationDate ?? 0) - Number(one.creationDate ?? 0));
