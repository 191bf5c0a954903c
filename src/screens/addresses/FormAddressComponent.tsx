import { useModals } from '@framework/app-shell/modals';
import type { CommerceCustomerAddress } from '@framework/commerce/records';
import { Form } from '@platform/form';
import { accountPaths } from '@src/common/paths';
import { noop } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { useOwnScreen } from '@src/widgets/frame/use-own-screen';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { whileBusy } from '@src/widgets/sheets/while-busy';
import { StyleSheet, View } from 'react-native';
import { AddressConfirmHalfModal } from './AddressConfirmHalfModal';
import { AddressForm } from './AddressForm';
import { useAddressActions } from './use-address-actions';
import { useAddressForm } from './use-address-form';
import { useVerification } from './use-verification';

export interface FormAddressProps {
  /** The saved address to change. Without it, the form is for a new one. */
  address?: CommerceCustomerAddress;
  /** Of the switch that makes the address the primary one. */
  togglePresets: { isActive: boolean; disabled: boolean };
}

/** What the form is opened with. */
export interface AddressFormRouteData extends FormAddressProps {
  title: string;
  /** By it the address is found again when the page has been loaded anew. */
  addressId?: string;
  /** Whose address it is. */
  customerId?: string;
}

const texts = keys.formDeliveryAddressComponent;

/** Adds an address to those of the customer, or changes or deletes one. */
export function FormAddressComponent({ address, togglePresets }: FormAddressProps) {
  const { showModal } = useModals();
  const verify = useVerification();
  const { save, remove } = useAddressActions();
  const { closeTo } = useOwnScreen();

  /** Leaves the form as it is when the shop hasn't done it. */
  const closeAfter = async (change: Promise<boolean>) => {
    if (await whileBusy(change)) await closeTo(accountPaths.addressBook);
    else showFailure();
  };
  const form = useAddressForm({
    address,
    isPrimary: togglePresets.isActive,
    onSubmit: async (entered) => {
      const verified = await verify(entered);
      if (verified) await closeAfter(save(verified));
    },
  });
  const pressSave = async () => {
    const isValid = await form.submitForm();
    if (!isValid) showFailure(TLi18n.string(keys.errors.generalForm));
  };
  const pressDelete = useOneAtATime(async () => {
    const isAgreed = await showModal(AddressConfirmHalfModal).catch(noop);
    if (isAgreed && address?.id) await closeAfter(remove(address.id));
  });

  return (
    <View style={styles.content}>
      {/* Whoever looks an address up has not filled it in yet. */}
      <Form onSubmit={form.isManual ? pressSave : undefined}>
        <AddressForm form={form} isPrimaryFixed={togglePresets.disabled} />
      </Form>
      <View style={styles.buttons}>
        <CTAButton
          type={CTAButtonTypes.secondary}
          text={TLi18n.string(texts.deleteAddress)}
          disabled={form.isSubmitting}
          handleOnPress={pressDelete}
        />
        <CTAButton
          text={TLi18n.string(texts.saveChanges)}
          forceLoading={form.isSubmitting}
          handleOnPress={pressSave}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20 },
  buttons: { gap: 15, marginTop: 40 },
});
