/*
 * Shows the sort options in a sheet and passes the applied one to onSelectSortBy.
 * ReviewsSortByModal wraps the sheet for showModal, with sortItems and selectedItem as its input.
 */
import { makeModal } from '@framework/app-shell/modals';
import type { CommerceSortingOption } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { fonts } from '@src/theme';
import { DigitalPayment } from '@src/widgets/choices/DigitalPayment';
import { SortSheet } from '@src/widgets/refine/SortSheet';
import { StyleSheet } from 'react-native';

export interface SortChoice {
  sortItems: readonly CommerceSortingOption[];
  /** The order in force; without it, the first. */
  selectedItem?: CommerceSortingOption;
}

interface ReviewsSortProps extends SortChoice {
  onSelectSortBy: (option: CommerceSortingOption) => void;
  onClose: () => void;
}

/**
 * The sheet begins at selectedItem, or at the first option if there is none, so sortItems needs at
 * least one entry for a start to exist.
 */
export const ReviewsSort = ({ sortItems, selectedItem, onSelectSortBy, onClose }: ReviewsSortProps) => (
  <SortSheet
    title={TLi18n.string(keys.reviews.sortBy)}
    options={sortItems}
    start={selectedItem ?? sortItems[0]}
    renderOption={({ id, title }, isChosen, choose) => (
      <DigitalPayment
        id={id}
        text={title}
        active={isChosen}
        styleTextActive={styles.chosen}
        onPress={choose}
      />
    )}
    onApply={onSelectSortBy}
    onClose={onClose}
  />
);

/**
 * Applying resolves with the option and closing rejects, so whoever awaits the modal has to handle
 * the rejection.
 */
export const ReviewsSortByModal = makeModal<SortChoice, CommerceSortingOption>(
  ({ resolve, reject, ...choice }) => <ReviewsSort {...choice} onSelectSortBy={resolve} onClose={reject} />,
);

const styles = StyleSheet.create({ chosen: { fontFamily: fonts.ghotamBold } });
