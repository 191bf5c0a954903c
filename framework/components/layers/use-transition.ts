import { useEffect, useState } from 'react';
import { Animated, Easing, type EasingFunction } from 'react-native';

/** Where a view stands and how it looks. */
interface Look {
  opacity: number;
  translateX: number;
  translateY: number;
  scale: number;
  height: number;
}

const easings = {
  linear: Easing.linear,
  'ease-out': Easing.out(Easing.ease),
  'ease-out-cubic': Easing.out(Easing.cubic),
  'ease-in-out-back': Easing.inOut(Easing.back(1.7)),
  'ease-in-out-quart': Easing.inOut(Easing.poly(4)),
} satisfies Record<string, EasingFunction>;

interface Move {
  /** Milliseconds. */
  duration: number;
  easing?: keyof typeof easings;
  delay?: number;
}

function newTransition(start: Partial<Look>) {
  const values = new Map(Object.entries(start).map(([name, value]) => [name, new Animated.Value(value)]));
  const animated = (names: string[]) =>
    names.flatMap((name) => (values.has(name) ? [{ [name]: values.get(name) }] : []));
  return {
    /** Of an animated view. */
    style: Object.assign(
      { transform: animated(['translateX', 'translateY', 'scale']) },
      ...animated(['opacity', 'height']),
    ),
    /** Only what the start has told of can change. */
    moveTo(look: Partial<Look>, { duration, easing = 'linear', delay = 0 }: Move) {
      const moves = Object.entries(look).flatMap(([name, toValue]) => {
        const value = values.get(name);
        // Heights can't be animated beside the script.
        const options = { toValue, duration, delay, easing: easings[easing], useNativeDriver: false };
        return value ? [Animated.timing(value, options)] : [];
      });
      Animated.parallel(moves).start();
    },
    stop() {
      for (const value of values.values()) value.stopAnimation();
    },
  };
}

export type Transition = ReturnType<typeof newTransition>;

/** Moves an animated view from one look to the next. */
export function useTransition(start: Partial<Look>): Transition {
  const [transition] = useState(() => newTransition(start));
  useEffect(() => transition.stop, [transition]);
  return transition;
}
