import type { CommerceRefinement, CommerceSelectedRefinements } from '@framework/commerce/records';

/** A chosen value of a filter, which the shopper can take away by a press. */
export interface Pill {
  /** The filter's id. */
  id: string;
  value: string;
  /** What the shopper reads in place of the value. */
  label?: string;
}

/** The pills of a selection: none for a filter that the listing doesn't offer, such as that of its category. */
export const pillsOf = (
  selection: CommerceSelectedRefinements = {},
  facets: readonly CommerceRefinement[] = [],
  skipIds: readonly string[] = [],
): Pill[] =>
  Object.entries(selection)
    .filter(([id]) => !skipIds.includes(id) && facets.some((facet) => facet.id === id))
    .flatMap(([id, values]) => values.map((value) => ({ id, value })));

/** The selection without the pill's value. Filters that have no value left are gone. */
export const withoutPill = (
  selection: CommerceSelectedRefinements = {},
  pill: Pill,
): CommerceSelectedRefinements =>
  Object.fromEntries(
    Object.entries(selection)
      .map(([id, values]) => [id, values.filter((value) => id !== pill.id || value !== pill.value)] as const)
      .filter(([, values]) => values.length > 0),
  );
