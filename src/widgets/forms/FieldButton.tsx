import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/Touchable';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

export interface FieldButtonProps {
  innerButton?: boolean;
  innerButtonText?: string;
  innerButtonTextStyle?: StyleProp<TextStyle>;
  innerButtonWrapperStyle?: StyleProp<ViewStyle>;
}

interface Props extends FieldButtonProps {
  disabled: boolean;
  onPress: () => void;
}

/** A text button at the end of a field. */
export const FieldButton = ({
  innerButton,
  innerButtonText,
  innerButtonTextStyle,
  innerButtonWrapperStyle,
  disabled,
  onPress,
}: Props) =>
  innerButton && (
    <Touchable
      disabled={disabled}
      style={[styles.button, innerButtonWrapperStyle, disabled && styles.disabled]}
      onPress={onPress}
    >
      <BrandText style={[styles.text, innerButtonTextStyle]}>{innerButtonText}</BrandText>
    </Touchable>
  );

const styles = StyleSheet.create({
  button: { marginRight: 15, padding: 5 },
  disabled: { opacity: 0.4 },
  text: { color: palette.textPrimary, fontSize: 13 },
});
