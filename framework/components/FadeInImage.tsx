/*
 * Keeps an image at opacity 0 until it has loaded, then animates it to 1 and passes the load event
 * on to the caller's onLoad.
 */
import { useState } from 'react';
import { Animated, type ImageLoadEvent, type ImageProps } from 'react-native';
import { nativeDriver } from './native-driver';

/** Appears softly once it is loaded. */
export function FadeInImage({ style, onLoad, ...image }: ImageProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  const show = (event: ImageLoadEvent) => {
    Animated.timing(opacity, { toValue: 1, useNativeDriver: nativeDriver }).start();
    onLoad?.(event);
  };
  // The opacity comes last, so it overrides one in the caller's style.
  return <Animated.Image {...image} style={[style, { opacity }]} onLoad={show} />;
}
