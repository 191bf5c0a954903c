import { keys, TLi18n } from '@src/i18n';
import { FormDatePicker } from '@src/widgets/forms/FormDatePicker';
import { FormPicker } from '@src/widgets/forms/FormPicker';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { useFormInputs } from '@src/widgets/forms/form-focus';
import { hours } from '@src/widgets/forms/form-options';
import type { useForm } from '@src/widgets/forms/use-form';
import type { Recipient } from './recipient';

const text = TLi18n.string;
const { giftCard } = keys;

/** Asks who gets a digital gift card, from whom and when. */
export function GiftCardForm({ form }: { form: ReturnType<typeof useForm<Recipient>> }) {
  const inputs = useFormInputs('recipientsName', 'recipientsEmail', 'fromName', 'personalMessage');
  const common = { inputs, maxLength: 100, returnKeyType: 'done' } as const;
  /** What only has to be there is right as soon as it is. All else is judged again at the next submit. */
  const errorWhileEmpty = (name: 'recipientsName' | 'timeZone') =>
    form.values[name].trim() ? undefined : form.errors[name];
  return (
    <>
      <FormTextInput
        {...form.textInput('recipientsName')}
        {...common}
        errorsMessage={errorWhileEmpty('recipientsName')}
        title={text(giftCard.name)}
        required
      />
      <FormTextInput
        {...form.textInput('recipientsEmail')}
        {...common}
        title={text(giftCard.email)}
        required
        keyboardType="email-address"
        autoCapitalize="none"
      />
      <FormTextInput {...form.textInput('fromName')} {...common} title={text(giftCard.fromName)} />
      <FormTextInput
        {...form.textInput('personalMessage')}
        {...common}
        title={text(giftCard.personalMessage)}
      />
      <FormDatePicker {...form.picker('date')} title={text(giftCard.date)} required />
      <FormPicker
        {...form.picker('timeZone')}
        errorsMessage={errorWhileEmpty('timeZone')}
        items={hours}
        title={text(giftCard.time)}
        required
      />
    </>
  );
}
