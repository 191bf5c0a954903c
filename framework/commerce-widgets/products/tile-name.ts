import type { AccessibilityProps } from 'react-native';

/** What a screen reader calls a tile. On a phone that is the product's title alone. */
export const tileName = (title: string | undefined, _isTitleShown: boolean): AccessibilityProps => ({
  accessibilityLabel: title,
});
