/*
 * Lays a pressable layer over the page that fades in and out with the timing and colour of the
 * given drawer.
 */
import { TLi18n, translationKeys } from '@framework/i18n';
import { StyleSheet, TouchableWithoutFeedback, View } from 'react-native';
import { browserStyle } from './browser-style';
import { type DrawerComponent, useDrawerOptions } from './drawer';

interface OverlayProps {
  isShown: boolean;
  /** Tells how the overlay looks, also while it goes. */
  drawer?: DrawerComponent;
  onPress: () => void;
}

/** Dims the page beside an open drawer, and takes its touches. */
export function Overlay({ isShown, drawer, onPress }: OverlayProps) {
  const { animationDuration, overlayOpacity, backgroundColor } = useDrawerOptions(drawer);
  // Opacity alone would leave an unseen layer that still catches presses, so visibility changes
  // too. Being in the transition, it turns hidden only when the fade is over.
  const look = browserStyle({
    opacity: isShown ? overlayOpacity : 0,
    visibility: isShown ? 'visible' : 'hidden',
    transitionProperty: 'opacity, visibility',
    transitionDuration: animationDuration,
  });
  return (
    <TouchableWithoutFeedback
      accessibilityRole="button"
      accessibilityLabel={TLi18n.string(translationKeys.tessel.selector.close)}
      onPress={onPress}
    >
      <View style={[StyleSheet.absoluteFill, { backgroundColor }, look]} />
    </TouchableWithoutFeedback>
  );
}
