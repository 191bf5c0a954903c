import { Loading } from '@framework/components/Loading';
import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

export interface FieldButtonProps {
  innerButton?: boolean;
  innerButtonText?: string;
  innerButtonTextStyle?: StyleProp<TextStyle>;
  innerButtonWrapperStyle?: StyleProp<ViewStyle>;
  /** Shows a spinner in place of the text. Presses don't count meanwhile. */
  innerButtonLoading?: boolean;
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
  innerButtonLoading = false,
  disabled,
  onPress,
}: Props) =>
  innerButton && (
    <Touchable
      aria-busy={innerButtonLoading}
      disabled={disabled}
      style={[styles.button, innerButtonWrapperStyle, disabled && styles.disabled]}
      onPress={innerButtonLoading ? undefined : onPress}
    >
      <BrandText style={[styles.text, innerButtonTextStyle, innerButtonLoading && styles.hidden]}>
        {innerButtonText}
      </BrandText>
      {innerButtonLoading && <Loading color={palette.textPrimary} style={StyleSheet.absoluteFill} />}
    </Touchable>
  );

const styles = StyleSheet.create({
  button: { marginRight: 15, padding: 5 },
  disabled: { opacity: 0.4 },
  text: { color: palette.textPrimary, fontSize: 13 },
  // It keeps the size of the button.
  hidden: { opacity: 0 },
});
