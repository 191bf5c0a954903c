/*
 * Joins the refine bar to the two sheets that it opens. The sort order is kept by useReviewsSort,
 * while the filter belongs to the owner: it comes in as filterItems, and changes go out through
 * the three filter callbacks.
 */
import { useModals } from '@framework/app-shell/modals';
import type { CommerceSortingOption } from '@framework/commerce/records';
import { noop } from '@src/common/views';
import { RefineBar } from '@src/widgets/refine/RefineBar';
import { StyleSheet } from 'react-native';
import { ReviewsFilterModal } from './ReviewsFilter';
import type { SortChoice } from './ReviewsSort';
import type { ReviewFilterOption } from './review-filters';
import { useReviewsSort } from './use-reviews-sort';

interface ReviewsRefineActionBarProps extends SortChoice {
  onSelect: (option: CommerceSortingOption) => void;
  /** The filter in force. */
  filterItems?: readonly ReviewFilterOption[];
  onFilter: (filter: ReviewFilterOption[]) => void;
  onClearFilterPress: () => void;
  onRemoveFilterPress: (optionId: string) => void;
}

/** The bar above a product's reviews. */
export function ReviewsRefineActionBar({
  onSelect,
  filterItems,
  onFilter,
  onClearFilterPress,
  onRemoveFilterPress,
  ...choice
}: ReviewsRefineActionBarProps) {
  const { showModal } = useModals();
  const { selected, choose } = useReviewsSort(choice, onSelect);
  const filter = async () => {
    const input = { selectedItems: filterItems, onClearPress: onClearFilterPress };
    // Closing, cancelling and clearing all reject, which leaves chosen without a value. Without
    // the catch each of them would be an unhandled rejection.
    const chosen = await showModal(ReviewsFilterModal, input).catch(noop);
    if (chosen) onFilter(chosen);
  };
  // A pill's id is the menu and its value is the option's id, so onPill has to pass on value: for
  // "4 Stars" that is '4', not 'rating'.
  return (
    <RefineBar
      value={selected?.title}
      count={filterItems?.length}
      pills={filterItems?.map(({ id, label, rootId }) => ({ id: rootId, value: id, label }))}
      style={styles.bar}
      onSort={choose}
      onFilter={filter}
      onPill={({ value }) => onRemoveFilterPress(value)}
    />
  );
}

const styles = StyleSheet.create({
  // From edge to edge of the screen, beyond the margins of the reviews.
  bar: { marginHorizontal: -20 },
});
