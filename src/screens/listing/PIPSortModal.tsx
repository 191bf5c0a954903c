import { makeModal } from '@framework/app-shell/modals';
import type { CommerceProductIndex, CommerceSortingOption } from '@framework/commerce/records';
import { SelectableRow } from '@framework/commerce-widgets/filters/SelectableRow';
import { keys, TLi18n } from '@src/i18n';
import { fonts, textStyles } from '@src/theme';
import { SortSheet } from '@src/widgets/refine/SortSheet';
import { StyleSheet } from 'react-native';

interface PIPSortInput {
  productIndex: CommerceProductIndex;
}

const bestSellers: CommerceSortingOption = { id: 'best-sellers', title: 'Best Sellers' };

/** Lets the shopper choose the order of a listing. */
export const PIPSortModal = makeModal<PIPSortInput, CommerceSortingOption>(
  ({ productIndex: { sortingOptions, selectedSortingOption }, resolve, reject }) => (
    <SortSheet
      title={TLi18n.string(keys.tessel.sort.actions.sort.actionBtn)}
      options={sortingOptions}
      start={sortingOptions?.find(({ id }) => id === selectedSortingOption) ?? bestSellers}
      renderOption={({ title }, isChosen, choose) => (
        <SelectableRow
          radioButton
          title={title}
          selected={isChosen}
          onPress={choose}
          style={styles.row}
          textStyle={styles.text}
          selectedTextStyle={styles.chosenText}
        />
      )}
      applyStyle={styles.apply}
      onApply={resolve}
      onClose={reject}
    />
  ),
);

const styles = StyleSheet.create({
  row: { minHeight: 64, marginBottom: 8, paddingLeft: 20 },
  text: { ...textStyles.common, fontSize: 15 },
  chosenText: { fontFamily: fonts.ghotamBold },
  apply: { alignSelf: 'center', width: 335, maxWidth: '90%', minHeight: 40, marginBottom: 30 },
});
