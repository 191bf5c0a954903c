import { useModals } from '@framework/app-shell/modals';
import { logError } from '@src/common/log-error';
import { noop } from '@src/common/views';
import { commerceDataSource } from '@src/data/shop/instances';
import { DeliveryOption } from '@src/store/cart/delivery-option';
import { cartSelectors } from '@src/store/cart/selectors';
import { createBOPISShipments, fetchCart, updateCartItem } from '@src/store/cart/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { ChooseYourStore } from './ChooseYourStore';
import { getPickUpStoreId } from './use-pick-up-store';

/** How a line of the bag reaches the shopper, and from which store if they pick it up. */
export function useLineDelivery() {
  const { dispatch, getState } = useAppStore();
  const { showModal } = useModals();

  const onChangeStore = () => showModal(ChooseYourStore).catch(noop);

  const askForStore = async () => {
    await onChangeStore();
    return getPickUpStoreId();
  };

  const onChangeDeliveryOption = async (itemId: string, quantity: number, option: DeliveryOption) => {
    const cart = cartSelectors.value(getState());
    if (!cart?.id) return;
    const isToStore = option === DeliveryOption.Store;
    try {
      if (isToStore && !cart.shipments?.some(({ id }) => id === option)) {
        const storeId = (await getPickUpStoreId()) ?? (await askForStore());
        if (!storeId) return;
        const { address } = await commerceDataSource.getSelectedStore(storeId);
        await createBOPISShipments(dispatch, cart.id, address);
      }
      await updateCartItem(dispatch, cart.id, itemId, { shipment_id: option, quantity });
      // The answer to the change lacks the products.
      await fetchCart(dispatch);
    } catch (error) {
      logError(error);
      showFailure();
    }
  };

  return { onChangeStore, onChangeDeliveryOption };
}
