import { barStyle } from '@platform/navigation';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TitleText } from './TitleText';

interface HeaderRowProps {
  /** A text becomes the title; a view is drawn as it is. */
  children?: ReactNode;
  left?: ReactNode;
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The bar of a screen that hides the native one. Its title stays in the middle whatever stands beside it. */
export const HeaderRow = ({ children, left, right, style }: HeaderRowProps) => (
  <View style={[styles.row, style]}>
    <View style={styles.side}>{left}</View>
    {typeof children === 'string' ? <TitleText numberOfLines={1}>{children}</TitleText> : children}
    <View style={[styles.side, styles.right]}>{right}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { ...barStyle, gap: 10, paddingHorizontal: 20 },
  side: { flexGrow: 1, flexBasis: 0, minWidth: 24, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
});
