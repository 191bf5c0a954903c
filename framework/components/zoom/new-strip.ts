/*
 * Holds the place, the scale and the opacity of the zoomed strip as animated values, and hands out
 * styles bound to them. Views with these styles follow `put`, which jumps, and `move`, which
 * animates all three together, without being drawn anew by React.
 */
import { Animated, Easing } from 'react-native';
import type { StripPlace } from './zoom-moves';

type Motion = (
  value: Animated.Value | Animated.ValueXY,
  toValue: number | { x: number; y: number },
) => Animated.CompositeAnimation;

/**
 * Covers most of the way early and then settles slowly.
 */
const pagingCurve = Easing.bezier(0.2833, 0.99, 0.31833, 0.99);

const motions = {
  spring: (value, toValue) => Animated.spring(value, { toValue, useNativeDriver: false }),
  turn: (value, toValue) => Animated.timing(value, { toValue, easing: pagingCurve, useNativeDriver: false }),
  shrink: (value, toValue) => Animated.timing(value, { toValue, duration: 250, useNativeDriver: false }),
} satisfies Record<string, Motion>;

/** The strip with the zoomed pictures, and how clearly all around it is seen. */
export function newStrip() {
  const position = new Animated.ValueXY();
  const size = new Animated.Value(1);
  const openScale = new Animated.Value(0);
  // The translation stands before the scale, so x and y remain points of the window however small
  // the strip is.
  return {
    sizeStyle: { transform: [...position.getTranslateTransform(), { scale: size }] },
    opacityStyle: { opacity: openScale },
    put({ x, y, scale }: StripPlace, opacity: number) {
      // Setting a value stops the animation that runs on it, so a `move` under way resolves to
      // false.
      position.setValue({ x, y });
      size.setValue(scale);
      openScale.setValue(opacity);
    },
    /** Tells whether it got there: a finger or another move may have come between. */
    move: (motion: keyof typeof motions, { x, y, scale }: StripPlace, opacity: number) =>
      new Promise<boolean>((resolve) => {
        const move = motions[motion];
        const moves = [move(position, { x, y }), move(size, scale), move(openScale, opacity)];
        // If one of the three is stopped, the others stop with it, and none counts as finished.
        Animated.parallel(moves).start(({ finished }) => resolve(finished));
      }),
  };
}
