import { makeModal } from '@framework/app-shell/modals';
import type { CommerceProductIndex } from '@framework/commerce/records';
import type { ApplyInfo, FilterSelection } from '@framework/commerce-widgets/filters/use-filter-selection';
import { logError } from '@src/common/log-error';
import { SuspenseView } from '@src/widgets/SuspenseView';
import equal from 'fast-deep-equal';
import { useState } from 'react';
import { FilterList, type FilterListProps } from './FilterList';
import { selectionToApply } from './selection-to-apply';

interface PIPFiltersInput extends Pick<FilterListProps, 'title' | 'singleFilterIds' | 'selectableRowProps'> {
  /** The listing to filter. */
  productIndex: CommerceProductIndex;
  /**
   * Filters the listing behind the modal, which stays open when the shopper comes back from a filter, and hands the
   * new listing over. Without it, only a button applies, and the modal closes with the selection.
   */
  applyChanges?: (
    selection: FilterSelection,
    handleSetSelectedProductIndex: (listing: CommerceProductIndex) => void,
  ) => Promise<unknown>;
}

/** Lets the shopper filter a listing. */
export const PIPFiltersModal = makeModal<PIPFiltersInput, FilterSelection>(
  ({ productIndex, applyChanges, resolve, reject, ...listProps }) => {
    const [listing, setListing] = useState(productIndex);
    const [isLoading, setLoading] = useState(false);
    const { refinements, selectedRefinements } = listing;

    const handleSetSelectedProductIndex = (filtered: CommerceProductIndex) => {
      setListing(filtered);
      setLoading(false);
    };
    const apply = (selection: FilterSelection, { isButtonPress }: Partial<ApplyInfo> = {}) => {
      if (!applyChanges) {
        resolve(selection);
        return;
      }
      if (equal(selection, selectedRefinements ?? {})) {
        if (isButtonPress) reject();
        return;
      }
      const wanted = selectionToApply(selection, selectedRefinements);
      setLoading(true);
      applyChanges(wanted, handleSetSelectedProductIndex).catch((error) => {
        logError(error);
        setLoading(false);
      });
      if (isButtonPress) resolve(wanted);
    };

    return (
      <SuspenseView loading={isLoading}>
        <FilterList
          {...listProps}
          // Nobody could tell what a filter without a name is for.
          items={refinements?.filter(({ title }) => title)}
          selectedItems={selectedRefinements}
          applyOnBack={applyChanges !== undefined}
          onApply={apply}
          onClose={reject}
        />
      </SuspenseView>
    );
  },
);
