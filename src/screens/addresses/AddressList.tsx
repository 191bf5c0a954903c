import { useModals } from '@framework/app-shell/modals';
import { useNavigator } from '@framework/app-shell/router';
import type { CommerceCustomerAddress } from '@framework/commerce/records';
import { accountPaths } from '@src/common/paths';
import { noop } from '@src/common/views';
import { keys, TLi18n } from '@src/i18n';
import { getCustomerId } from '@src/store/account/selectors';
import { CTAButton, CTAButtonTypes } from '@src/widgets/buttons/CTAButton';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { EmptyNotice } from '@src/widgets/EmptyNotice';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { useOpen } from '@src/widgets/frame/use-open';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AddressConfirmHalfModal } from './AddressConfirmHalfModal';
import { AddressRow } from './AddressRow';
import type { AddressFormRouteData } from './FormAddressComponent';
import { useAddressActions } from './use-address-actions';

const texts = keys.addressBookComponent;

/** The saved addresses, and the ways to change them. */
export function AddressList({ addresses }: { addresses: readonly CommerceCustomerAddress[] }) {
  const navigator = useNavigator();
  const open = useOpen();
  const { showModal } = useModals();
  const { save, remove } = useAddressActions();
  const [busyId, setBusyId] = useState<string>();
  const isEmpty = addresses.length === 0;

  const customerId = useSelector(getCustomerId);
  const openForm = (form: Omit<AddressFormRouteData, 'customerId'>) => {
    const data: AddressFormRouteData = { ...form, customerId };
    void open(accountPaths.addAddress, data);
  };
  const add = () =>
    openForm({
      title: TLi18n.string(keys.screenTitles.addAddress),
      togglePresets: { isActive: true, disabled: isEmpty },
    });
  const edit = (address: CommerceCustomerAddress) => {
    const { preferred = false } = address;
    openForm({
      title: TLi18n.string(keys.screenTitles.editAddress),
      address,
      addressId: address.id,
      togglePresets: { isActive: preferred, disabled: preferred },
    });
  };

  const follow = async (id: string, change: Promise<boolean>) => {
    setBusyId(id);
    const isDone = await change;
    setBusyId(undefined);
    return isDone;
  };
  const press = useOneAtATime((act: () => Promise<unknown>) => act());
  const deleteAddress = async (id: string) => {
    const isAgreed = await showModal(AddressConfirmHalfModal).catch(noop);
    if (isAgreed && !(await follow(id, remove(id)))) showFailure(TLi18n.string(texts.errorDelete));
  };
  const setPrimary = async (id: string, address: CommerceCustomerAddress) => {
    const isSet = await follow(id, save({ ...address, oldId: id, preferred: true }));
    if (!isSet) showFailure();
  };

  return (
    <ScreenWrapper scroll>
      <View style={styles.content}>
        {isEmpty && (
          <EmptyNotice title={TLi18n.string(texts.thereAreNoSaved)} text={TLi18n.string(texts.youCanAdd)} />
        )}
        {addresses.map((address) => {
          const { id = '' } = address;
          return (
            <AddressRow
              key={id}
              address={address}
              isBusy={id === busyId}
              onEdit={() => edit(address)}
              onDelete={() => press(() => deleteAddress(id))}
              onSetPrimary={() => press(() => setPrimary(id, address))}
            />
          );
        })}
        <View style={styles.buttons}>
          <CTAButton
            type={isEmpty ? CTAButtonTypes.primary : CTAButtonTypes.secondary}
            text={TLi18n.string(texts.addAnAddress)}
            handleOnPress={add}
          />
          {!isEmpty && <CTAButton text={TLi18n.string(texts.addressDone)} handleOnPress={navigator.pop} />}
        </View>
      </View>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 30 },
  buttons: { gap: 15, marginTop: 30 },
});
