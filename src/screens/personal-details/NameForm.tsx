/*
 * Edits first and last name together. The entries go to `save` just as the form holds them, so the
 * field names must stay those of the account edit. Both names are sent even if one was changed.
 */
import { Form } from '@platform/form';
import { keys, TLi18n } from '@src/i18n';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { useFormInputs } from '@src/widgets/forms/form-focus';
import { defineSchema, requiredText } from '@src/widgets/forms/rules';
import { useForm } from '@src/widgets/forms/use-form';
import type { DetailsFormProps } from './details-form';
import { SaveButton } from './SaveButton';

const texts = keys.personalDetails;
/**
 * Trimming comes before the check, so a name of nothing but spaces counts as missing.
 */
const schema = defineSchema({ firstName: requiredText().trim(), lastName: requiredText().trim() });

/**
 * A name that the account lacks starts as an empty string, which keeps the inputs controlled and
 * lets the schema ask for it.
 */
export function NameForm({ account: { firstName = '', lastName = '' }, save }: DetailsFormProps) {
  const inputs = useFormInputs('firstName', 'lastName');
  const form = useForm({ initialValues: { firstName, lastName }, schema, onSubmit: save });
  const common = { inputs, required: true, returnKeyType: 'done' } as const;
  return (
    <Form onSubmit={form.submitForm}>
      <FormTextInput
        {...form.textInput('firstName')}
        {...common}
        title={TLi18n.string(texts.firstName)}
        autoComplete="given-name"
        onBlur={() => form.setFieldTouched('lastName')}
      />
      <FormTextInput
        {...form.textInput('lastName')}
        {...common}
        title={TLi18n.string(texts.lastName)}
        autoComplete="family-name"
        onBlur={() => form.setFieldTouched('firstName')}
        onSubmitEditing={form.submitForm}
      />
      <SaveButton form={form} />
    </Form>
  );
}
