/*
 * Puts the list that is open, for sorting or for filtering, into a modal. `refining.opened`
 * chooses between the two, and once it is cleared nothing is rendered, so closing means changing
 * that state. Callers may draw the content themselves and are then handed the same actions that
 * the built-in lists use.
 */
import type { CommerceProductIndex, CommerceSortingOption } from '@framework/commerce/records';
import { useEdition } from '@framework/components/edition';
import type { Listing } from '@framework/product-index/use-listing';
import type { ReactNode } from 'react';
import { AccordionFilters, type AccordionFiltersProps } from './AccordionFilters';
import { DrilldownFilters, type DrilldownFiltersProps } from './DrilldownFilters';
import { RefineModal, type RefineModalProps } from './RefineModal';
import { SortList, type SortListProps } from './SortList';
import { SORT_TITLE } from './sort-items';
import type { Refining } from './use-refining';

export interface RefineListsProps
  extends SortListProps,
    AccordionFiltersProps,
    DrilldownFiltersProps,
    RefineModalProps {
  /** These two draw what is in the modal. */
  renderSort?: (sort: (option: CommerceSortingOption) => void, listing: CommerceProductIndex) => ReactNode;
  /**
   * Isn't called for a listing without `refinements`, as no modal is shown then.
   */
  renderFilter?: (
    applyFilter: Refining['applyFilter'],
    resetFilter: () => void,
    listing: CommerceProductIndex,
  ) => ReactNode;
}

interface OpenedListsProps extends RefineListsProps {
  data: CommerceProductIndex;
  listing: Pick<Listing, 'loading'>;
  refining: Refining;
}

/** The list that a shopper has opened to sort or to filter a listing. */
export function RefineLists(props: OpenedListsProps) {
  const { i18n, keys } = useEdition();
  const { data, listing, refining, renderSort, renderFilter } = props;
  // `isLoading` and `onClose` come after the spread, so the caller's properties can't replace
  // them. The modal stays up during loading and lays its loading layer over the content.
  const layer = { ...props, isLoading: listing.loading, onClose: refining.close };
  if (refining.opened === 'sort') {
    return (
      <RefineModal {...layer} title={SORT_TITLE}>
        {renderSort ? renderSort(refining.sort, data) : <SortList {...props} />}
      </RefineModal>
    );
  }
  // An empty array of refinements passes this check and opens the modal; only a missing one keeps
  // it away, even while `opened` is 'filter'.
  if (refining.opened !== 'filter' || !data.refinements) return null;
  // Any other `filterType`, a missing one included, gives the sections that open.
  const Filters = props.filterType === 'drilldown' ? DrilldownFilters : AccordionFilters;
  return (
    <RefineModal {...layer} title={i18n.string(keys.tessel.productIndex.filterBy)}>
      {renderFilter ? renderFilter(refining.applyFilter, refining.resetFilter, data) : <Filters {...props} />}
    </RefineModal>
  );
}
