import type {
  CommerceProductIndex,
  CommerceRefinement,
  CommerceSelectedRefinements,
  CommerceSortingOption,
} from '@framework/commerce/records';
import { SORT_ITEM_KEY } from '@framework/product-index/listing';

export const SORT_TITLE = 'Sort By';

/** The orders of a listing, after the shop's own one if that has a title. */
export const sortItems = (
  { sortingOptions = [] }: Pick<CommerceProductIndex, 'sortingOptions'>,
  defaultTitle?: string,
): CommerceSortingOption[] =>
  defaultTitle ? [{ id: 'default', title: defaultTitle }, ...sortingOptions] : sortingOptions;

/** The filters of a listing and what is chosen of them, with its order as if that were the first filter. */
export function withSort({
  sortingOptions = [],
  selectedSortingOption,
  refinements = [],
  selectedRefinements,
}: CommerceProductIndex): { items: CommerceRefinement[]; selectedItems: CommerceSelectedRefinements } {
  const values = sortingOptions.map(({ id, title }) => ({ value: id, title }));
  return {
    items: [{ id: SORT_ITEM_KEY, title: SORT_TITLE, values }, ...refinements],
    selectedItems: {
      ...selectedRefinements,
      ...(selectedSortingOption && { [SORT_ITEM_KEY]: [selectedSortingOption] }),
    },
  };
}
