/*
 * Draws an error icon with the translated sold-out text, or nothing at all while hidden.
 */
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { Icon } from '@src/widgets/Icon';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

interface OutOfStockAlertProps {
  /**
   * Counts as true when left out, so the owner has to pass false to show the note.
   */
  hidden?: boolean;
  /**
   * Comes after the row's own style, so a marginTop given here replaces the 8.
   */
  style?: StyleProp<ViewStyle>;
}

/** Says that what was chosen is sold out. */
export function OutOfStockAlert({ hidden = true, style }: OutOfStockAlertProps) {
  if (hidden) return null;
  return (
    <View style={[styles.row, style]}>
      <Icon icon="error" size={16} />
      <Text style={styles.text}>{TLi18n.string(keys.pdp.outOfStock)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  text: { color: palette.textError, fontFamily: fonts.ghotamMedium, fontSize: 14, lineHeight: 20 },
});
