/*
 * Draws blocks in a row that wraps, each in a cell of half its width. The blocks share one slot,
 * and each is told half of the room as its `parentWidth`, so that it can size itself to its cell.
 */
import { drawNested, useSlot } from '@framework/engagement/blocks/nesting/nested';
import { useRoom } from '@framework/engagement/blocks/nesting/use-room';
import type { BlockProps } from '@framework/engagement/blocks/props';
import type { BlockRecord } from '@framework/engagement/records';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

interface SideBySideImagesProps extends BlockProps {
  items?: BlockRecord[];
}

/** Pictures, two to a row. */
export const SideBySideImages = memo(function SideBySideImages(props: SideBySideImagesProps) {
  const slot = useSlot('SideBySideImages');
  // With a room of 343 each block is told 171.5. An item with a `parentWidth` of its own keeps
  // that, as its fields are spread later.
  const parentWidth = useRoom(props) / 2;
  return (
    <View style={[props.containerStyle, styles.rows]}>
      {props.items?.map((item, index) => (
        <View key={String(index)} style={styles.half}>
          {drawNested({ parentWidth, ...item }, slot)}
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap' },
  half: { width: '50%' },
});
