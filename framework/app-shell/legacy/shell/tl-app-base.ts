import type { LegacyAppConfig } from '@framework/app-shell/legacy/config';
import { AppRouter } from '@framework/app-shell/legacy/pages/app-router';
import { type AppStore, type State, StoreManager } from '@framework/app-shell/store/store-manager';
import { TLNetwork } from '@framework/network';
import { configureStore } from './store';

/** What an app of the older kind is made of, and the first half of its start. */
export abstract class TLAppBase {
  readonly api: TLNetwork;
  readonly appRouter: AppRouter;
  readonly updatedInitialState: StoreManager['updatedInitialState'];
  store?: AppStore;

  constructor(readonly appConfig: LegacyAppConfig) {
    this.api = new TLNetwork(appConfig.remote);
    this.appRouter = new AppRouter(appConfig);
    this.updatedInitialState = new StoreManager(appConfig).updatedInitialState;
  }

  abstract registerScreens(): void;

  async initApp(): Promise<void> {
    const { serverSide, routerConfig } = this.appConfig;
    if (!serverSide) this.store = this.getReduxStore(await this.updatedInitialState());
    // Without the published pages there are still the app's own.
    if (routerConfig)
      await this.appRouter.loadRoutes().catch((error) => console.error('No pages were loaded', error));
    this.registerScreens();
  }

  getReduxStore(initialState: State | undefined = this.appConfig.initialState): AppStore {
    return configureStore(initialState, this.appConfig.reducers, this.appConfig.storeMiddleware);
  }
}
