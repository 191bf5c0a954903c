import { describeField } from '@framework/components/forms/describe-field';
import { useAnnouncement } from '@framework/components/use-announcement';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, fonts, palette, textStyles } from '@src/theme';
import { type ReactNode, useId } from 'react';
import {
  type AccessibilityProps,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

/** What every field of a form takes. */
export interface FieldFrameProps {
  title?: string;
  /** Follows the title in its line. */
  secondaryTitleText?: string;
  /** Puts a mark before the title. */
  required?: boolean;
  requiredSymbol?: string;
  /** Shown once the field is touched. */
  errorsMessage?: string;
  touched?: boolean;
  /** Shows the error at once. */
  disabledValidateOnTouch?: boolean;
  errorIcon?: ImageSourcePropType;
  containerStyles?: StyleProp<ViewStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  titleStyles?: StyleProp<TextStyle>;
  requiredSymbolStyles?: StyleProp<TextStyle>;
  errorContainer?: StyleProp<ViewStyle>;
  errorMessageStyle?: StyleProp<TextStyle>;
}

interface Props extends FieldFrameProps {
  /** The shopper is in the field. */
  isActive: boolean;
  boxStyle?: StyleProp<ViewStyle>;
  boxErrorStyle?: StyleProp<ViewStyle>;
  /** Draws the field itself, which takes the given props to be read out with its title and its error. */
  children: (description: AccessibilityProps) => ReactNode;
}

/** The title above a field, the box around it and the error below. */
export function FieldFrame({
  title,
  secondaryTitleText = '',
  required = false,
  requiredSymbol = TLi18n.string(keys.inputTitles.required),
  errorsMessage,
  touched = false,
  disabledValidateOnTouch = false,
  errorIcon = assetsImages.error,
  isActive,
  boxStyle,
  boxErrorStyle,
  children,
  ...styleProps
}: Props) {
  const errorId = useId();
  const label = title && `${title}${secondaryTitleText}`;
  const error = ((touched || disabledValidateOnTouch) && errorsMessage) || undefined;
  useAnnouncement(error);
  // It grows outwards, so that nothing moves.
  const growth = Number(isActive) + Number(error !== undefined);
  const { borderWidth = 1 } = StyleSheet.flatten(boxStyle) ?? {};
  return (
    <View style={[styles.container, error && styles.faultyContainer, styleProps.containerStyles]}>
      {Boolean(label) && (
        <View style={[styles.titleLine, styleProps.titleContainerStyle]}>
          {required && (
            <Text style={[styles.requiredSymbol, styleProps.requiredSymbolStyles, error && styles.faulty]}>
              {requiredSymbol}
            </Text>
          )}
          <Text style={[styles.title, styleProps.titleStyles, error && styles.faulty]}>{label}</Text>
        </View>
      )}
      <View
        style={[
          styles.box,
          boxStyle,
          growth > 0 && { borderWidth: borderWidth + growth, margin: -growth },
          error && [styles.faultyBox, boxErrorStyle],
        ]}
      >
        {children(describeField({ label, required, error, errorId }))}
      </View>
      {error && (
        <View id={errorId} role="alert" style={[styles.errorLine, styleProps.errorContainer]}>
          <Image source={errorIcon} resizeMode="contain" style={styles.errorIcon} />
          <Text style={[styles.error, styleProps.errorMessageStyle]}>{error}</Text>
        </View>
      )}
    </View>
  );
}

/** Of the text in the box. */
export const fieldText: TextStyle = {
  ...textStyles.common,
  paddingVertical: 17.5,
  paddingHorizontal: 20,
  fontFamily: fonts.ghotamMedium,
  fontSize: 17,
  lineHeight: 18,
};

const MARGIN = 28;
const errorSize = { marginTop: 3, lineHeight: 16 };

const styles = StyleSheet.create({
  container: { marginBottom: MARGIN },
  // The error takes its room from the margin. A button below would else escape the press by which the field was left.
  faultyContainer: { marginBottom: MARGIN - errorSize.marginTop - errorSize.lineHeight },
  titleLine: { flexDirection: 'row', marginBottom: 4 },
  requiredSymbol: { ...textStyles.common, top: -4, marginRight: 1, fontSize: 10, lineHeight: 13 },
  // Higher than its place: phones cut off what hangs out of a line, such as the tail of a "g".
  title: { ...textStyles.common, flexShrink: 1, marginVertical: -2, fontSize: 13, lineHeight: 17 },
  faulty: { color: palette.textError },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: palette.fieldActiveStroke,
    backgroundColor: palette.fieldBackground,
  },
  faultyBox: { borderColor: palette.textError },
  errorLine: { flexDirection: 'row', alignItems: 'center', marginTop: errorSize.marginTop },
  errorIcon: { width: 12, height: 12, marginRight: 5 },
  error: {
    ...textStyles.common,
    flexShrink: 1,
    color: palette.textError,
    fontSize: 13,
    lineHeight: errorSize.lineHeight,
  },
});
