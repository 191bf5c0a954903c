import type { CommerceSortingOption } from '@framework/commerce/records';
import type { ApplyInfo, FilterSelection } from '@framework/commerce-widgets/filters/use-filter-selection';
import { splitSort } from '@framework/product-index/listing';
import type { Listing } from '@framework/product-index/use-listing';
import { useState } from 'react';

export interface RefiningProps {
  /** Each choice of a filter counts at once, while the list of filters stays open. */
  filterInBackground?: boolean;
  /** These take the place of what the listing does by itself. */
  handleSortChange?: (sortId: string) => void;
  handleFilterApply?: (selection: FilterSelection, info?: ApplyInfo) => void;
  handleFilterReset?: () => void;
}

/** The ways to sort and to filter a listing, and which of the two is open. */
export function useRefining(
  listing: Listing,
  { filterInBackground = false, handleSortChange, handleFilterApply, handleFilterReset }: RefiningProps,
) {
  const [opened, setOpened] = useState<'sort' | 'filter'>();
  const close = () => setOpened(undefined);

  const sort = (option: CommerceSortingOption) => {
    close();
    if (handleSortChange) handleSortChange(option.id);
    else listing.sort(option);
  };

  const applyFilter = (selection: FilterSelection, info?: ApplyInfo) => {
    const { sortBy, refinements } = splitSort(selection);
    const hasNewSort = sortBy !== undefined && sortBy !== listing.data?.selectedSortingOption;
    if (!filterInBackground || hasNewSort || info?.isButtonPress) close();
    // There the button only closes the list: all that was chosen is in force.
    if (filterInBackground && info?.isButtonPress) return;
    if (hasNewSort && handleSortChange) handleSortChange(sortBy);
    else if (handleFilterApply && !hasNewSort) handleFilterApply(refinements, info);
    else listing.applyFilter(selection);
  };

  const resetFilter = async () => {
    if (!filterInBackground) close();
    if (handleFilterReset) handleFilterReset();
    else if (await listing.reset()) close();
  };

  return {
    opened,
    close,
    openFilter: () => setOpened('filter'),
    openSort: () => setOpened('sort'),
    sort,
    applyFilter,
    resetFilter,
  };
}

export type Refining = ReturnType<typeof useRefining>;
