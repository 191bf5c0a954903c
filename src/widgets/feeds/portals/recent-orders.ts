import type { CommerceOrder } from '@framework/commerce/records';
import { subWeeks } from 'date-fns/subWeeks';

const MOST = 3;
const WEEKS = 6;

/** The first orders of the list that aren't older than some weeks. */
export function recentOrders(orders: readonly CommerceOrder[], now = new Date()): CommerceOrder[] {
  const start = subWeeks(now, WEEKS);
  return orders.filter(({ creationDate }) => creationDate && creationDate > start).slice(0, MOST);
}
