import { Form } from '@platform/form';
import { keys, TLi18n } from '@src/i18n';
import { borderRadius } from '@src/theme';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { useFormInputs } from '@src/widgets/forms/form-focus';
import { defineSchema, requiredText } from '@src/widgets/forms/rules';
import { useForm } from '@src/widgets/forms/use-form';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface PromoFormProps {
  /** Stands in the field at first. */
  initialCode: string;
  /** Rejects for a code that the shop doesn't take. */
  onApply: (code: string) => Promise<void>;
  title?: string;
  style?: StyleProp<ViewStyle>;
}

const schema = defineSchema({ promoCode: requiredText().trim() });

export function PromoForm({
  initialCode,
  onApply,
  title = TLi18n.string(keys.promoForm.inputTitle),
  style,
}: PromoFormProps) {
  const inputs = useFormInputs('promoCode');
  const form = useForm({
    initialValues: { promoCode: initialCode },
    schema,
    onSubmit: async ({ promoCode }): Promise<void> => {
      try {
        await onApply(promoCode);
      } catch {
        form.setFieldError('promoCode', TLi18n.string(keys.promoForm.errorMessage));
      }
    },
  });
  const send = () => form.values.promoCode && form.submitForm();
  return (
    <Form onSubmit={send}>
      <FormTextInput
        {...form.textInput('promoCode')}
        inputs={inputs}
        title={title}
        required
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="go"
        onSubmitEditing={send}
        innerButton
        innerButtonText={TLi18n.string(keys.button.apply, { count: 0 }).toUpperCase()}
        innerButtonLoading={form.isSubmitting}
        submitForm={form.submitForm}
        containerStyles={style}
        textInputContainerStyles={styles.box}
      />
    </Form>
  );
}

const styles = StyleSheet.create({ box: { borderWidth: 2, borderRadius: borderRadius.medium } });
