import { isEmpty } from '@src/common/values';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette, textStyles } from '@src/theme';
import { ButtonSmall } from '@src/widgets/buttons/ButtonSmall';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

interface OrderReviewItemProps {
  title?: string;
  descriptions?: readonly string[];
  /** Shows the button. */
  isEdit?: boolean;
  buttonTitle?: string;
  onPress?: () => void;
  /** The button looks the same beside an error. */
  isStandardButton?: boolean;
  /** Any field in it, even an empty one, marks the row. */
  error?: { errorMessage?: string; renderError?: () => ReactNode };
  style?: StyleProp<ViewStyle>;
  itemContainerStyles?: StyleProp<ViewStyle>;
  optionTextStylesProps?: StyleProp<TextStyle>;
  buttonContainerProps?: StyleProp<ViewStyle>;
  buttonTextProps?: StyleProp<TextStyle>;
  /** These four count beside an error only. */
  errorContainerStyle?: StyleProp<ViewStyle>;
  errorButtonContainerStyle?: StyleProp<ViewStyle>;
  errorButtonTextStyle?: StyleProp<TextStyle>;
  errorTextStyle?: StyleProp<TextStyle>;
}

/** What was chosen for an order, with a button to change it. */
export function OrderReviewItem({
  title,
  descriptions = [],
  isEdit = false,
  buttonTitle,
  onPress,
  isStandardButton = false,
  error = {},
  ...styleProps
}: OrderReviewItemProps) {
  const hasError = !isEmpty(error);
  const isInverted = hasError && !isStandardButton;
  return (
    <View
      // Its button is named like those of the other rows.
      role="group"
      aria-label={title}
      style={[styles.row, styleProps.style, hasError && [styles.faulty, styleProps.errorContainerStyle]]}
    >
      <View style={[styles.line, styleProps.itemContainerStyles]}>
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          {descriptions.map((description, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two lines may read the same
            <Text key={index} style={[styles.description, styleProps.optionTextStylesProps]}>
              {description}
            </Text>
          ))}
        </View>
        {isEdit && (
          <ButtonSmall
            text={buttonTitle || TLi18n.string(keys.orderReviewComponent.edit)}
            activeOpacity={0.7}
            styleContainer={[
              styleProps.buttonContainerProps,
              isInverted && [styles.invertedButton, styleProps.errorButtonContainerStyle],
            ]}
            styleText={[
              styleProps.buttonTextProps,
              isInverted && [styles.invertedText, styleProps.errorButtonTextStyle],
            ]}
            onPress={onPress}
          />
        )}
      </View>
      {error.renderError?.()}
      {Boolean(error.errorMessage) && (
        <Text role="alert" style={[styles.error, styleProps.errorTextStyle]}>
          {error.errorMessage}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingVertical: 18,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
  faulty: { borderWidth: 1, borderColor: palette.textError, borderBottomColor: palette.textError },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  texts: { flexShrink: 1, maxWidth: 226 },
  title: { ...textStyles.common, marginBottom: 3, fontFamily: fonts.ghotamBold, fontSize: 15 },
  description: { ...textStyles.common, color: palette.textSecondary, fontSize: 14 },
  invertedButton: { backgroundColor: palette.textPrimary },
  invertedText: { color: palette.buttonTertiary },
  error: {
    ...textStyles.common,
    marginTop: 7,
    color: palette.textError,
    fontFamily: fonts.ghotamMedium,
    fontSize: 14,
  },
});
