/*
 * Starts an app on the native navigation as soon as it is constructed. `startApp` lets the base
 * class make the store, load the published pages and call `registerScreens`, and only then waits
 * for the launch to set the root, because a root can name only screens that are registered. Each
 * screen is wrapped by `wrapScreen` and put under a store provider. The root is one stack or a set
 * of tabs, and with the developer menu on, the first stack may also hold the screen that was left
 * last.
 */
import {
  isLegacyScreen,
  type LegacyAppConfig,
  type LegacyScreen,
  type LegacyTab,
} from '@framework/app-shell/legacy/config';
import { defaultIdFromName, deprecatedOptions, stackIdOf } from '@framework/app-shell/legacy/tabs';
import { showDevMenu } from '@platform/native-constants';
import {
  type ComponentLayout,
  onLaunched,
  type Props,
  registerComponent,
  type StackLayout,
  screenAppeared,
  setDefaultOptions,
  setRoot,
} from '@platform/navigation';
import { getRunningUpdate } from '@platform/updates';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { keepScreen, restoreScreen } from './last-screen';
import { NotFound } from './NotFound';
import { configureStore } from './store';
import { TLAppBase } from './tl-app-base';
import { DEV_MENU, wrapScreen } from './wrap-screen';

/** Runs an app whose screens know each other by their names on the navigation itself, without the router. */
export class TLApp extends TLAppBase {
  defaultIdFromName = defaultIdFromName;
  deprecatedOptions = deprecatedOptions;
  screenChangeListener = keepScreen;

  /**
   * The fields of this class are set once `super` returns, so the start has to be here: run from
   * the base constructor, it would find `shouldShowDevMenu` and the others undefined.
   */
  constructor(appConfig: LegacyAppConfig) {
    super(appConfig);
    void this.noteRunningUpdate();
    this.startApp().catch((error) => console.error('TLApp start error:', error));
  }

  shouldShowDevMenu = (): boolean => showDevMenu;

  getSavedScreen = (): Promise<ComponentLayout | undefined> => restoreScreen(this.appConfig);

  getApp(): void {}

  async startApp(): Promise<void> {
    await this.initApp();
    // Subscribed before the root is set, so that the first screen to appear is noted too.
    if (this.shouldShowDevMenu()) screenAppeared.subscribe(this.screenChangeListener);
    onLaunched(() => void this.showFirstScreens());
  }

  /**
   * With `serverSide` set and no `routerConfig`, `initApp` awaits nothing before this call. It
   * then runs inside the constructor, when the fields of a subclass don't exist yet.
   */
  registerScreens(): void {
    const { screens, notFoundRedirect: target } = this.appConfig;
    for (const [name, screen] of Object.entries(screens)) this.registerScreen(name, screen);
    // Not awaited: the menu's code may arrive after the root is shown. `openDevMenu` therefore
    // checks that it is registered.
    if (this.shouldShowDevMenu()) void this.registerDevMenu();
    if (target) this.registerScreen('*', isLegacyScreen(target) ? target : NotFound(target));
  }

  async startSingleScreenApp(): Promise<void> {
    const { screen } = this.appConfig;
    if (!screen) throw new Error('screen must be defined in the app config to start a singleScreen app');
    await setRoot({ stack: { children: await this.withSavedScreen(screen) } });
  }

  async startTabApp(): Promise<void> {
    const { tabs = [], bottomTabsId: id = 'bottomTabsId', bottomTabsOptions } = this.appConfig;
    if (tabs.length === 0) {
      throw new Error('One or more tabs must be defined in the app config to start a tabbed app');
    }
    const children = await Promise.all(tabs.map(this.prepareTab));
    // Elsewhere than on Android a press on the tab returns to its root whatever the config says;
    // on Android only an explicit true does so. The value overrides a `popToRoot` in
    // `bottomTabsOptions`.
    const popToRoot = Platform.OS !== 'android' || this.appConfig.popToRootOnTabPressAndroid === true;
    const options = { ...bottomTabsOptions, bottomTab: { ...bottomTabsOptions?.bottomTab, popToRoot } };
    await setRoot({ bottomTabs: { id, options, children } });
  }

  /**
   * An arrow function, since `tabs.map` calls it without its object. Only the tab at index 0 can
   * receive the saved screen; the others begin with their own screen alone.
   */
  prepareTab = async (tab: LegacyTab, index: number): Promise<{ stack: StackLayout }> => {
    const { name } = tab;
    const id = stackIdOf(tab);
    if (!tab.id) console.warn(`Please specify an id for the ${name}tab. Defaulting to ${id}`);
    const children = index === 0 ? await this.withSavedScreen({ name }) : [{ component: { name } }];
    return { stack: { id, children, options: this.deprecatedOptions(tab) } };
  };

  private async showFirstScreens(): Promise<void> {
    const { defaultOptions, appType } = this.appConfig;
    if (defaultOptions) setDefaultOptions(defaultOptions);
    try {
      await (appType === 'singleScreen' ? this.startSingleScreenApp() : this.startTabApp());
    } catch (error) {
      console.warn('TLApp setRoot error:', error);
    }
  }

  /** Developers can begin on the screen that they left. */
  private async withSavedScreen(first: ComponentLayout) {
    const saved = this.shouldShowDevMenu() ? await this.getSavedScreen() : undefined;
    // The saved screen goes behind the first one in the list: `home` with a saved `item` gives the
    // children `home`, `item`, and without a saved one just `home`.
    return [first, ...(saved ? [saved] : [])].map((component) => ({ component }));
  }

  /** Shoppers are spared its code. */
  private async registerDevMenu(): Promise<void> {
    try {
      const { DevMenu } = await import('@framework/app-shell/legacy/dev-menu/DevMenu');
      this.registerScreen(DEV_MENU, DevMenu);
    } catch (error) {
      console.warn('The app goes without its developer menu', error);
    }
  }

  private registerScreen(name: string, screen: LegacyScreen): void {
    // When the base class has made no store, as with `serverSide`, each registration makes one of
    // its own, and such screens share no state.
    const { appConfig, api, store = configureStore() } = this;
    // Wrapped once per registration, outside `InStore`. Wrapping during a render would give React
    // a new component type each time and remount the screen with its state lost.
    const Screen = wrapScreen(screen, appConfig, api);
    const InStore = (props: Props & { componentId: string }) => (
      <Provider store={store}>
        <Screen {...props} />
      </Provider>
    );
    registerComponent(name, () => InStore, Screen.options);
  }

  /** The version on the screens tells it from the next time that they are drawn. */
  private async noteRunningUpdate(): Promise<void> {
    // A device that can't tell its update still has a version.
    const update = await getRunningUpdate().catch(() => undefined);
    if (update) this.appConfig.codePushVersionLabel = update.label;
  }
}
