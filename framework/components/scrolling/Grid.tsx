import { forgiving } from '@framework/components/forgiving';
import { useWarning } from '@framework/components/use-warning';
import type { ReactElement, ReactNode } from 'react';
import { FlatList, type FlatListProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type GridCell, gridRows } from './grid-rows';
import { keyOf } from './key-of';
import { scrollSettings } from './scroll-settings';

type ListProps<Item> = Omit<
  FlatListProps<GridCell<Item>[]>,
  'data' | 'renderItem' | 'keyExtractor' | 'numColumns' | 'columnWrapperStyle'
>;

export interface GridProps<Item> extends ListProps<Item> {
  data?: readonly Item[];
  renderItem?: (cell: { item: Item; index: number }) => ReactNode;
  keyExtractor?: (item: Item, index: number) => string;
  columns?: number;
  /** How many columns an item takes, by its index; one where nothing is told. */
  columnWidthTable?: Record<string, number>;
  /** Cells of a row that isn't full share its whole width. */
  autoFit?: boolean;
  /** Drawn like items, but as wide as the grid: one after each row, until there are no more. */
  insertEveryValues?: readonly Item[];
  renderHeader?: () => ReactElement | null;
  renderFooter?: () => ReactElement | null;
  gridContainerStyle?: StyleProp<ViewStyle>;
  /** Settings of the list that the rows stand in. */
  listViewProps?: Partial<ListProps<Item>>;
}

/** A scrolling list of rows with equal columns. */
export const Grid = forgiving(function Grid<Item>({
  data = [],
  renderItem,
  keyExtractor = keyOf,
  columns = 2,
  columnWidthTable,
  autoFit = false,
  insertEveryValues,
  renderHeader,
  renderFooter,
  ListHeaderComponent,
  ListFooterComponent,
  gridContainerStyle,
  listViewProps,
  ...props
}: GridProps<Item>) {
  useWarning(!renderItem && 'Grid: renderItem is required');
  const rows = gridRows(data, { columns, widths: columnWidthTable, inserted: insertEveryValues });
  const listProps = { ...props, ...listViewProps };
  return (
    <FlatList
      data={rows}
      renderItem={({ item: row }) => {
        const free = columns - row.reduce((sum, { width }) => sum + width, 0);
        return (
          <View style={styles.row}>
            {row.map(({ item, index, width }) => (
              <View key={keyExtractor(item, index)} style={{ flex: width }}>
                {renderItem?.({ item, index })}
              </View>
            ))}
            {free > 0 && !autoFit && <View style={{ flex: free }} />}
          </View>
        );
      }}
      keyExtractor={(_, index) => String(index)}
      contentContainerStyle={gridContainerStyle}
      ListHeaderComponent={renderHeader?.() ?? ListHeaderComponent}
      ListFooterComponent={renderFooter?.() ?? ListFooterComponent}
      {...listProps}
      {...scrollSettings(listProps)}
    />
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
