import type { CommerceCustomerAddress } from '@framework/commerce/records';
import { useForm } from '@src/widgets/forms/use-form';
import { useState } from 'react';
import { addressSchema, placeSchema } from './address-rules';
import { getCountries } from './countries';
import { usePlaceOfPostalCode } from './use-place-of-postal-code';

const toEntries = (address: CommerceCustomerAddress | undefined, preferred: boolean) => ({
  id: address?.id ?? '',
  firstName: address?.firstName ?? '',
  lastName: address?.lastName ?? '',
  phone: address?.phone ?? '',
  countryCode: address?.countryCode?.toLowerCase() || (getCountries()[0]?.value ?? ''),
  address1: address?.address1 ?? '',
  address2: address?.address2 ?? '',
  postalCode: address?.postalCode ?? '',
  city: address?.city ?? '',
  stateCode: address?.stateCode ?? '',
  preferred,
});

type AddressEntries = ReturnType<typeof toEntries>;

export interface EnteredAddress extends AddressEntries {
  /** The name under which the address is saved. Empty for a new one. */
  oldId: string;
}

interface AddressFormOptions {
  /** The saved address to change. */
  address?: CommerceCustomerAddress;
  /** Whether it is to be the customer's primary address, unless they say otherwise. */
  isPrimary: boolean;
  onSubmit: (address: EnteredAddress) => unknown;
}

/** The state of the form for an address, which a shopper looks up or types field by field. */
export function useAddressForm({ address, isPrimary, onSubmit }: AddressFormOptions) {
  const [isManual, setManual] = useState(false);
  const [hasSecondLine, setSecondLine] = useState(false);
  const form = useForm({
    initialValues: toEntries(address, isPrimary),
    schema: addressSchema,
    onSubmit: (entered) =>
      // The shop takes no blanks in a name.
      onSubmit({ ...entered, id: entered.id.replaceAll(' ', '-'), oldId: address?.id ?? '' }),
  });

  return {
    ...form,
    /** Whether the shopper types the address field by field. */
    isManual,
    setManual,
    hasSecondLine,
    addSecondLine: () => setSecondLine(true),
    postalCodeHandlers: usePlaceOfPostalCode(form),
    /** Tells whether the address was valid. What is wrong with it can be seen then. */
    submitForm: async () => {
      const isValid = await form.submitForm();
      if (!isValid && !placeSchema.isValidSync(form.values)) setManual(true);
      return isValid;
    },
  };
}

export type AddressFormState = ReturnType<typeof useAddressForm>;
