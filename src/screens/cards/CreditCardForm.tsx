/*
 * Draws the fields of a payment card and parts two of them, the number and the expiry, while they
 * are typed. The entries live in the `form` that is passed in, and each keystroke goes back to it
 * through `setFieldValue`. The form therefore holds the number with its spaces, which
 * `denormalizeCard` takes out before saving.
 */
import { keys, TLi18n } from '@src/i18n';
import { assetsImages } from '@src/theme';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { useFormInputs } from '@src/widgets/forms/form-focus';
import { StyleSheet, View } from 'react-native';
import { formatCardNumber, formatExpiry, getCardLogo } from './card-model';
import type { CardFormState } from './use-add-payment';

interface CreditCardFormProps {
  form: CardFormState;
  /** Of a saved card: its logo shows until the number tells another. */
  cardType?: string;
}

const { inputTitles } = keys;
const text = TLi18n.string;

/** Asks for a payment card. */
export function CreditCardForm({ form, cardType }: CreditCardFormProps) {
  const inputs = useFormInputs('name', 'cardNumber', 'expDate', 'securityCode');
  const common = { inputs, required: true, returnKeyType: 'done' } as const;
  // Worked out anew at each render, so the logo follows the typing. A number whose brand has no
  // logo shows none, even if `cardType` has one.
  const logo = getCardLogo({ value: form.values.cardNumber, type: cardType });

  /** A text field that parts what is typed. */
  const partedInput = (name: 'cardNumber' | 'expDate', format: (typed: string) => string) => {
    const field = form.textInput(name);
    // The two handlers come after `...field` so that they win over any it has under these names.
    return {
      ...field,
      setFormikField: (_: string, typed: string) => {
        // A correction further ahead waits until the shopper leaves: the cursor would jump to the end.
        const isAtEnd = typed.startsWith(field.value) || field.value.startsWith(typed);
        // From "4111", typing a 1 gives "41111", stored as "4111 1"; deleting it again gives "4111
        // ", stored as "4111". If "4111 1111" becomes "411 1111", neither text starts with the
        // other, so it is stored as typed.
        form.setFieldValue(name, isAtEnd ? format(typed) : typed);
      },
      // Catches up on such a correction: "411 1111" becomes "4111 111".
      onBlur: () => form.setFieldValue(name, format(field.value)),
    };
  };

  // The 19 characters allowed for the number are sixteen digits and the three spaces between their
  // groups.
  return (
    <>
      <FormTextInput
        {...form.textInput('name')}
        {...common}
        title={text(inputTitles.cardName)}
        autoComplete="name"
      />
      <FormTextInput
        {...partedInput('cardNumber', formatCardNumber)}
        {...common}
        title={text(inputTitles.cardNumber)}
        autoComplete="cc-number"
        autoCorrect={false}
        inputMode="numeric"
        maxLength={19}
        iconUrl={logo && assetsImages[logo.icon]}
        imageStyles={styles.logo}
      />
      <View style={styles.row}>
        <FormTextInput
          {...partedInput('expDate', formatExpiry)}
          {...common}
          title={text(inputTitles.expDate)}
          autoComplete="cc-exp"
          inputMode="numeric"
          containerStyles={styles.half}
        />
        <FormTextInput
          {...form.textInput('securityCode')}
          {...common}
          title={text(inputTitles.securityCode)}
          autoComplete="cc-csc"
          autoCorrect={false}
          inputMode="numeric"
          secureTextEntry
          maxLength={4}
          containerStyles={styles.half}
          onSubmitEditing={form.submitForm}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  logo: { width: 32, height: 21 },
  row: { flexDirection: 'row', gap: 20 },
  half: { flex: 1 },
});
