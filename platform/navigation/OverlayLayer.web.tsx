import { columnStyle } from '@platform/app-window';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import type { OverlayLayerProps } from './OverlayLayer';

/** Modals stand at the end of the page's body, and so does this layer, with a higher place than theirs. */
export function OverlayLayer({ children }: OverlayLayerProps) {
  return createPortal(<View style={styles.layer}>{children}</View>, document.body);
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    ...columnStyle,
    // The types know the positions of phones only.
    position: 'fixed' as 'absolute',
    zIndex: 10_000,
    pointerEvents: 'box-none',
  },
});
