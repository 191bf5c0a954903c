/*
 * Draws the save button that the forms for personal details share, taking its disabled, loading
 * and press behaviour from the form passed in.
 */
import { keys, TLi18n } from '@src/i18n';
import { palette } from '@src/theme';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import type { useForm } from '@src/widgets/forms/use-form';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface SaveButtonProps {
  /**
   * Picking just these three keeps the types of a form's values out, so forms with different
   * fields fit.
   */
  form: Pick<ReturnType<typeof useForm>, 'isValid' | 'isSubmitting' | 'submitForm'>;
  style?: StyleProp<ViewStyle>;
}

/** Sends the form. It can't be pressed while something in there is known to be wrong. */
export const SaveButton = ({ form, style }: SaveButtonProps) => (
  <CTAButton
    text={TLi18n.string(keys.personalDetails.buttonTitle)}
    disabled={!form.isValid}
    forceLoading={form.isSubmitting}
    style={[!form.isValid && styles.inactive, style]}
    handleOnPress={form.submitForm}
  />
);

const styles = StyleSheet.create({
  inactive: { borderColor: palette.buttonInactive, backgroundColor: palette.buttonInactive },
});
