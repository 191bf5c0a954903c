import { NAVIGATOR_TOKEN } from '@framework/app-shell/router';
import type { AppStore } from '@framework/app-shell/store/store-manager';
import { APP_TOKEN } from '@framework/app-shell/tokens';
import { Injector } from '@framework/injector';
import { press } from '@platform/in-tests';
import * as navigation from '@platform/navigation';
import { startSandbox } from '@sandbox/in-tests';
import {
  resetAppBootCountdown,
  setAfterFirstTimeLocationPermission,
  setOnboarded,
} from '@src/common/device-entries';
import type { AppStoreState } from '@src/store/reducers';
import { act, configure, render, screen } from '@testing-library/react-native';
import type { FunctionComponent } from 'react';

/** A shopper who has been here before isn't welcomed again, nor asked for the location. */
async function skipWelcome() {
  await setOnboarded('Y');
  await setAfterFirstTimeLocationPermission();
  await resetAppBootCountdown(true);
}

/**
 * The whole app over a shop of its own. Each test finds it on Home; the store and the device keep what they have. What
 * only the demo's pages need is in it when asked for, as in a build.
 */
export function startApp({ withDemo = false } = {}) {
  const sandbox = startSandbox();
  const navigator = () => Injector.require(NAVIGATOR_TOKEN);
  const store = () => Injector.require(APP_TOKEN).store as AppStore;
  beforeEach(async () => {
    process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
    process.env.EXPO_PUBLIC_DEMO = withDemo ? '1' : '';
    await skipWelcome();
    require('.');
    await render(<navigation.NavigationRoot />);
    // What is missing later on is soon known to be.
    await screen.findByLabelText(/^Home, tab/).finally(() => configure({ asyncUtilTimeout: 5000 }));
  });
  afterEach(async () => {
    await act(() => navigation.dismissAllModals());
    await act(() => navigator().open('/'));
    // Whatever still reads the bag has done so before the next test has another shop.
    await sandbox.clearFaults();
    const { fetchCart } = await import('@src/store/cart/thunks');
    await act(() => fetchCart(store().dispatch));
  });
  afterAll(async () => {
    const { commerceDataSource } = await import('@src/data/shop/instances');
    clearTimeout(commerceDataSource.refreshTokenTimer);
  });
  return {
    sandbox,
    navigator,
    store,
    select: <Value,>(selector: (state: AppStoreState) => Value) =>
      selector(store().getState() as AppStoreState),
    open: (path: string, data?: object) => act(() => navigator().open(path, data)),
    /** Shows what has no screen of its own as one of the app's. */
    show: (Content: FunctionComponent) => {
      const path = Content.name;
      Injector.require(APP_TOKEN).router.registerRoutes([{ path, loadComponent: async () => Content }]);
      return act(() => navigation.push(undefined, { name: `/${path}` }));
    },
    press,
    /** The shopper reads that it hasn't worked, and closes the message. */
    readFailure: async () => {
      await screen.findByText('Something went wrong');
      await press('Close');
    },
  };
}
