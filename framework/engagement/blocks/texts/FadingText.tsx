/*
 * Shows an animated text that fades in once it is mounted.
 */
import { useTransition } from '@framework/components/layers/use-transition';
import { type ComponentProps, useEffect } from 'react';
import { Animated } from 'react-native';

/** A text that comes softly. */
export function FadingText({ style, ...text }: ComponentProps<typeof Animated.Text>) {
  const transition = useTransition({ opacity: 0 });
  // What moveTo returns goes to React as the cleanup of the effect.
  useEffect(
    () => transition.moveTo({ opacity: 1 }, { delay: 250, duration: 400, easing: 'ease-out' }),
    [transition],
  );
  // The moving opacity comes last and wins over one in style.
  return <Animated.Text {...text} style={[style, transition.style]} />;
}
