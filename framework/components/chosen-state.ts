import type { AccessibilityProps } from 'react-native';

/** Lets a screen reader tell whether the value that a button stands for is chosen. */
export const chosenState = (chosen: boolean): AccessibilityProps => ({
  accessibilityState: { selected: chosen },
});
