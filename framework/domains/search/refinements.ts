import type { CommerceSelectedRefinements } from '@framework/commerce/records';
import type { DomainProductIndex, DomainRefinement, DomainSortingOption } from './records';

/** Marks one value, the first one of the choice. A list without it stays the same. */
export function toggleRefinement(
  refinements: DomainRefinement[],
  choice: CommerceSelectedRefinements,
  isSelected = false,
): DomainRefinement[] {
  const [[id, [value]] = ['', []]] = Object.entries(choice);
  const chosen = refinements.find((refinement) => refinement.id === id);
  const marked = chosen?.values?.find((one) => one.value === value);
  if (!marked) return refinements;
  const values = chosen?.values?.map((one) => (one === marked ? { ...one, isSelected } : one));
  return refinements.map((refinement) => (refinement === chosen ? { ...refinement, values } : refinement));
}

/** The marked values by filter, without the filters that have none. Services also write `null` for no list. */
export const createSelectedRefinements = (
  refinements?: DomainRefinement[] | null,
): CommerceSelectedRefinements =>
  Object.fromEntries(
    (refinements ?? []).flatMap(({ id, values }) => {
      const selected = (values ?? []).flatMap(({ value, isSelected }) => (isSelected ? value : []));
      return selected.length > 0 ? [[id, selected]] : [];
    }),
  );

/** Marks the option with the id, and no other. */
export const setSort = (selectedSort: string, sortingOptions?: DomainSortingOption[]) =>
  sortingOptions?.map((option) => ({ ...option, isSelected: option.id === selectedSort }));

export const findSelectedSort = (sortingOptions?: DomainSortingOption[]): string | undefined =>
  sortingOptions?.find(({ isSelected }) => isSelected)?.id;

/** An answer that the rules can't follow is a failure of the call, not of the state that it would come to. */
export async function demandChoices(answer: Promise<DomainProductIndex>): Promise<DomainProductIndex> {
  const listing = await answer;
  createSelectedRefinements(listing?.refinements);
  findSelectedSort(listing?.sortingOptions);
  return listing;
}
