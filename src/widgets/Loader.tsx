/*
 * Draws a spinner picture chosen by type and turns it for as long as it is mounted. One animated
 * value runs from 0 to 1 each second and is mapped to an angle, so the turning itself needs no
 * re-render.
 */
import { nativeDriver } from '@framework/components/native-driver';
import { assetsImages } from '@src/theme';
import { memo, useEffect, useState } from 'react';
import { Animated, Easing, type ImageSourcePropType } from 'react-native';

export enum SpinnerType {
  white,
  black,
  custom,
}

export interface LoaderProps {
  typeSpinner?: SpinnerType;
  /** Of the type `custom`, which draws nothing without it. */
  customIconSpinner?: ImageSourcePropType;
}

/** A picture that turns without end. */
export const Loader = memo(function Loader({
  typeSpinner = SpinnerType.white,
  customIconSpinner,
}: LoaderProps) {
  // The lazy initialiser makes the value once; a new one per render would restart the effect and
  // the turn.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Linear easing keeps the speed even across the seam, where 360deg gives way to 0deg unseen.
    const round = { toValue: 1, duration: 1000, easing: Easing.linear, useNativeDriver: nativeDriver };
    const loop = Animated.loop(Animated.timing(turn, round));
    loop.start();
    return () => loop.stop();
  }, [turn]);

  const pictures = {
    [SpinnerType.white]: assetsImages.loaderWhite,
    [SpinnerType.black]: assetsImages.loaderBlack,
    [SpinnerType.custom]: customIconSpinner,
  };
  const picture = pictures[typeSpinner];
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return picture ? <Animated.Image source={picture} style={{ transform: [{ rotate }] }} /> : null;
});
