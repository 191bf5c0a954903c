import type { CellaryConfig } from '@framework/cellary';
import type { NetworkOptions } from '@framework/network';
import type { SecureStorage } from '@platform/secure-storage';
import type { ComponentType, ReactNode } from 'react';
import type { SecureItemOptions } from './dev-menu/host';
import type { RouterOptions } from './router/router';
import type { ProfileAttribute } from './store/profile';
import type { AppStore, StoreConfig } from './store/store-manager';
import type { WebShellSource } from './web-shell/parts';

export interface EngagementClient {
  engagementService: {
    setProfileAttributes: (attributes: ProfileAttribute[]) => Promise<boolean>;
    getProfile: (accountId?: string) => Promise<unknown>;
  };
  // biome-ignore lint/suspicious/noExplicitAny: each feed gives the component what its content needs
  EngagementComp: ComponentType<any>;
}

export type StoreProviderView = ComponentType<{ store: AppStore; children: ReactNode }>;

/** Everything that makes one app out of the shell. */
export interface AppConfig {
  appId?: string;
  version?: string;
  /** Options of the HTTP client that serves the builder service. */
  remote?: NetworkOptions;
  state?: StoreConfig;
  /** Put around every screen with the app store. */
  provider?: StoreProviderView;
  router?: RouterOptions;
  cellary?: CellaryConfig;
  engagement?: EngagementClient;
  /** What stands around the screens in a browser. */
  webShell?: WebShellSource;
  /** Carried for other platforms. */
  root?: unknown;
  hydrate?: unknown;
  serverSide?: unknown;
  analytics?: RouterOptions['analytics'];
  /** Awaited before anything else. */
  preLaunch?: () => Promise<void>;
  /** Takes the place of the address that opened the app. */
  getInitialURL?: () => Promise<string | undefined>;
  onDestroy?: (this: AppConfig) => void;
  /** Where the app keeps the secrets of its shopper, which the developer menu lists and clears. */
  secureItems?: () => Promise<SecureStorage>;
  /** What a restart from that menu clears in their place. */
  sInfoOptions?: SecureItemOptions;
}
