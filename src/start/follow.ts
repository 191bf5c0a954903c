import type { AppStore } from '@framework/app-shell/store/store-manager';
import { onOtherWindows, tellOtherWindows } from '@platform/other-windows';
import { logError } from '@src/common/log-error';
import { Events, SHOPPER_CHANGED } from '@src/data/shop/events';
import { cartSelectors } from '@src/store/cart/selectors';
import type { AppStoreState } from '@src/store/reducers';
import { cartActions } from '@src/store/requests/action-types';
import { updateCartCountBadge } from '@src/widgets/frame/navigation';
import { showFailure } from '@src/widgets/sheets/show-failure';

/** Keeps the number on the bag's tab that of the bag in the store. */
function followBag(store: AppStore) {
  let shown: number | undefined;
  const show = () => {
    const state = store.getState() as AppStoreState;
    // Until it is read, nobody knows how full it is.
    if (shown === undefined && !cartSelectors.value(state)) return;
    const count = cartSelectors.itemCount(state);
    // The tabs are drawn anew for it.
    if (count !== shown) updateCartCountBadge(count);
    shown = count;
  };
  show();
  store.subscribe(show);
}

/** Keeps the bag in the store that of the shop, also when it is changed past the store. */
const followShop = ({ dispatch }: AppStore) =>
  Events.BAG.subscribe(async (value) => {
    if (value) return dispatch({ type: cartActions.changed, value });
    const { lookAtBag } = await import('@src/store/cart/thunks');
    lookAtBag();
  });

/** Who was here before sees their bag with the first screen. A new guest has none yet. */
async function readBag({ dispatch }: AppStore) {
  const { readToken } = await import('@framework/adapters/commerce-cloud/session-storage');
  if (!(await readToken())) return;
  const { fetchCart } = await import('@src/store/cart/thunks');
  await fetchCart(dispatch, { noNewRequest: true });
}

/** Keeps the app from showing a customer whom the shop no longer signs in, and tells them. */
const followSession = ({ dispatch }: AppStore) =>
  Events.SIGNED_OUT.subscribe(async () => {
    showFailure('Login Failed');
    try {
      const { welcomeGuest } = await import('@src/store/account/thunks');
      await welcomeGuest(dispatch);
    } catch (error) {
      logError(error);
    }
    // Sooner, they would find the session that has ended.
    tellOtherWindows(SHOPPER_CHANGED);
  });

/** Another window has signed a shopper in or out. While this one loads, it may be reading what is theirs. */
const followWindows = (store: AppStore) =>
  onOtherWindows(SHOPPER_CHANGED, async () => {
    try {
      const { followShopper } = await import('./launch');
      await followShopper(store, true);
    } catch (error) {
      logError(error);
    }
  });

/** What happens to the bag and the session is heard from the beginning, whatever reads them first. */
export function follow(store: AppStore): void {
  followBag(store);
  // The launch reads it again.
  readBag(store).catch(logError);
  followShop(store);
  followSession(store);
  followWindows(store);
}
