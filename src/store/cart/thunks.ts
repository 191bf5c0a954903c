import type { GiftCertificateItemDocument } from '@framework/adapters/commerce-cloud/mapping/documents';
import type { FetchCartOptions, ShipmentAddressRequest } from '@framework/commerce';
import type { CommerceAddress, CommerceCart, CommerceProduct } from '@framework/commerce/records';
import { tellOtherWindows } from '@platform/other-windows';
import { logError } from '@src/common/log-error';
import { noop } from '@src/common/views';
import { BAG_CHANGED } from '@src/data/shop/events';
import { commerceDataSource } from '@src/data/shop/instances';
import { cartActions } from '@src/store/requests/action-types';
import type { AsyncActionTypes, Dispatch } from '@src/store/requests/async-action';
import { report } from '@src/store/requests/report';
import { DeliveryOption } from './delivery-option';
import { isGiftItem } from './selectors';

const orNothing = <Value>(request: Promise<Value>): Promise<Value | undefined> =>
  request.catch((error) => {
    logError(error);
    return undefined;
  });

async function chooseShippingMethod(cart: CommerceCart): Promise<CommerceCart> {
  const shipment = { cartId: cart.id, shipmentId: DeliveryOption.Home };
  const offer = await orNothing(commerceDataSource.fetchShippingMethods(cart.id, DeliveryOption.Home));
  for (const methodId of [offer?.defaultMethodId, offer?.shippingMethods[0]?.id]) {
    const updated =
      methodId && (await orNothing(commerceDataSource.setShipmentMethod({ ...shipment, methodId })));
    if (updated) return updated;
  }
  // Meanwhile the shopper may have changed the bag.
  return (await orNothing(commerceDataSource.fetchCart({ noNewRequest: true }))) ?? cart;
}

/** By the ids of their bags. Who finds one of them without a method while it gets one waits for the same. */
const choices = new Map<string, Promise<CommerceCart>>();

/** Without a delivery method the bag can't show what the delivery costs. A bag without one is still a bag. */
async function setDefaultShippingMethod(cart: CommerceCart): Promise<CommerceCart> {
  const { id, items, shipments, shipping } = cart;
  if (!id || !items.length || shipments?.length !== 0 || shipping) return cart;
  const choice = choices.get(id) ?? chooseShippingMethod(cart).finally(() => choices.delete(id));
  choices.set(id, choice);
  return choice;
}

const finish = async (request: Promise<CommerceCart>) => setDefaultShippingMethod(await request);

/** Brings the store the bag as it is after a change. */
async function reportChange<Answer>(change: Promise<Answer>, types: AsyncActionTypes, dispatch: Dispatch) {
  const answer = await report(change, types, dispatch);
  tellOtherWindows(BAG_CHANGED);
  return answer;
}

const changeCart =
  <Args extends unknown[]>(types: AsyncActionTypes, change: (...args: Args) => Promise<unknown>) =>
  async (dispatch: Dispatch, ...args: Args): Promise<void> => {
    await reportChange(change(...args), types, dispatch);
  };

export const fetchCart = (dispatch: Dispatch, options?: FetchCartOptions): Promise<CommerceCart> =>
  report(finish(commerceDataSource.fetchCart(options)), cartActions.get, dispatch);

/**
 * Looks whether the bag has been changed in another window or on another device. Best done while the shopper still
 * chooses: what they add then is judged by the bag as it is. The store follows the shop by itself.
 */
export const lookAtBag = (): void => {
  // Without an answer the bag stays what it was, and is read the next time.
  commerceDataSource.lookAtCart().catch(noop);
};

export const addToCart = changeCart(
  cartActions.add,
  (productId: string, quantity?: number, product?: CommerceProduct) =>
    finish(commerceDataSource.addToCart(productId, quantity, product)),
);

export const addGiftCardItem = changeCart(cartActions.add, (item: GiftCertificateItemDocument) =>
  finish(commerceDataSource.setGiftCardItem(item, 'post')),
);

export const addPhysicalGiftCardToCart = changeCart(
  cartActions.add,
  (cartId: string, productId: string, quantity?: number, denomination?: number, message?: string) =>
    finish(commerceDataSource.addPhysicalGiftCardItem(cartId, productId, quantity, denomination, message)),
);

export const updateCartItemQty = changeCart(cartActions.update, (itemId: string, quantity: number) =>
  finish(commerceDataSource.updateCartItemQty(itemId, quantity)),
);

/** Moves a line to another shipment. */
export const updateCartItem = changeCart(
  cartActions.update,
  (cartId: string, itemId: string, data: { shipment_id: string; quantity: number }) =>
    commerceDataSource.updateCartItem(cartId, itemId, data),
);

export const updateGiftCardItem = changeCart(cartActions.update, (item: GiftCertificateItemDocument) =>
  commerceDataSource.setGiftCardItem(item, 'patch'),
);

export const removeCartItem = changeCart(cartActions.remove, (itemId: string) =>
  commerceDataSource.removeCartItem(itemId),
);

export const removeGiftCardItem = changeCart(cartActions.remove, (itemId: string) =>
  finish(commerceDataSource.setGiftCardItem({ gift_certificate_item_id: itemId }, 'delete')),
);

export const updateShippingAddress = changeCart(
  cartActions.updateShippingAddress,
  (request: ShipmentAddressRequest) => commerceDataSource.setShipmentAddress(request),
);

export const applyPromo = (dispatch: Dispatch, code: string): Promise<CommerceCart> =>
  reportChange(finish(commerceDataSource.applyPromo(code)), cartActions.update, dispatch);

export const removePromo = (dispatch: Dispatch, couponItemId: string): Promise<CommerceCart> =>
  reportChange(finish(commerceDataSource.removePromo(couponItemId)), cartActions.update, dispatch);

// The thunks below read the bag again. That read brings it to the store, not their own action. A change that was made
// before it stands, whatever comes of the reading.

export async function addBonusItemToCart(
  dispatch: Dispatch,
  cartId: string,
  productId: string,
  bonusDiscountLineItemId: string,
  quantity: number,
): Promise<void> {
  const add = async () => {
    await commerceDataSource.addBonusItemToCart(cartId, productId, bonusDiscountLineItemId, quantity);
    await fetchCart(dispatch).catch(noop);
  };
  await reportChange(add(), cartActions.add, dispatch);
}

export async function removeCartItems(dispatch: Dispatch, itemIds: readonly string[]): Promise<void> {
  const removeAll = async () => {
    for (const itemId of itemIds) await commerceDataSource.removeCartItem(itemId);
    await fetchCart(dispatch).catch(noop);
  };
  await reportChange(removeAll(), cartActions.remove, dispatch);
}

/** For a bag that has moved to another session since the shopper saw it: its lines have new ids there. */
export async function removeCartItemWithUpdatedItemId(dispatch: Dispatch, productId: string): Promise<void> {
  const { items } = await fetchCart(dispatch);
  // The same product may also be there for free.
  const line = items.find((item) => item.productId === productId && !isGiftItem(item));
  if (line) await removeCartItem(dispatch, line.itemId);
}

/** What is picked up in a store has a shipment of its own, which no line can join before it is there. */
export const createBOPISShipments = (
  _dispatch: Dispatch,
  cartId: string,
  storeAddress: CommerceAddress,
): Promise<void> => commerceDataSource.createShipment(cartId, storeAddress, DeliveryOption.Store);
