import { makeModal } from '@framework/app-shell/modals';
import type { CommerceProductIndex } from '@framework/commerce/records';
import type { ApplyInfo, FilterSelection } from '@framework/commerce-widgets/filters/use-filter-selection';
import { SuspenseView } from '@src/widgets/SuspenseView';
import equal from 'fast-deep-equal';
import { useState } from 'react';
import { FilterList, type FilterListProps } from './FilterList';
import { selectionToApply } from './selection-to-apply';

interface PIPFiltersInput extends Pick<FilterListProps, 'title' | 'singleFilterIds' | 'selectableRowProps'> {
  /** The listing to filter. */
  productIndex: CommerceProductIndex;
  /**
   * Filters the listing behind the modal, and gives what it is then; nothing after a failure, of which the shopper has
   * been told. With it, the modal also applies when the shopper comes back from a filter, and stays open. Without it,
   * only a button applies, and the modal closes with the selection.
   */
  applyChanges?: (selection: FilterSelection) => Promise<CommerceProductIndex | undefined>;
}

/** Lets the shopper filter a listing. */
export const PIPFiltersModal = makeModal<PIPFiltersInput, FilterSelection>(
  ({ productIndex, applyChanges, resolve, reject, ...listProps }) => {
    const [listing, setListing] = useState(productIndex);
    const [isLoading, setLoading] = useState(false);
    const { refinements, selectedRefinements } = listing;

    const apply = async (selection: FilterSelection, { isButtonPress }: Partial<ApplyInfo> = {}) => {
      if (!applyChanges) {
        resolve(selection);
        return;
      }
      if (equal(selection, selectedRefinements ?? {})) {
        if (isButtonPress) reject();
        return;
      }
      const wanted = selectionToApply(selection, selectedRefinements);
      const change = applyChanges(wanted);
      if (isButtonPress) {
        resolve(wanted);
        return;
      }
      setLoading(true);
      setListing((await change) ?? listing);
      setLoading(false);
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
