import { isGuestWithToken } from '@framework/adapters/commerce-cloud/session-manager';
import { readToken } from '@framework/adapters/commerce-cloud/session-storage';
import type { AppStore } from '@framework/app-shell/store/store-manager';
import { signedIn } from '@framework/commerce/customer-changes';
import { isInFront, onAppStateChange } from '@platform/app-state';
import { dismissAllModals } from '@platform/navigation';
import { onOtherWindows } from '@platform/other-windows';
import { logError } from '@src/common/log-error';
import { BAG_CHANGED, SHOPPER_CHANGED } from '@src/data/shop/events';
import { getCustomerId } from '@src/store/account/selectors';
import { readShopper, tellFeed, welcomeGuest } from '@src/store/account/thunks';
import { lookAtBag } from '@src/store/cart/thunks';
import type { AppStoreState } from '@src/store/reducers';

/**
 * All windows of a browser act in one session, and each may sign a shopper in or out. The others go on with whomever it
 * belongs to then.
 */
export function followWindows({ dispatch, getState }: AppStore): void {
  const leave = async () => {
    // An open question was for the former shopper, and may show their address.
    void dismissAllModals();
    await welcomeGuest(dispatch);
  };
  const meet = async () => {
    const customer = await readShopper(dispatch);
    if (!customer) return;
    signedIn.emit();
    tellFeed('Logged In', customer.firstName);
  };

  onOtherWindows(SHOPPER_CHANGED, () => {
    leave().then(meet).catch(logError);
  });

  /** A window that has slept may not have been told. */
  const look = async () => {
    const session = await readToken();
    const current = isGuestWithToken(session) ? undefined : session?.token.customer_id;
    const known = getCustomerId(getState() as AppStoreState);
    if (current === known) return;
    if (known) await leave();
    await meet();
  };
  onAppStateChange((state) => {
    if (state === 'active') look().catch(logError);
  });
  // It may have happened before this one listened.
  if (getCustomerId(getState() as AppStoreState)) look().catch(logError);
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
