import { gridRows } from '@framework/components/scrolling/grid-rows';
import { Fragment, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** Between the tiles of a grid, in points. */
export interface TileSpaces {
  spaceBetweenHorizontal?: number;
  spaceBetweenVertical?: number;
}

interface TileRowsProps<Item> {
  items: readonly Item[];
  columns?: number;
  /** The width of the last tile in each row, where that of all isn't a whole number. */
  lastWidth: number;
  spaces?: TileSpaces;
  renderTile: (item: Item, style: StyleProp<ViewStyle>) => ReactElement;
}

/** The tiles of a grid, row after row. */
export const TileRows = <Item,>({
  items,
  columns = 2,
  lastWidth,
  spaces = {},
  renderTile,
}: TileRowsProps<Item>) => {
  const { spaceBetweenHorizontal: columnGap = 0, spaceBetweenVertical: marginBottom } = spaces;
  return gridRows(items, { columns }).map((row, place) => (
    <View key={String(place)} style={[styles.row, { columnGap, marginBottom }]}>
      {row.map(({ item, index }, column) => (
        <Fragment key={index}>
          {renderTile(item, [styles.tile, column === columns - 1 && { width: lastWidth }])}
        </Fragment>
      ))}
    </View>
  ));
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // A browser's scroll bar may take some of the room.
  tile: { flexShrink: 1 },
});
