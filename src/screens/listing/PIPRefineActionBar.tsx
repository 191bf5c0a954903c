import { useModals } from '@framework/app-shell/modals';
import type {
  CommerceProductIndex,
  CommerceSelectedRefinements,
  CommerceSortingOption,
} from '@framework/commerce/records';
import { isEmpty } from '@src/common/values';
import { noop } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { PIPFiltersModal } from '@src/widgets/refine/filters/PIPFiltersModal';
import { pillsOf, withoutPill } from '@src/widgets/refine/pills';
import { RefineBar } from '@src/widgets/refine/RefineBar';
import { StyleSheet } from 'react-native';
import { PIPSortModal } from './PIPSortModal';

interface PIPRefineActionBarProps {
  /** The listing on show. */
  productIndex: CommerceProductIndex;
  onFilter: (selection: CommerceSelectedRefinements) => void;
  onSort: (option: CommerceSortingOption) => void;
  onClearFilterPress: () => void;
}

/** The bar above the products of a listing. */
export function PIPRefineActionBar({
  productIndex,
  onFilter,
  onSort,
  onClearFilterPress,
}: PIPRefineActionBarProps) {
  const { showModal } = useModals();
  const { sortingOptions = [], selectedSortingOption, selectedRefinements } = productIndex;
  const order = sortingOptions.find(({ id }) => id === selectedSortingOption) ?? sortingOptions[0];
  const pills = pillsOf(productIndex);

  // A modal that is closed without a choice rejects.
  const sort = async () => {
    const option = await showModal(PIPSortModal, { productIndex }).catch(noop);
    if (option) onSort(option);
  };
  const filter = async () => {
    const selection = await showModal(PIPFiltersModal, { productIndex }).catch(noop);
    if (!selection) return;
    if (isEmpty(selection)) onClearFilterPress();
    else onFilter(selection);
  };

  return (
    <RefineBar
      value={order?.title}
      count={pills.length}
      pills={pills.length > 0 ? pills : undefined}
      leadingPill={{ label: TLi18n.string(keys.reviews.filterOptions.clear), onPress: onClearFilterPress }}
      pillStyle={styles.pill}
      labelLightStyles={styles.caption}
      onSort={sort}
      onFilter={filter}
      onPill={(pill) => onFilter(withoutPill(selectedRefinements, pill))}
    />
  );
}

const styles = StyleSheet.create({
  caption: { fontFamily: fonts.gotham },
  pill: { borderWidth: 1, borderColor: palette.black, backgroundColor: palette.white },
});
