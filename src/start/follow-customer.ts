import { isGuestWithToken } from '@framework/adapters/commerce-cloud';
import type { TLAppBase } from '@framework/app-shell/tl-app-base';
import type { Store } from '@framework/cellary';
import { forgetCustomer } from '@framework/domains/account';
import { createDestroyCartData } from '@framework/domains/cart/commands';
import type { createInitialGlobalState } from '@framework/domains/integrations/state';
import { commerceDataSource } from '@src/data/shop/instances';
import { getCustomerId } from '@src/store/account/selectors';
import type { AppStoreState } from '@src/store/reducers';
import { visitEnded } from '@src/store/requests/personal';

/** Each customer has a bag of their own. One that no screen has asked for is left alone. */
function changeBag(store: Store<unknown>) {
  const { integrations } = store.state as ReturnType<typeof createInitialGlobalState>;
  const { entities } = integrations.domains.cart.instances;
  for (const { instanceId, cart, actionCreators } of Object.values(entities)) {
    if (cart.status === 'idle') continue;
    store.dispatch(createDestroyCartData({ instanceId }).create());
    store.dispatch(actionCreators.fetchCart.create());
  }
}

/** Keeps what the domains hold of a customer, or of a guest, from staying when the app has another one. */
export async function followCustomer({
  store,
  cellary,
}: Pick<TLAppBase, 'store' | 'cellary'>): Promise<void> {
  if (!store || !cellary) return;
  // The app reads only later whose session it goes on with. The domains act in that session, too.
  const session = await commerceDataSource.sessionManager.get().catch(() => undefined);
  let customer = isGuestWithToken(session) ? undefined : session?.token.customer_id;
  const change = (next?: string) => {
    if (next === customer) return;
    customer = next;
    cellary.dispatch(forgetCustomer.create());
    changeBag(cellary);
  };
  visitEnded.subscribe(() => change());
  store.subscribe(() => change(getCustomerId(store.getState() as AppStoreState) ?? customer));
}
