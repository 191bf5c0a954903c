/*
 * Draws a centred row of dots from two numbers. It keeps no state, so the caller alone decides
 * which page is marked.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface PageIndicatorProps {
  itemsCount: number;
  /**
   * Counted from 0. An index without a dot, such as -1, marks none.
   */
  currentIndex: number;
  /**
   * A backgroundColor given here doesn't reach the current dot, since the built-in active colour
   * is laid over it; dotActiveStyle comes last and wins.
   */
  dotStyle?: StyleProp<ViewStyle>;
  dotActiveStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A dot for each page, with the current one marked. */
export const PageIndicator = memo(function PageIndicator({
  itemsCount,
  currentIndex,
  dotStyle,
  dotActiveStyle,
  style,
}: PageIndicatorProps) {
  return (
    <View style={[styles.row, style]}>
      {Array.from({ length: itemsCount }, (_, index) => (
        <View
          key={String(index)}
          style={[styles.dot, dotStyle, index === currentIndex && [styles.active, dotActiveStyle]]}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  // More dots than fit side by side go on below.
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 8, width: '100%' },
  dot: { width: 8, height: 8, borderRadius: 5, marginHorizontal: 10, backgroundColor: '#ccc' },
  active: { backgroundColor: '#777' },
});
