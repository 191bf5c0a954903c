import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Where overlays are drawn: above every screen and modal. */
export function OverlayLayer({ children }: { children: ReactNode }) {
  return <View style={styles.layer}>{children}</View>;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
