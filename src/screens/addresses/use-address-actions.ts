import type { AddressFormValues } from '@framework/commerce/records';
import { getCustomerId } from '@src/store/account/selectors';
import { deleteSavedAddress, saveCustomerAddress, updateAccountAddress } from '@src/store/account/thunks';
import { cartSelectors } from '@src/store/cart/selectors';
import { useAppStore } from '@src/store/use-app-store';

/** What a customer does with their saved addresses. Each action tells whether the shop has done it. */
export function useAddressActions() {
  const { dispatch, getState } = useAppStore();
  /** The bag is there before the account. */
  const customerId = () =>
    getCustomerId(getState()) ?? cartSelectors.value(getState())?.customerInfo?.customerId ?? '';
  return {
    /** Adds an address, or changes the one that `oldId` names. */
    save: (address: AddressFormValues): Promise<boolean> =>
      address.oldId
        ? updateAccountAddress(dispatch, address, customerId())
        : saveCustomerAddress(dispatch, address),
    remove: (id: string): Promise<boolean> => deleteSavedAddress(dispatch, id),
  };
}
