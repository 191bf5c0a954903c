import { createContext, type ReactNode, use } from 'react';

type List = readonly unknown[];

/** For a zone without a list at the moment. Another one each time would look like a change. */
export const emptyArray: readonly never[] = [];

const IterableContext = createContext<List>(emptyArray);

/** Offers the list of a zone to what repeats below it. */
export const IterableProvider = ({ value, children }: { value: List; children?: ReactNode }) => (
  <IterableContext value={value}>{children}</IterableContext>
);

/** The given list, else that of the nearest zone. */
export function useIterableContext(data?: List): List {
  const offered = use(IterableContext);
  return data ?? offered;
}
