import { isCaRegion } from '@src/environment/regions';
import { keys, TLi18n } from '@src/i18n';
import { FormPicker } from '@src/widgets/forms/FormPicker';
import { FormTextInput } from '@src/widgets/forms/FormTextInput';
import { hasStates } from './address-rules';
import { getStatesArray } from './countries';
import { TextLink } from './TextLink';
import type { AddressFormState } from './use-address-form';

const { addressForm, inputTitles } = keys;
const text = TLi18n.string;

/** A field for each part of the address. */
export const ManualEntry = ({ form }: { form: AddressFormState }) => (
  <>
    <FormTextInput
      {...form.textInput('address1')}
      title={text(inputTitles.street)}
      required
      returnKeyType="done"
      autoComplete="address-line1"
    />
    {form.hasSecondLine ? (
      <FormTextInput
        {...form.textInput('address2')}
        title={text(inputTitles.address2)}
        returnKeyType="done"
        autoComplete="address-line2"
      />
    ) : (
      <TextLink text={text(inputTitles.address2Plus)} onPress={form.addSecondLine} />
    )}
    <FormTextInput
      {...form.textInput('postalCode')}
      {...form.postalCodeHandlers}
      title={text(inputTitles.zip)}
      required
      keyboardType={isCaRegion() ? 'default' : 'numeric'}
      returnKeyType="done"
      autoComplete="postal-code"
    />
    <FormTextInput {...form.textInput('city')} title={text(inputTitles.city)} required returnKeyType="done" />
    {hasStates(form.values.countryCode) && (
      <FormPicker
        {...form.picker('stateCode')}
        title={text(inputTitles.state)}
        required
        items={getStatesArray(form.values.countryCode)}
      />
    )}
    <TextLink text={text(addressForm.autoCompleteReturn)} onPress={() => form.setManual(false)} />
  </>
);
