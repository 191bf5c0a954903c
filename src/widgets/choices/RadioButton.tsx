import { RadioMark } from '@framework/components/selector/RadioMark';
import { palette } from '@src/theme';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface RadioButtonProps {
  active?: boolean;
  styleContainer?: StyleProp<ViewStyle>;
  styleCircle?: StyleProp<ViewStyle>;
}

/** The mark of a row that can be chosen. It takes no presses itself. */
export const RadioButton = ({ active = false, styleContainer, styleCircle }: RadioButtonProps) => (
  <RadioMark active={active} style={[styles.ring, styleContainer]} dotStyle={[styles.dot, styleCircle]} />
);

const styles = StyleSheet.create({
  ring: { borderColor: palette.systemBackgroundPopover, backgroundColor: palette.systemBackgroundPrimary },
  dot: { backgroundColor: palette.systemBackgroundPopover },
});
