import { type AppStore, StoreManager } from '@framework/app-shell/store/store-manager';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { startSandbox } from '@sandbox/in-tests';
import { type AppStoreState, reducers } from './reducers';
import type { Dispatch } from './requests/async-action';

/**
 * The app's store over a shop of its own, on a new phone for each test. What reaches the shop reads its address
 * while it loads, so a test has to import it itself.
 */
export function startStore() {
  const sandbox = startSandbox();
  let store: AppStore;
  beforeAll(() => {
    process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  });
  beforeEach(async () => {
    const { removeEmailPassword } = await import('@src/data/shop/credentials');
    await removeEmailPassword();
    await AsyncStorage.clear();
    store = new StoreManager({ reducers }).getReduxStore();
  });
  afterAll(async () => {
    const { commerceDataSource } = await import('@src/data/shop/instances');
    clearTimeout(commerceDataSource.refreshTokenTimer);
  });
  const dispatch: Dispatch = (action) => store.dispatch(action);
  return {
    sandbox,
    dispatch,
    get store() {
      return store;
    },
    select: <Value>(selector: (state: AppStoreState) => Value) => selector(store.getState() as AppStoreState),
  };
}
