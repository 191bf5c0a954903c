/*
 * Flattens a box's own least sizes under what toldSize returns, and compares the merged style with
 * what the owner told.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { toldSize } from './told-size';

// In the last row the owner's minHeight of 30 wins over the 0 that toldSize adds, because the
// owner's style comes after it.
test.each<[ViewStyle, ViewStyle]>([
  [{ height: 24 }, { minHeight: 0, minWidth: 120 }],
  [{ width: 80 }, { minHeight: 38, minWidth: 0 }],
  [
    { height: 'auto', padding: 2 },
    { minHeight: 38, minWidth: 120 },
  ],
  [
    { height: 24, minHeight: 30 },
    { minHeight: 30, minWidth: 120 },
  ],
])('with %j, a box that grows is at least %j', (told, least) => {
  const own = { minHeight: 38, minWidth: 120 };
  expect(StyleSheet.flatten([own, toldSize([told, undefined])])).toEqual({ ...told, ...least });
});
