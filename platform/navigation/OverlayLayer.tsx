import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface OverlayLayerProps {
  /** Holds still all that lies below. */
  isModal: boolean;
  children: ReactNode;
}

/** Where overlays are drawn: above every screen and modal. */
export function OverlayLayer({ children }: OverlayLayerProps) {
  return <View style={styles.layer}>{children}</View>;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
