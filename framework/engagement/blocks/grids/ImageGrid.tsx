/*
 * Lays out pictures with texts in rows that fill the room which useRoom finds. That room, the
 * number of columns and the gap go through tileWidths; TileRows then splits the items into rows
 * and hands each tile its style, and RenderImageTextItem draws it.
 */
import { useRoom } from '@framework/engagement/blocks/nesting/use-room';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import { type TextStyle, View } from 'react-native';
import { type ImageTextItem, type ImageTextOptions, RenderImageTextItem } from './RenderImageTextItem';
import { TileRows, type TileSpaces } from './TileRows';
import { tileWidths } from './tile-widths';

interface ImageGridProps extends BlockProps {
  items?: ImageTextItem[];
  options?: ImageTextOptions & TileSpaces & { numColumns?: number };
  eyebrowStyle?: TextStyle;
  headerStyle?: TextStyle;
  textStyle?: TextStyle;
}

/** Pictures with texts, in rows. */
export const ImageGrid = memo(function ImageGrid(props: ImageGridProps) {
  const { items = [], options = {}, containerStyle, accessibilityLabel, accessibilityRole } = props;
  const { numColumns = 2, spaceBetweenHorizontal = 0 } = options;
  // Room for 343 points, 2 columns and no gap give tiles of 172 and 171. The last tile gets its
  // width by style, while its picture's height still follows from the common width.
  const { width, last } = tileWidths(useRoom(props), numColumns, spaceBetweenHorizontal);
  // A tile shows the texts whose names are keys here, even where the style is undefined.
  // 'additional' is left out, so a grid doesn't show it.
  const lines = { eyebrow: props.eyebrowStyle, header: props.headerStyle, text: props.textStyle };
  return (
    <View
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityRole}
      style={containerStyle}
    >
      <TileRows
        items={items}
        columns={numColumns}
        lastWidth={last}
        spaces={options}
        renderTile={(item, style) => (
          <RenderImageTextItem data={item} options={options} lines={lines} itemWidth={width} style={style} />
        )}
      />
    </View>
  );
});
