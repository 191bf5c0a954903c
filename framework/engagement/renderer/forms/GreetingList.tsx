/*
 * Draws a list whose header is a greeting with two motions. The outer view slides down into place
 * once there are posts, and the inner one follows the scroll offset. Both work on the transform,
 * so each has a view of its own.
 */
import { useTransition } from '@framework/components/layers/use-transition';
import {
  type PostListProps,
  ViewableItemsChangedFlatList,
} from '@framework/engagement/renderer/ViewableItemsChangedFlatList';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, Text, type TextStyle, View } from 'react-native';

interface GreetingListProps extends PostListProps {
  name?: string;
  textStyle?: TextStyle;
}

/** A feed that begins with a greeting, which gives way when it is scrolled. */
export function GreetingList({ name, textStyle, ...list }: GreetingListProps) {
  const [offset] = useState(() => new Animated.Value(0));
  const follow = (inputRange: [number, number], outputRange: [number, number]) =>
    offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const transition = useTransition({ translateY: -100 });
  const hasPosts = Boolean(list.data?.length);
  // The greeting waits 100 points above its place until there are posts. The effect depends on
  // whether there are any and not on the array, so more posts are no reason to start the move
  // again.
  useEffect(() => {
    if (hasPosts) transition.moveTo({ translateY: 0 }, { duration: 600, easing: 'ease-out-cubic' });
  }, [hasPosts, transition]);
  // At an offset of 35 the opacity is 0.5, and the text stands 25 lower and 15 further left, at a
  // scale of 0.9. Two ranges begin at -70, so a pull beyond the top moves it to the right and
  // enlarges it, up to 1.2.
  const place = {
    opacity: follow([0, 70], [1, 0]),
    transform: [
      { translateY: follow([0, 70], [0, 50]) },
      { translateX: follow([-70, 70], [30, -30]) },
      { scale: follow([-70, 70], [1.2, 0.8]) },
    ],
  };
  return (
    <ViewableItemsChangedFlatList
      {...list}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.y)}
      ListHeaderComponent={
        <Animated.View style={transition.style}>
          <Animated.View style={place}>
            <Text style={[styles.greeting, textStyle]}>{name ? `Hello, ${name}` : 'Hello'}</Text>
          </Animated.View>
        </Animated.View>
      }
      ListFooterComponent={<View style={styles.end} />}
    />
  );
}

const styles = StyleSheet.create({
  greeting: {
    marginTop: 70,
    paddingHorizontal: 25,
    fontFamily: 'HelveticaNeue-Bold',
    fontSize: 26,
    fontWeight: 'bold',
    textTransform: 'uppercase',
    color: '#000',
  },
  end: { height: 20 },
});
