import { useModals } from '@framework/app-shell/modals';
import type { CommerceProductIndex, CommerceSelectedRefinements } from '@framework/commerce/records';
import { RadioMark } from '@framework/components/selector/RadioMark';
import { noop } from '@src/common/views';
import { PIPFiltersModal } from '@src/widgets/refine/filters/PIPFiltersModal';
import { PRODUCT_TYPE } from '@src/widgets/refine/filters/selection-to-apply';
import { type Pill, pillsOf, withoutPill } from '@src/widgets/refine/pills';

interface RowFilters {
  title: string;
  /** Absent until the row has been loaded. */
  listing?: CommerceProductIndex;
  filter: (selection: CommerceSelectedRefinements) => Promise<CommerceProductIndex | undefined>;
}

const typeFilter = [PRODUCT_TYPE];

/** A row has one type of clothes, and of the other filters any number of values. */
const typeSettings = {
  singleFilterIds: typeFilter,
  selectableRowProps: {
    filterIdForCustomCheckedMark: typeFilter,
    renderCheckMark: () => <RadioMark active />,
    renderUncheckMark: () => <RadioMark active={false} />,
  },
};

/** The ways in which the shopper can narrow a row. */
export function useRowFilters({ title, listing, filter }: RowFilters) {
  const { showModal } = useModals();
  return {
    /** The type stands beside them. */
    pills: listing ? pillsOf(listing).filter(({ id }) => id !== PRODUCT_TYPE) : [],
    takeAway: (pill: Pill) => filter(withoutPill(listing?.selectedRefinements, pill)),
    openFilters: async () => {
      if (!listing) return;
      const question = { title, productIndex: listing, applyChanges: filter, ...typeSettings };
      // Whatever it is closed with has been applied.
      await showModal(PIPFiltersModal, question).catch(noop);
    },
  };
}
