/*
 * Assembles an app from its configuration and then serves as the object through which the rest of
 * the program reaches it. Bootstrap builds the version, client, stores and router in turn, passes
 * them to the constructor, which publishes them through the injector, and then lets the subclass
 * start. Readiness is the combination of the app's own flag with the streams registered as stable
 * dependencies. Values for the initial state and the dependencies of keyed effects are held in
 * maps on the instance, and subscriptions are collected so that they can be ended together.
 */
import { initializeCellary, type Store } from '@framework/cellary';
import { Injector } from '@framework/injector';
import { TLNetwork } from '@framework/network';
import {
  BehaviorSubject,
  combineLatest,
  filter,
  firstValueFrom,
  map,
  type Observable,
  Subscription,
} from '@framework/streams';
import { showDevMenu } from '@platform/native-constants';
import type { Props } from '@platform/navigation';
import type { AppConfig, EngagementClient } from './app-config';
import { ApiContext, AppContext, ReduxContext } from './contexts';
import { TLRouter } from './router';
import { makeScreenWrapper } from './screen-wrapper';
import { PROFILE_UPDATE } from './store/profile';
import { type AppStore, StoreManager } from './store/store-manager';
import {
  API_CONTEXT_TOKEN,
  API_TOKEN,
  APP_CONFIG_TOKEN,
  APP_CONTEXT_TOKEN,
  APP_TOKEN,
  APP_VERSION_TOKEN,
  ENGAGEMENT_COMPONENT,
  ENGAGEMENT_SERVICE,
  REDUX_CONTEXT_TOKEN,
  REDUX_STORE_TOKEN,
} from './tokens';
import { getVersion } from './version';

/** For developers and testers. Other builds have no code of it. */
const loadVersionOverlay = async () =>
  (process.env.EXPO_PUBLIC_SHOW_DEV_MENU || process.env.EXPO_PUBLIC_GALLERY) && showDevMenu
    ? (await import('./dev-menu/VersionOverlay')).VersionOverlay
    : undefined;

/**
 * Describes a class that can be constructed with the parts the base constructor takes. Bootstrap
 * uses it as the type of its this, so it can't be called on the abstract base and returns the type
 * of the subclass.
 */
type AppClass<App> = new (...parts: ConstructorParameters<typeof TLAppBase>) => App;

/** The root of a running app: what it is made of, and whether it is ready. */
export abstract class TLAppBase {
  readonly injector = Injector;
  readonly isStable = new BehaviorSubject(false);
  readonly subscriptions = new Subscription();
  readonly initialState = new Map<string, unknown>();
  readonly serverEffectDependencies = new Map<string, readonly unknown[]>();
  readonly stableDependencies = new Map<string, Observable<boolean>>();

  constructor(
    readonly version: string,
    readonly config: AppConfig,
    readonly router: TLRouter,
    readonly api: TLNetwork | undefined,
    readonly cellary: Store<unknown> | undefined,
    readonly store: AppStore | undefined,
    readonly engagement: EngagementClient | undefined,
  ) {
    // An override runs here before the subclass has initialised its own fields, so it may use the
    // maps declared above but nothing the subclass declares.
    this.loadInitialState();
    Injector.provide({ provide: APP_TOKEN, useValue: this });
    Injector.provide({ provide: API_TOKEN, useValue: api });
    Injector.provide({ provide: REDUX_STORE_TOKEN, useValue: store });
    Injector.provide({ provide: APP_CONFIG_TOKEN, useValue: config });
    Injector.provide({ provide: APP_VERSION_TOKEN, useValue: version });
    Injector.provide({ provide: API_CONTEXT_TOKEN, useValue: ApiContext });
    Injector.provide({ provide: APP_CONTEXT_TOKEN, useValue: AppContext });
    Injector.provide({ provide: REDUX_CONTEXT_TOKEN, useValue: ReduxContext });
    Injector.provide({ provide: ENGAGEMENT_SERVICE, useValue: engagement?.engagementService });
    Injector.provide({ provide: ENGAGEMENT_COMPONENT, useValue: engagement?.EngagementComp });
  }

