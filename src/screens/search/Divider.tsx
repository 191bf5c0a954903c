/*
 * Draws a thin horizontal line with equal space above and below it, to part sections.
 */
import { palette } from '@src/theme';
import { StyleSheet, View } from 'react-native';

export const Divider = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { marginVertical: 10, borderTopWidth: 1, borderTopColor: palette.systemBackgroundSecondary },
});
