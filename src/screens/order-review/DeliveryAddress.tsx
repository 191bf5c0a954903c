/*
 * Lists the customer's saved addresses in a modal and resolves with the chosen one. The list comes
 * from the store: it is fetched when the modal opens, and a deletion goes through the store too,
 * so the picker follows without a copy of its own. Only the choice is local.
 */
import { makeModal } from '@framework/app-shell/modals';
import type { CommerceCustomerAddress } from '@framework/commerce/records';
import { logError } from '@src/common/log-error';
import { keys, TLi18n } from '@src/i18n';
import { isSignedIn } from '@src/store/account/is-signed-in';
import { accountSelectors } from '@src/store/account/selectors';
import { deleteSavedAddress, fetchSavedAddresses } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { AddressPicker } from '@src/widgets/addresses/AddressPicker';
import { ButtonSmall } from '@src/widgets/buttons/ButtonSmall';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { whileBusy } from '@src/widgets/sheets/while-busy';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';
import { ReviewModal } from './ReviewModal';

const texts = keys.deliveryAddressComponent;

/** Resolves with one of the customer's addresses, which can also be deleted here. */
export const DeliveryAddress = makeModal<object, CommerceCustomerAddress>(({ resolve, reject }) => {
  const { dispatch, getState } = useAppStore();
  const addresses = useSelector(accountSelectors.addresses);
  // Just the id is kept, so that the address itself is looked up in the current list at each
  // render.
  const [chosenId, setChosenId] = useState<string>();
  // Falls back to the first address before a pick, and also when the picked one has been deleted.
  // It is undefined only for an empty list, and then Done rejects as closing does.
  const chosen = addresses.find(({ id }) => id === chosenId) ?? addresses[0];

  // The app starts without them.
  const read = useEffectEvent(async () => {
    if (await isSignedIn(getState())) await fetchSavedAddresses(dispatch);
  });
  // Runs once per opening. A failure is logged and leaves the list as the store has it.
  useEffect(() => {
    read().catch(logError);
  }, []);

  const remove = useOneAtATime(async (addressId: string) => {
    // A falsy outcome means that the deletion failed; the address then stays listed and can be
    // tried again.
    if (!(await whileBusy(deleteSavedAddress(dispatch, addressId)))) showFailure();
  });

  return (
    <ReviewModal
      title={TLi18n.string(texts.title)}
      onClose={reject}
      onDone={() => (chosen ? resolve(chosen) : reject())}
    >
      <AddressPicker
        addresses={addresses}
        selected={chosen}
        addText={TLi18n.string(texts.addNewAddress)}
        renderActions={({ id = '' }) => (
          <>
            <ButtonSmall
              text={TLi18n.string(texts.deleteAddress)}
              activeOpacity={0.7}
              onPress={() => remove(id)}
            />
            <ButtonSmall text={TLi18n.string(texts.editAddress)} activeOpacity={0.7} />
          </>
        )}
        onSelect={({ id }) => setChosenId(id)}
      />
    </ReviewModal>
  );
});
