import { createContext } from 'react';

/** Lists in lists soon come to millions of items, which no device can draw. */
const MAX_ITEMS = 10_000;

/** How often the lists around draw what stands here. */
export const RepeatsContext = createContext(1);

/** What a list draws of its items: all of them, unless it is repeated too often itself. */
export function withinLimit(items: readonly unknown[], repeats: number): readonly unknown[] {
  const most = Math.max(1, Math.floor(MAX_ITEMS / repeats));
  return repeats > 1 && items.length > most ? items.slice(0, most) : items;
}
