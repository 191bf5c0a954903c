/*
 * Steps through the items of a story by an index kept here. One transparent button lies over the
 * whole item and takes the presses: it moves the index on, or calls onEnd at the last item. The
 * segments lie over the button but let touches through, and only that of the current item is
 * darker.
 */
import { FailureBoundary } from '@framework/app-shell/modals/FailureBoundary';
import type { TabbedItem } from '@framework/engagement/records';
import { useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { TabbedStoryItem } from './TabbedStoryItem';

interface TabbedStoryProps {
  items: TabbedItem[];
  /** A press on the last item. */
  onEnd: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A story that fills the screen, item by item. Each press brings the next one. */
export function TabbedStory({ items, onEnd, style }: TabbedStoryProps) {
  const [active, setActive] = useState(0);
  // Undefined if there are no items, in which case none is drawn.
  const item = items[active];
  const isLast = active === items.length - 1;
  // The index as key mounts the boundary anew for each item, so neither a failure nor the state of
  // a film is carried over to the next one.
  return (
    <View style={[styles.ground, style]}>
      {item && (
        <FailureBoundary key={active} subject={item}>
          <TabbedStoryItem item={item} />
        </FailureBoundary>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={isLast ? 'Close' : 'Next'}
        style={StyleSheet.absoluteFill}
        onPress={isLast ? onEnd : () => setActive(active + 1)}
      />
      <View style={styles.progress}>
        {items.map((_, index) => (
          <View key={String(index)} style={[styles.segment, index === active && styles.activeSegment]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: '#fff' },
  progress: {
    position: 'absolute',
    top: 67,
    left: 65,
    right: 33,
    flexDirection: 'row',
    gap: 6,
    pointerEvents: 'none',
  },
  segment: { flex: 1, height: 2, backgroundColor: 'rgba(79, 79, 79, 0.3)' },
  activeSegment: { backgroundColor: 'rgba(79, 79, 79, 0.8)' },
});
