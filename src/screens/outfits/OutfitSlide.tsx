/*
 * Wraps a carousel place and animates its opacity and scale when it enters or leaves the middle.
 */
import { useTransition } from '@framework/components/layers/use-transition';
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';

/**
 * Both looks are constants because the effect compares them by identity; objects made anew while
 * rendering would restart the animation.
 */
const inTheMiddle = { opacity: 1, scale: 1 };
const aside = { opacity: 0.5, scale: 0.7 };

interface OutfitSlideProps {
  isInTheMiddle: boolean;
  height: number;
  children: ReactNode;
}

/** A place in a row. It comes forward while it is in the middle. */
export function OutfitSlide({ isInTheMiddle, height, children }: OutfitSlideProps) {
  const look = isInTheMiddle ? inTheMiddle : aside;
  const transition = useTransition(look);
  const drawn = useRef(look);
  useEffect(() => {
    // The ref starts with the first look, so a new slide appears without moving.
    if (drawn.current === look) return;
    drawn.current = look;
    transition.moveTo(look, { duration: 150 });
  }, [transition, look]);
  return <Animated.View style={[styles.slide, { height }, transition.style]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ slide: { justifyContent: 'center' } });
