import type { CommerceSelectedRefinements } from '@framework/commerce/records';
import type { FilterItem } from '@framework/commerce-widgets/filters/use-filter-selection';
import equal from 'fast-deep-equal';

/** What is chosen in the other filters. One that was emptied again counts as untouched. */
const besides = (filterId: string, selection: CommerceSelectedRefinements) =>
  Object.fromEntries(
    Object.entries(selection).filter(([id, values]) => id !== filterId && values.length > 0),
  );

/**
 * How many products a choice in the filter finds, where the shop has told: it counts them for each value alone, beside
 * the other filters in force. A product may have several values, so the counts of two don't add up.
 */
export function resultCount(
  { id, values }: FilterItem,
  selection: CommerceSelectedRefinements,
  inForce: CommerceSelectedRefinements,
): number | undefined {
  const [chosen, ...others] = selection[id] ?? [];
  if (others.length > 0 || !equal(besides(id, selection), besides(id, inForce))) return undefined;
  return values?.find(({ value }) => value === chosen)?.count;
}
