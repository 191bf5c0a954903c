import { mapAlignment } from '@framework/engagement/blocks/alignment';
import { drawNestedList, useSlot } from '@framework/engagement/blocks/nesting/nested';
import type { BlockProps } from '@framework/engagement/blocks/props';
import type { BlockRecord } from '@framework/engagement/records';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** One side of a row, as its editor fills it in. */
export interface FlexHalf {
  options?: { flex?: number; verticalAlignment?: string; horizontalAlignment?: string };
  containerStyle?: ViewStyle;
  items?: BlockRecord[];
}

interface FlexColumnProps {
  half: FlexHalf;
  /** Where its blocks stand unless it says otherwise. */
  side: 'left' | 'right';
  flex: number;
  width: number;
  /** The props of the block that it belongs to. */
  around: BlockProps;
}

export function FlexColumn({ half, side, flex, width, around }: FlexColumnProps) {
  const { verticalAlignment = 'top', horizontalAlignment = side } = half.options ?? {};
  const slot = useSlot('FlexView', around, { parentWidth: width });
  return (
    <View style={[half.containerStyle, { flex, alignSelf: mapAlignment(verticalAlignment) }]}>
      <View style={[styles.wide, { alignItems: mapAlignment(horizontalAlignment) }]}>
        {drawNestedList(half.items, slot)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ wide: { width: '100%' } });
