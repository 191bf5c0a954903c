import { createContext, type ReactNode, use } from 'react';

/** Lists in lists soon come to millions of items, which no device can draw. */
const MAX_ITEMS = 10_000;

/** How often the lists around draw what stands here. Those that draw only what is near the screen don't count. */
export const RepeatsContext = createContext(1);

/** Around what a list draws for each of its items. */
export const Repeated = ({ times, children }: { times: number; children: ReactNode }) => (
  <RepeatsContext value={use(RepeatsContext) * Math.max(1, times)}>{children}</RepeatsContext>
);

/** What a list draws of its items: all of them, unless it is repeated too often itself. */
export function withinLimit(items: readonly unknown[], repeats: number): readonly unknown[] {
  const most = Math.max(1, Math.floor(MAX_ITEMS / repeats));
  return repeats > 1 && items.length > most ? items.slice(0, most) : items;
}
