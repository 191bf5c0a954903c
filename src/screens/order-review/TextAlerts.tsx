/*
 * Asks for a phone number and passes it to onSignUp. The button inside the field and the
 * keyboard's submit key are both given the form's submitForm, so they take the same path to
 * onSubmit.
 */
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { PhoneInput } from '@src/widgets/forms/PhoneInput';
import { defineSchema, regexSchemaPresets } from '@src/widgets/forms/rules';
import { useForm } from '@src/widgets/forms/use-form';
import { StyleSheet, View } from 'react-native';

interface TextAlertsProps {
  /** Gets the phone number. */
  onSignUp?: (phoneNumber: string) => unknown;
}

const texts = keys.orderConfirmation;

const schema = defineSchema({ phoneNumber: regexSchemaPresets().phone2 });

/** Lets the shopper sign up for messages about the way of their order. */
export function TextAlerts({ onSignUp }: TextAlertsProps) {
  // The handler refers to form inside its own declaration, which works because it runs only on a
  // later submit, when the constant is set.
  const form = useForm({
    initialValues: { phoneNumber: '' },
    schema,
    onSubmit: async ({ phoneNumber }) => {
      // Waited for, so that the field is cleared only once the sign-up has succeeded. If it
      // rejects, the reset is skipped and the number stays to be sent again; without onSignUp the
      // field is cleared straight away.
      await onSignUp?.(phoneNumber);
      form.resetForm();
    },
  });
  return (
    <View style={styles.block}>
      <BrandText role="heading" style={styles.title}>
        {TLi18n.string(texts.signUpBlockTitle)}
      </BrandText>
      <BrandText style={styles.description}>{TLi18n.string(texts.signUpBlockSubTitle)}</BrandText>
      <PhoneInput
        {...form.textInput('phoneNumber')}
        title={TLi18n.string(texts.textInputTitle)}
        innerButton
        innerButtonText={TLi18n.string(texts.innerButtonText)}
        innerButtonWrapperStyle={styles.button}
        submitForm={form.submitForm}
        onSubmitEditing={form.submitForm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    marginHorizontal: 20,
    marginBottom: 50,
    paddingTop: 70,
    paddingBottom: 22,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
  title: { marginBottom: 10, fontFamily: fonts.ghotamMedium, fontSize: 23, lineHeight: 30 },
  description: { marginBottom: 25, fontSize: 14, lineHeight: 20 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 95,
    height: 31,
    marginRight: 9,
    borderRadius: 100,
    backgroundColor: palette.systemBackgroundBanner,
  },
});
