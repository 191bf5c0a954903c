import { isGuestWithToken } from '@framework/adapters/commerce-cloud/session-manager';
import { readToken } from '@framework/adapters/commerce-cloud/session-storage';
import type { AppStore } from '@framework/app-shell/store/store-manager';
import { signedIn } from '@framework/commerce/customer-changes';
import { isInFront, onAppStateChange } from '@platform/app-state';
import { dismissAllModals } from '@platform/navigation';
import { onOtherWindows } from '@platform/other-windows';
import { logError } from '@src/common/log-error';
import { noop } from '@src/common/views';
import { BAG_CHANGED } from '@src/data/shop/events';
import { accountSelectors, getCustomerId } from '@src/store/account/selectors';
import { readShopper, tellFeed, welcomeGuest } from '@src/store/account/thunks';
import { fetchCart, lookAtBag } from '@src/store/cart/thunks';
import type { AppStoreState } from '@src/store/reducers';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { readWishlistAgain } from '@src/store/wishlist/thunks';

/**
 * All windows of a browser act in one session, and each may sign a shopper in or out. The others go on with whomever it
 * belongs to then.
 */
export async function followShopper({ dispatch, getState }: AppStore, isTold = false): Promise<void> {
  const session = await readToken();
  const current = isGuestWithToken(session) ? undefined : session?.token.customer_id;
  const known = getCustomerId(getState() as AppStoreState);
  if (known === current && (known || !isTold)) return;
  // A window may have a customer's addresses or cards before it knows whose they are. They belong to the one who is just
  // signing in here, unless another window tells of somebody else.
  if (known || !current || (isTold && accountSelectors.value(getState() as AppStoreState))) {
    // An open question was for the former shopper, and may show their address.
    void dismissAllModals();
    await welcomeGuest(dispatch);
  } else {
    await fetchCart(dispatch).catch(noop);
    // Hearts may have read the list of another customer, whom this window had not come to know yet.
    const { loading, value } = wishlistSelectors.data(getState() as AppStoreState);
    if (loading || value) await readWishlistAgain(dispatch);
  }
  const customer = current && (await readShopper(dispatch));
  if (!customer) return;
  signedIn.emit();
  tellFeed('Logged In', customer.firstName);
}

/** A window that has slept may not have been told. */
export function followAfterSleep(store: AppStore): void {
  const look = () => followShopper(store).catch(logError);
  onAppStateChange((state) => {
    if (state === 'active') look();
  });
  // It may have slept while it loaded.
  if (getCustomerId(store.getState() as AppStoreState)) look();
}

/** Keeps the bag that of the shop also when the shopper changes it in another window, or on another device. */
export function followOtherBags(): void {
  onAppStateChange((state) => {
    if (state === 'active') lookAtBag();
  });
  onOtherWindows(BAG_CHANGED, () => {
    if (isInFront()) lookAtBag();
  });
}
