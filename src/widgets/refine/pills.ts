import type { CommerceProductIndex, CommerceSelectedRefinements } from '@framework/commerce/records';

/** A chosen value of a filter, which the shopper can take away by a press. */
export interface Pill {
  /** The filter's id. */
  id: string;
  value: string;
  /** What the shopper reads in place of the value. */
  label?: string;
}

/** A shop counts the category of a listing among its filters. Only some listings let the shopper choose it. */
const CATEGORY = 'cgid';

/** A pill for each value in force, also for those of a link whose filter the listing itself doesn't offer. */
export const pillsOf = ({
  selectedRefinements = {},
  refinements = [],
}: Pick<CommerceProductIndex, 'selectedRefinements' | 'refinements'>): Pill[] =>
  Object.entries(selectedRefinements).flatMap(([id, values]) => {
    const filter = refinements.find((one) => one.id === id);
    if (!filter && id === CATEGORY) return [];
    const nameOf = (value: string) => filter?.values.find((one) => one.value === value)?.title;
    return values.filter(Boolean).map((value) => ({ id, value, label: nameOf(value) }));
  });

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
