import type { SamePort } from '@platform/port';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

export type Port = SamePort<typeof import('./MovingLight'), typeof import('./MovingLight.web')>;

// The types lack what browsers alone know.
const softEdges = { maskImage: 'linear-gradient(to right, transparent, black, transparent)' } as ViewStyle;

/** The browser moves it by itself, however busy the page is. */
const move = (from: string, to: string) =>
  ({
    animationKeyframes: {
      from: { transform: `translateX(${from})` },
      to: { transform: `translateX(${to})` },
    },
    animationDuration: '1.5s',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  }) as ViewStyle;

export const MovingLight = ({ children }: { children: ReactNode }) => (
  <View style={styles.room}>
    <View style={styles.band}>
      <View style={styles.content}>{children}</View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  room: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  band: { width: '50%', height: '100%', overflow: 'hidden', ...softEdges, ...move('-100%', '200%') },
  // Against the band, so that it stays in place.
  content: { width: '200%', height: '100%', ...move('50%', '-100%') },
});