  /** Makes an app of the class on which it is called, and starts it. */
  static async bootstrap<App extends TLAppBase>(this: AppClass<App>, config: AppConfig): Promise<App> {
    // Awaited before anything else is built, so whatever the hook prepares is in place when the
    // version, the client and the stores are made.
    await config.preLaunch?.();
    const version = await getVersion(config);
    const api = config.remote && new TLNetwork(config.remote);
    const stores = config.state && new StoreManager(config.state);
    // Without a state configuration the optional call skips its argument too, so no loader runs.
    // Otherwise the loaders finish before the store exists, and a failing one ends the launch.
    const store = stores?.getReduxStore(await stores.updatedInitialState());
    const cellary = config.cellary && initializeCellary(config.cellary);
    // The router's own configuration is spread last, so its entries override the ones given here.
    // A fork relies on this spread to hand over its location.
    const router = await TLRouter.register({
      api,
      shell: config.webShell,
      analytics: config.analytics,
      screenWrap: makeScreenWrapper({ store, cellary, provider: config.provider }),
      versionOverlay: await loadVersionOverlay(),
      ...config.router,
    });
    // The constructor provides the app under its token, which the screen wrapper requires when it
    // renders, so the instance has to exist before startApplication opens a screen.
    const app = new this(version, config, router, api, cellary, store, config.engagement);
    await app.startApplication();
    await app.getProfile();
    return app;
  }

  get routes(): TLRouter['routes'] {
    return this.router.routes;
  }

  abstract startApplication(): Promise<void>;

  /**
   * An arrow function keeps its this, which lets a subclass hand it over directly as the callback
   * of a promise.
   */
  markStable = (): void => this.isStable.next(true);

  /** Whether the dependencies of a keyed effect differ from those of its last run. */
  shouldRunServerEffect(key: string, dependencies: readonly unknown[]): boolean {
    const last = this.serverEffectDependencies.get(key);
    // The new list is stored whatever the answer is, so the next call compares with this one. For
    // one key, ['a', 1] runs as the first call, ['a', 1] again doesn't, and ['a', 2] does because
    // index 1 differs.
    this.serverEffectDependencies.set(key, dependencies);
    return !last || dependencies.some((value, index) => !Object.is(value, last[index]));
  }

  setInitialState = (key: string, value: unknown): void => {
    this.initialState.set(key, value);
  };

  getInitialState = (key: string): unknown => this.initialState.get(key);

  dumpInitialState = (): Record<string, unknown> => Object.fromEntries(this.initialState);

  /** For platforms that start from a rendered page. */
  protected loadInitialState(): void {}

  /**
   * Each value the stream emits overwrites the previous one under the key, until the app's
   * subscriptions are ended.
   */
  addInitialState(key: string, values: Observable<unknown>): void {
    this.addSubscription(values.subscribe((value) => this.setInitialState(key, value)));
  }

  addStableDependency(key: string, isStable: Observable<boolean>): void {
    // The first stream registered under a key stays; a later one with the same key is ignored.
    if (!this.stableDependencies.has(key)) this.stableDependencies.set(key, isStable);
  }

  /** Resolves once everything that was registered before the call is ready at the same time. */
  stable = (): Promise<boolean> => firstValueFrom(this.allReady().pipe(filter(Boolean)));

  /**
   * Looks at the first combined answer only, which comes once each dependency has emitted a value;
   * it doesn't wait for a change.
   */
  unstable = async (): Promise<boolean> => !(await firstValueFrom(this.allReady()));

  addSubscription(subscription: Subscription): void {
    this.subscriptions.add(subscription);
  }

  openUrl = (url: string, data?: Props): Promise<void> => this.router.open(url, data);

  updateProfile = async (attributes: Record<string, unknown>): Promise<boolean> => {
    const service = this.engagement?.engagementService;
    // Without an engagement service nothing is stored either, and the caller learns it from the
    // false.
    if (!service) return false;
    const entries = Object.entries(attributes).map(([key, value]) => ({
      key,
      value: JSON.stringify(value),
      type: typeof value,
    }));
    // The store is updated before the service is asked, so the screens see the new values without
    // waiting for the answer. An attribute { age: 30 } arrives in both as key 'age', value '30'
    // and type 'number', the type being taken before the value becomes text.
    this.store?.dispatch({ type: PROFILE_UPDATE, value: entries });
    return service.setProfileAttributes(entries);
  };

  getProfile = async (accountId?: string): Promise<unknown> =>
    this.engagement?.engagementService.getProfile(accountId);

  /** The profile belongs to the device, whoever is signed in. */
  updateAccountId = (_accountId: string): void => {};

  /**
   * The streams are collected at the moment of the call. The answer is true only while the app's
   * own flag and the latest value of each collected stream are true.
   */
  private allReady = (): Observable<boolean> =>
    combineLatest([this.isStable, ...this.stableDependencies.values()]).pipe(
      map((states) => states.every(Boolean)),
    );
}
