/*
 * Lists the orders of a listing with the one in force marked, under a header that closes the list.
 * A press hands the option to `refining.sort`, which closes the list first and then has the order
 * applied.
 */
import type { CommerceProductIndex, CommerceSortingOption } from '@framework/commerce/records';
import { SelectableList, type SelectableListProps } from '@framework/commerce-widgets/filters/SelectableList';
import { ProductIndexStyles } from '@framework/product-index/ProductIndexStyles';
import { useMemo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { RefineHeader, type RefineHeaderProps } from './RefineHeader';
import { SORT_TITLE, sortItems } from './sort-items';
import type { Refining } from './use-refining';

export interface SortListProps extends RefineHeaderProps {
  /** What the shop's own order is called. Without a name it can't be chosen. */
  defaultSortOption?: string;
  /** The title of the list, whatever this name says. */
  sortHeaderStyle?: string;
  /**
   * Spread last: an `onChange` given here replaces `refining.sort`, and then a press no longer
   * closes the list by itself.
   */
  sortListProps?: Partial<SelectableListProps<CommerceSortingOption>>;
}

interface OpenedSortListProps extends SortListProps {
  data: Pick<CommerceProductIndex, 'sortingOptions' | 'selectedSortingOption'>;
  refining: Pick<Refining, 'sort' | 'close'>;
}

/** The orders that a listing can have. */
export function SortList({
  data,
  refining,
  defaultSortOption,
  sortHeaderStyle = SORT_TITLE,
  sortListProps,
  ...header
}: OpenedSortListProps) {
  // With the name 'Featured' and the orders a and b the rows are default, a, b; with no name or an
  // empty one they are a and b.
  const items = useMemo(() => sortItems(data, defaultSortOption), [data, defaultSortOption]);
  // A listing that names no order selects the id 'default', which is the row added for
  // `defaultSortOption`. Without that name the id matches no row, unless the shop has an order
  // with this id.
  return (
    <SafeAreaView style={ProductIndexStyles.modalContainer}>
      <RefineHeader {...header} title={sortHeaderStyle} onClose={refining.close} />
      <ScrollView contentContainerStyle={styles.rows}>
        <SelectableList
          items={items}
          selectedId={data.selectedSortingOption ?? 'default'}
          onChange={refining.sort}
          {...sortListProps}
        />
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Lets the content fill the scroll view when there are few rows, while a longer list can still
 * grow past it and scroll.
 */
const styles = StyleSheet.create({ rows: { flexGrow: 1 } });
