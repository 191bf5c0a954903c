/*
 * Shows the two-level filter list in a modal and settles the modal's promise with what the shopper
 * did. Applying resolves with the selection as splitSort divides it, resetting resolves with an
 * empty result, and closing rejects. Whoever opens the modal must therefore handle the rejection
 * as a plain "no choice".
 */
import { makeModal } from '@framework/app-shell/modals';
import type { CommerceProductIndex, CommerceSelectedRefinements } from '@framework/commerce/records';
import { builderEdition } from '@framework/components/builder-edition';
import { SORT_ITEM_KEY, splitSort } from '@framework/product-index/listing';
import { ProductIndexStyles } from '@framework/product-index/ProductIndexStyles';
import { Icons } from '@framework/zones/icons';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { FilterListDrilldown, type FilterListStyles } from './FilterListDrilldown';

/**
 * The styles arrive flat beside the data, and those not named in the component are spread on to
 * the list.
 */
interface FilterModalInput extends FilterListStyles {
  refinements?: CommerceProductIndex['refinements'];
  selectedRefinements?: CommerceSelectedRefinements;
}

/**
 * Both fields are optional, so an empty object is a valid result and differs from a rejection: it
 * means that the shopper reset the filters.
 */
interface FilterResult {
  sortBy?: string;
  /** None to take all filters back. */
  refinements?: CommerceSelectedRefinements;
}

const { i18n, keys } = builderEdition;
/**
 * The sort entry takes a single value, since a listing has one order at a time. Held here, the
 * array stays the same between renders.
 */
const singleFilterIds = [SORT_ITEM_KEY];

/** Lets the shopper choose what a listing shows. */
export const FilterModal = makeModal<FilterModalInput, FilterResult>(
  ({
    refinements,
    selectedRefinements,
    resolve,
    reject,
    selectableRowStyle,
    selectedTextStyle,
    ...listStyles
  }) => (
    <SafeAreaView style={styles.fill}>
      <View style={ProductIndexStyles.modalContainer}>
        <FilterListDrilldown
          {...listStyles}
          items={refinements}
          selectedItems={selectedRefinements}
          singleFilterIds={singleFilterIds}
          floatingReset
          showSelectedCount={false}
          showUnselected={false}
          secondLevelShowApply
          secondLevelShowClose
          secondLevelTitle={i18n.string(keys.tessel.filter.title)}
          closeIcon={Icons.close}
          selectableRowStyle={[styles.row, selectableRowStyle]}
          selectedTextStyle={[styles.chosen, selectedTextStyle]}
          onApply={(selection) => resolve(splitSort(selection))}
          onReset={() => resolve({})}
          onClose={reject}
        />
      </View>
    </SafeAreaView>
  ),
  { backdropStyle: { backgroundColor: 'white' } },
);

/**
 * These come first in the style arrays above, so a page's own styles override them, for example
 * the row height of 65.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { height: 65 },
  chosen: { fontWeight: '600' },
});
