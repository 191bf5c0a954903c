/*
 * Edits the customer's birthday as a picked month and a typed day and year. The stored date is
 * split into three strings, birthdaySchema judges them, and a submit joins them again before
 * `save` gets the birthday alone. With "1990-06-04" stored, the form starts from day "4", month
 * "5" and year "1990"; typing 30 as the day saves "1990-06-30".
 */
import { Form } from '@platform/form';
import { keys, TLi18n } from '@src/i18n';
import { FormPicker } from '@src/widgets/forms/FormPicker';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { useFormInputs } from '@src/widgets/forms/form-focus';
import { useForm } from '@src/widgets/forms/use-form';
import { StyleSheet, View } from 'react-native';
import { birthdaySchema, initializeBirthday, monthItems, toBirthday } from './birthday';
import type { DetailsFormProps } from './details-form';
import { SaveButton } from './SaveButton';

const text = TLi18n.string;
const texts = keys.personalDetails;

export function BirthdayForm({ account, save }: DetailsFormProps) {
  // Only the typed fields are registered; the month has a picker.
  const inputs = useFormInputs('day', 'year');
  const form = useForm({
    initialValues: initializeBirthday(account.birthday),
    schema: birthdaySchema,
    onSubmit: (entries) => save({ birthday: toBirthday(entries) }),
  });
  // Spread after the form's own props, so it wins where both name the same one. `as const` keeps
  // 'number-pad' and 'done' as literal types instead of plain strings.
  const common = {
    inputs,
    required: true,
    disabledValidateOnTouch: true,
    keyboardType: 'number-pad',
    returnKeyType: 'done',
    containerStyles: styles.half,
  } as const;
  return (
    <Form onSubmit={form.submitForm}>
      <FormPicker
        {...form.picker('month')}
        items={monthItems}
        title={text(texts.month)}
        required
        disabledValidateOnTouch
        toggleAfterChange
      />
      <View style={styles.row}>
        <FormTextInput {...form.textInput('day')} {...common} title={text(texts.day)} />
        <FormTextInput
          {...form.textInput('year')}
          {...common}
          title={text(texts.year)}
          onSubmitEditing={form.submitForm}
        />
      </View>
      <SaveButton form={form} />
    </Form>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 20 }, half: { flex: 1 } });
