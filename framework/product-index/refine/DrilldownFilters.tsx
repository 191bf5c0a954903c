/*
 * Draws the filters in a list of two levels and can put the orders of the listing in front, as if
 * they were one more filter. A chosen order then travels in the selection under `SORT_ITEM_KEY`,
 * until `refining.applyFilter` takes it out again.
 */
import type { CommerceProductIndex } from '@framework/commerce/records';
import {
  FilterListDrilldown,
  type FilterListDrilldownProps,
} from '@framework/commerce-widgets/filters/FilterListDrilldown';
import { useEdition } from '@framework/components/edition';
import { SORT_ITEM_KEY } from '@framework/product-index/listing';
import { ProductIndexStyles } from '@framework/product-index/ProductIndexStyles';
import { useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { withSort } from './sort-items';
import type { Refining } from './use-refining';

export interface DrilldownFiltersProps {
  /** The list begins with the orders of the listing, of which a press applies one with all that is chosen. */
  mergeSortToFilter?: boolean;
  /**
   * With merged orders and this off, only the order is named in `applyOnSelect`; with it on, the
   * setting holds for the filters too.
   */
  filterInBackground?: boolean;
  /** Gives the list a cross that closes it. */
  showDrilldownClose?: boolean;
  /**
   * Spread last, so it wins over the listing's data, the merged orders and the refining actions
   * alike.
   */
  FilterListDrilldownProps?: Partial<FilterListDrilldownProps>;
}

interface OpenedFiltersProps extends DrilldownFiltersProps {
  data: CommerceProductIndex;
  refining: Refining;
}

/** The filters of a listing on two levels. */
export function DrilldownFilters({
  data,
  refining,
  mergeSortToFilter = false,
  filterInBackground = false,
  showDrilldownClose = false,
  FilterListDrilldownProps,
}: OpenedFiltersProps) {
  const { i18n, keys } = useEdition();
  // Worked out even if the orders aren't merged, because a hook can't stand behind a condition.
  // The memo keeps the same arrays until `data` changes.
  const merged = useMemo(() => withSort(data), [data]);
  // Has to be spread after the plain items, selection and `applyOnSelect`, which it replaces. When
  // `mergeSortToFilter` is false, spreading `false` adds nothing and the plain ones stand.
  const sorting: Partial<FilterListDrilldownProps> = {
    ...merged,
    singleFilterIds: [SORT_ITEM_KEY],
    applyOnSelect: filterInBackground || [SORT_ITEM_KEY],
    // Leaves each row to the list's own drawing and adds a titled band below the order's row,
    // which parts it from the real filters that follow.
    renderFilterItem: (item, index, _chosen, _open, renderOwn) => (
      <>
        {renderOwn({ item, index }, true)}
        {item.id === SORT_ITEM_KEY && (
          <View style={styles.band}>
            <Text>{i18n.string(keys.tessel.productIndex.filterBy)}</Text>
          </View>
        )}
      </>
    ),
  };
  return (
    <SafeAreaView style={ProductIndexStyles.modalContainer}>
      <FilterListDrilldown
        items={data.refinements}
        selectedItems={data.selectedRefinements}
        applyOnSelect={filterInBackground}
        {...(mergeSortToFilter && sorting)}
        onApply={refining.applyFilter}
        onReset={refining.resetFilter}
        onClose={showDrilldownClose ? refining.close : undefined}
        {...FilterListDrilldownProps}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ band: { padding: 15, backgroundColor: '#eee' } });
