/*
 * Lays out buttons in a row of equal cells, each drawn by CTABlock.
 */
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CTABlock, type CTAProps } from './CTABlock';

interface CTARowProps extends BlockProps {
  items?: CTAProps[];
}

/** Buttons of the same width, side by side. */
export const CTARow = memo(function CTARow({ items, containerStyle, plausibleService }: CTARowProps) {
  // The tracker is set after the item's own fields and so replaces one in the item. A button that
  // draws nothing still keeps its cell, so the others don't grow.
  return (
    <View style={[styles.row, containerStyle]}>
      {items?.map((item, index) => (
        <View key={String(index)} style={styles.cell}>
          <CTABlock {...item} plausibleService={plausibleService} />
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  cell: { flex: 1 },
});
