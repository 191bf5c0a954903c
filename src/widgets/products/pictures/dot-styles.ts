import { palette } from '@src/theme';
import { StyleSheet } from 'react-native';

/** The marks of the pages below or on a picture. */
export const dotStyles = StyleSheet.create({
  dot: {
    width: 6,
    height: 6,
    marginVertical: 1,
    marginHorizontal: 2,
    backgroundColor: palette.iconTertiary,
    opacity: 0.5,
  },
  current: { width: 8, height: 8, marginVertical: 0, backgroundColor: palette.iconPrimary, opacity: 1 },
});
