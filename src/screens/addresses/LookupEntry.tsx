import { keys, TLi18n } from '@src/i18n';
import { AddressInput } from './AddressInput';
import { TextLink } from './TextLink';
import type { AddressFormState } from './use-address-form';

/** One field that finds the whole address. */
export const LookupEntry = ({ form }: { form: AddressFormState }) => (
  <>
    <AddressInput form={form} />
    <TextLink
      question={TLi18n.string(keys.addressForm.canNotFind)}
      text={TLi18n.string(keys.addressForm.enterManually)}
      onPress={() => form.setManual(true)}
    />
  </>
);
