import { keys, TLi18n } from '@src/i18n';
import { BrandText } from '@src/widgets/BrandText';
import { ToggleSwitch } from '@src/widgets/choices/ToggleSwitch';
import { FormPicker } from '@src/widgets/forms/FormPicker';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { PhoneInput } from '@src/widgets/forms/PhoneInput';
import { StyleSheet, View } from 'react-native';
import { getCountries } from './countries';
import { LookupEntry } from './LookupEntry';
import { ManualEntry } from './ManualEntry';
import type { AddressFormState } from './use-address-form';

interface AddressFormProps {
  form: AddressFormState;
  /** The customer can't choose whether the address is their primary one. */
  isPrimaryFixed: boolean;
}

const { addressForm, inputTitles } = keys;
const text = TLi18n.string;

export function AddressForm({ form, isPrimaryFixed }: AddressFormProps) {
  const Entry = form.isManual ? ManualEntry : LookupEntry;
  return (
    <>
      <FormTextInput
        {...form.textInput('id')}
        title={text(inputTitles.addressName)}
        required
        returnKeyType="done"
      />
      <FormTextInput
        {...form.textInput('firstName')}
        title={text(inputTitles.firstName)}
        required
        returnKeyType="done"
        autoComplete="given-name"
      />
      <FormTextInput
        {...form.textInput('lastName')}
        title={text(inputTitles.lastName)}
        required
        returnKeyType="done"
        autoComplete="family-name"
      />
      <PhoneInput
        {...form.textInput('phone')}
        title={text(inputTitles.phoneNumber)}
        required
        maxLength={10}
        returnKeyType="done"
      />
      <FormPicker
        {...form.picker('countryCode')}
        title={text(inputTitles.country)}
        required
        items={getCountries()}
        // No state belongs to two countries.
        onChange={() => form.setFieldValue('stateCode', '')}
      />
      <Entry form={form} />
      <View style={styles.primary}>
        <BrandText style={styles.question}>{text(addressForm.saveAsPrimary)}</BrandText>
        <ToggleSwitch
          accessibilityLabel={text(addressForm.saveAsPrimary)}
          state={form.values.preferred}
          disabled={isPrimaryFixed}
          onPress={(isOn) => form.setFieldValue('preferred', isOn)}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  primary: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  question: { flexShrink: 1, fontSize: 15 },
});
