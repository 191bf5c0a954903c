/*
 * Draws a list with a gradient picture pinned over its top, which grows more opaque as the list is
 * scrolled. Each scroll event writes the offset into one animated value that the opacity is
 * derived from, so scrolling sets no state here.
 */
import { numberOf } from '@framework/engagement/blocks/number-of';
import type { StoryGradient } from '@framework/engagement/records';
import {
  type PostListProps,
  ViewableItemsChangedFlatList,
} from '@framework/engagement/renderer/ViewableItemsChangedFlatList';
import { useAppWindow } from '@platform/app-window';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

const gradient = require('@framework/engagement/assets/gradient.png');

interface GradientListProps extends PostListProps {
  storyGradient: StoryGradient;
}

/** A story that pales at its top once it is scrolled, so that the way back can still be seen. */
export function GradientList({ storyGradient, ...list }: GradientListProps) {
  const { startFadePosition, endFadePosition = 250 } = storyGradient;
  const start = numberOf(startFadePosition);
  const { width } = useAppWindow();
  // Made once and kept between renders. A new value in each render would lose the offset.
  const [offset] = useState(() => new Animated.Value(0));
  // With positions that come to 100 and 250, the gradient is invisible up to 100, half opaque at
  // 175 and full from 250 on. The end is raised to the start if it is smaller, because an input
  // range must not decrease.
  const opacity = offset.interpolate({
    inputRange: [start, Math.max(start, numberOf(endFadePosition))],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.fill}>
      <ViewableItemsChangedFlatList
        {...list}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.y)}
      />
      <Animated.Image
        source={gradient}
        resizeMode="stretch"
        style={[styles.gradient, { width, height: width * 0.344, opacity }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  gradient: { position: 'absolute', top: 0, left: 0, zIndex: 10, pointerEvents: 'none' },
});
