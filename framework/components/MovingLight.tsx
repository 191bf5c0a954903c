import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { nativeDriver } from './native-driver';

/** One within the other, the inner one brighter: that softens the edges. Widths are shares of the whole. */
const bands = [
  { share: 0.6, opacity: 0.5 },
  { share: 0.3, opacity: 1 },
];

/** Shows what it holds as if a light moved across it, from one end to the other, again and again. */
export function MovingLight({ children }: { children: ReactNode }) {
  const [width, setWidth] = useState(0);
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const timing = { toValue: 1, duration: 1500, easing: Easing.linear, useNativeDriver: nativeDriver };
    const loop = Animated.loop(Animated.timing(place, timing));
    loop.start();
    return () => loop.stop();
  }, [place]);

  const move = (from: number, to: number) => ({
    transform: [{ translateX: place.interpolate({ inputRange: [0, 1], outputRange: [from, to] }) }],
  });
  return (
    <View style={styles.room} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {bands.map(({ share, opacity }) => {
        const from = (-0.3 - share / 2) * width;
        const to = (1.3 - share / 2) * width;
        return (
          <Animated.View key={share} style={[styles.band, { width: share * width, opacity }, move(from, to)]}>
            {/* Against the band, so that it stays in place. */}
            <Animated.View style={[styles.content, { width }, move(-from, -to)]}>{children}</Animated.View>
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  band: { position: 'absolute', height: '100%', overflow: 'hidden' },
  content: { height: '100%' },
});
