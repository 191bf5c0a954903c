import { Loading } from '@framework/components/Loading';
import { fonts, palette, textStyles } from '@src/theme';
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { Touchable } from './Touchable';

interface ButtonSmallProps {
  text?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Shows a spinner. Presses don't count meanwhile. */
  loading?: boolean;
  activeOpacity?: number;
  styleContainer?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
}

/** A pill beside what it changes. */
export const ButtonSmall = ({
  text,
  onPress,
  disabled,
  loading = false,
  activeOpacity = 0,
  styleContainer,
  styleText,
}: ButtonSmallProps) => (
  <Touchable
    aria-label={text}
    aria-busy={loading}
    disabled={disabled}
    activeOpacity={activeOpacity}
    style={[styles.pill, styleContainer]}
    // Disabled, it would lose the focus of a keyboard.
    onPress={loading ? undefined : onPress}
  >
    <Text style={[styles.text, styleText, loading && styles.hidden]}>{text}</Text>
    {loading && <Loading color={palette.textPrimary} style={StyleSheet.absoluteFill} />}
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 50,
    backgroundColor: palette.systemBackgroundSecondary,
  },
  text: {
    ...textStyles.common,
    fontFamily: fonts.ghotamMedium,
    fontSize: 13,
    textAlign: 'center',
    textTransform: 'capitalize',
  },
  // It keeps the size of the pill.
  hidden: { opacity: 0 },
});
