import { gridRows } from '@framework/components/grid-rows';
import { useRoom } from '@framework/engagement/blocks/nesting/use-room';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { type ImageTextItem, type ImageTextOptions, RenderImageTextItem } from './RenderImageTextItem';
import { tileWidths } from './tile-widths';

interface ImageGridProps extends BlockProps {
  items?: ImageTextItem[];
  options?: ImageTextOptions & {
    numColumns?: number;
    spaceBetweenHorizontal?: number;
    spaceBetweenVertical?: number;
  };
  eyebrowStyle?: TextStyle;
  headerStyle?: TextStyle;
  textStyle?: TextStyle;
}

/** Pictures with texts, in rows. */
export const ImageGrid = memo(function ImageGrid(props: ImageGridProps) {
  const { items = [], options = {}, containerStyle, accessibilityLabel, accessibilityRole } = props;
  const { numColumns = 2, spaceBetweenHorizontal = 0, spaceBetweenVertical } = options;
  const { width, last } = tileWidths(useRoom(props), numColumns, spaceBetweenHorizontal);
  const lines = { eyebrow: props.eyebrowStyle, header: props.headerStyle, text: props.textStyle };
  return (
    <View
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      style={containerStyle}
    >
      {gridRows(items, { columns: numColumns }).map((row, place) => (
        <View
          key={String(place)}
          style={[styles.row, { columnGap: spaceBetweenHorizontal, marginBottom: spaceBetweenVertical }]}
        >
          {row.map(({ item, index }, column) => (
            <RenderImageTextItem
              key={index}
              data={item}
              options={options}
              lines={lines}
              itemWidth={width}
              style={[styles.tile, column === numColumns - 1 && { width: last }]}
            />
          ))}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // A browser's scroll bar may take some of the room.
  tile: { flexShrink: 1 },
});
