import type { TLAppBase } from '@framework/app-shell/tl-app-base';
import type { Store } from '@framework/cellary';
import { forgetCustomer } from '@framework/domains/account';
import { createDestroyCartData } from '@framework/domains/cart/commands';
import type { createInitialGlobalState } from '@framework/domains/integrations/state';
import { getCustomerId } from '@src/store/account/selectors';
import type { AppStoreState } from '@src/store/reducers';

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
export function followCustomer({ store, cellary }: TLAppBase): void {
  if (!store || !cellary) return;
  const getCustomer = () => getCustomerId(store.getState() as AppStoreState);
  let customer = getCustomer();
  store.subscribe(() => {
    if (getCustomer() === customer) return;
    customer = getCustomer();
    cellary.dispatch(forgetCustomer.create());
    changeBag(cellary);
  });
}
