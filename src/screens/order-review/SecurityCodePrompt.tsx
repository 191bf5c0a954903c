/*
 * Shows a form of one field that submits both on blur and on the keyboard's submit key. The code
 * stays in the form: onEnter takes no argument, so the parent learns only that one was entered.
 */
import { keys, TLi18n } from '@src/i18n';
import { assetsImages } from '@src/theme';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { defineSchema, regexSchemaPresets } from '@src/widgets/forms/rules';
import { useForm } from '@src/widgets/forms/use-form';
import { StyleSheet } from 'react-native';

const schema = defineSchema({ cvv: regexSchemaPresets().cvv });

/** Asks for the code of a saved card, which isn't kept. It counts as entered once the shopper leaves the field. */
export function SecurityCodePrompt({ onEnter }: { onEnter: () => void }) {
  const form = useForm({ initialValues: { cvv: '' }, schema, onSubmit: onEnter });
  // Spread first below, so that the props after it win, above all the onBlur that submits. Until
  // the field has a message of its own, the request to enter the code is shown.
  const field = form.textInput('cvv');
  return (
    <FormTextInput
      {...field}
      title={TLi18n.string(keys.orderReviewComponent.secureCode)}
      errorsMessage={field.errorsMessage ?? TLi18n.string(keys.errors.pleaseEnterSecurCode)}
      disabledValidateOnTouch
      autoComplete="cc-csc"
      inputMode="numeric"
      maxLength={4}
      iconUrl={assetsImages.help}
      containerStyles={styles.prompt}
      titleContainerStyle={styles.title}
      textInputContainerStyles={styles.box}
      errorContainer={styles.error}
      onBlur={form.submitForm}
      onSubmitEditing={form.submitForm}
    />
  );
}

/**
 * The title fills the first line, so the field wraps below it and the error takes the width that
 * is left.
 */
const styles = StyleSheet.create({
  // The error stands beside the field.
  prompt: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginTop: 18, marginBottom: 0 },
  title: { width: '100%' },
  box: { width: 140 },
  error: { flex: 1, marginLeft: 14 },
});
