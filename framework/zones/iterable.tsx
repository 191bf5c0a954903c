import { createContext, type ReactNode, use } from 'react';

type List = readonly unknown[];

const IterableContext = createContext<List>([]);

/** Offers the list of a zone to what repeats below it. */
export const IterableProvider = ({ value, children }: { value: List; children?: ReactNode }) => (
  <IterableContext value={value}>{children}</IterableContext>
);

/** The given list, else that of the nearest zone. */
export function useIterableContext(data?: List): List {
  const offered = use(IterableContext);
  return data ?? offered;
}
