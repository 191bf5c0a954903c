import type { AppStore } from '@framework/app-shell/store/store-manager';
import { isInFront, onAppStateChange } from '@platform/app-state';
import { onOtherWindows, tellOtherWindows } from '@platform/other-windows';
import { BAG_CHANGED, Events, SHOPPER_CHANGED } from '@src/data/shop/events';
import { welcomeGuest } from '@src/store/account/thunks';
import { cartSelectors } from '@src/store/cart/selectors';
import { lookAtBag } from '@src/store/cart/thunks';
import type { AppStoreState } from '@src/store/reducers';
import { cartActions } from '@src/store/requests/action-types';
import { updateCartCountBadge } from '@src/widgets/frame/navigation';
import { showFailure } from '@src/widgets/sheets/show-failure';

/** Keeps the number on the bag's tab that of the bag in the store. */
export function followBag(store: AppStore) {
  let shown: number | undefined;
  const show = () => {
    const count = cartSelectors.itemCount(store.getState() as AppStoreState);
    // The tabs are drawn anew for it.
    if (count !== shown) updateCartCountBadge(count);
    shown = count;
  };
  show();
  return store.subscribe(show);
}

/** Keeps the bag in the store that of the shop, also when it is changed past the store. */
export const followShop = ({ dispatch }: AppStore) =>
  Events.BAG.subscribe((value) => dispatch({ type: cartActions.changed, value }));

/** Keeps the bag that of the shop also when the shopper changes it in another window, or on another device. */
export function followOtherBags(): void {
  onAppStateChange((state) => {
    if (state === 'active') lookAtBag();
  });
  onOtherWindows(BAG_CHANGED, () => {
    if (isInFront()) lookAtBag();
  });
}

/** Keeps the app from showing a customer whom the shop no longer signs in, and tells them. */
export const followSession = ({ dispatch }: AppStore) =>
  Events.SIGNED_OUT.subscribe(async () => {
    showFailure('Login Failed');
    await welcomeGuest(dispatch);
    // Sooner, they would find the session that has ended.
    tellOtherWindows(SHOPPER_CHANGED);
  });
