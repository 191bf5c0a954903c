/*
 * Lays out a header, the choices passed as children and up to three buttons below them. It holds
 * no state: the caller keeps the pending choices and decides in the callbacks what clearing,
 * cancelling, applying or closing does to them.
 */
import { ScreenFrame } from '@framework/components/ScreenFrame';
import { palette } from '@src/theme';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { ModalHeader } from '@src/widgets/frame/ModalHeader';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

/**
 * One button. Leaving out the whole action leaves out the button.
 */
interface Action {
  text: string;
  onPress: () => void;
  /**
   * Passed on for `apply` alone; the other two buttons don't receive it.
   */
  disabled?: boolean;
  /**
   * Comes last in the button's style list, so it wins over the sheet's own margins.
   */
  style?: StyleProp<ViewStyle>;
}

interface ChoiceSheetProps {
  title: string;
  /** From the values of one filter back to the list of filters. */
  onBack?: () => void;
  /**
   * Called from the header. It is separate from `cancel`, and neither calls the other, so a caller
   * that wants both to drop the choices has to do so in both.
   */
  onClose: () => void;
  /** Takes back every choice. */
  clear?: Action;
  cancel?: Action;
  apply?: Action;
  headerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A screen of choices that count only once they are applied. It has those of the three buttons that it is given. */
export const ChoiceSheet = ({
  title,
  onBack,
  onClose,
  clear,
  cancel,
  apply,
  headerStyle,
  titleStyle,
  children,
}: ChoiceSheetProps) => (
  <ScreenFrame
    isInSafeArea
    style={styles.sheet}
    top={
      <ModalHeader
        title={title}
        onBack={onBack}
        onClose={onClose}
        containerStyle={headerStyle}
        titleStyle={titleStyle}
      />
    }
  >
    <View style={styles.choices}>{children}</View>
    {clear && (
      <CTAButton
        type={CTAButtonTypes.underline}
        text={clear.text}
        handleOnPress={clear.onPress}
        style={[styles.clear, clear.style]}
        styleText={styles.clearText}
      />
    )}
    {cancel && (
      <CTAButton
        type={CTAButtonTypes.secondary}
        text={cancel.text}
        handleOnPress={cancel.onPress}
        style={[styles.button, cancel.style]}
      />
    )}
    {apply && (
      <CTAButton
        text={apply.text}
        disabled={apply.disabled}
        handleOnPress={apply.onPress}
        style={[styles.button, apply.style]}
      />
    )}
  </ScreenFrame>
);

/**
 * With `flex: 1` the choices take the height that the buttons leave, and they keep it when there
 * are no children.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: palette.systemBackgroundPrimary },
  choices: { flex: 1 },
  clear: { minHeight: 22, marginTop: 15, marginBottom: 30 },
  clearText: { color: palette.textPrimary, fontSize: 15, lineHeight: 22 },
  button: { marginHorizontal: 20, marginBottom: 15 },
});
