/*
 * Shows a listing's sorting options in a modal and resolves with the option that the shopper
 * applies. Closing rejects, so the opener has to catch that. The page's settings are passed to the
 * list inside, while the texts come from the builder's edition.
 */
import { makeModal } from '@framework/app-shell/modals';
import type { CommerceProductIndex, CommerceSortingOption } from '@framework/commerce/records';
import type { SelectableListProps } from '@framework/commerce-widgets/filters/SelectableList';
import type { SelectableRowProps } from '@framework/commerce-widgets/filters/SelectableRow';
import { builderEdition } from '@framework/components/builder-edition';
import { inEdition } from '@framework/components/edition';
import { SortList } from '@framework/product-index/refine/SortList';
import { StyleSheet } from 'react-native';

/** What a page can set of the list of orders. */
export interface SortListSettings
  extends Pick<SelectableRowProps, 'textStyle' | 'selectedTextStyle'>,
    Pick<
      SelectableListProps<CommerceSortingOption>,
      'radioButton' | 'applyButton' | 'applyButtonStyle' | 'applyButtonTextStyle'
    > {}

/**
 * Data and settings travel in one flat object, which the component takes apart again.
 */
type SortByInput = SortListSettings & Pick<CommerceProductIndex, 'sortingOptions' | 'selectedSortingOption'>;

const { i18n, keys } = builderEdition;
const { title, actions } = keys.tessel.sort;
/**
 * Extends the builder's edition for this list alone, leaving the shared object unchanged. It is
 * made at module level, so the component type is the same in every render and the list keeps its
 * state.
 */
const MarkingSortList = inEdition({ ...builderEdition, markBeforeApply: true }, SortList);

/** Lets the shopper choose the order of a listing. */
export const SortByModal = makeModal<SortByInput, CommerceSortingOption>(
  ({
    sortingOptions,
    selectedSortingOption,
    radioButton,
    applyButton,
    applyButtonStyle,
    applyButtonTextStyle,
    textStyle,
    selectedTextStyle,
    resolve,
    reject,
  }) => (
    <MarkingSortList
      data={{ sortingOptions, selectedSortingOption }}
      refining={{ sort: resolve, close: reject }}
      sortHeaderStyle={i18n.string(title)}
      headerWithCancelButton
      modalHeaderStyle={styles.header}
      sortListProps={{
        radioButton,
        applyButton,
        applyButtonStyle,
        applyButtonTextStyle,
        applyButtonText: i18n.string(actions.sort.actionBtn),
        selectableRow: { textStyle, selectedTextStyle },
      }}
    />
  ),
  { backdropStyle: { backgroundColor: 'white' } },
);

const styles = StyleSheet.create({
  header: { height: 64, paddingTop: 0, borderBottomWidth: StyleSheet.hairlineWidth },
});
