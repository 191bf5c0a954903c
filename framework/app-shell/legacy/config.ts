import type { AppConfig } from '@framework/app-shell/app-config';
import type { StoreConfig } from '@framework/app-shell/store/store-manager';
import type { WebShellParts } from '@framework/app-shell/web-shell/parts';
import type {
  BottomTabOptions,
  ComponentLayout,
  Options,
  StaticOptions,
  TopBarButton,
} from '@platform/navigation';
import type { ComponentType } from 'react';
import type { Middleware } from 'redux';
import type { DevMenuEnvironment } from './dev-menu/DevMenu';
import type { AppRoute } from './pages/app-router';
import type { Navigator } from './shell/navigator';

export interface ScreenButton {
  button: TopBarButton;
  action: (navigator: Navigator) => void;
}

interface ScreenStatics {
  /** Where the screen stands in an address. */
  path?: string;
  options?: StaticOptions;
  leftButtons?: ScreenButton[];
  rightButtons?: ScreenButton[];
  disableTracking?: boolean;
  /** The screen inside one that is connected to the store. */
  WrappedComponent?: LegacyScreen;
}

/** A screen that others open by its name. */
// biome-ignore lint/suspicious/noExplicitAny: what a screen is given is between its opener and the screen
export type LegacyScreen = ComponentType<any> & ScreenStatics;

export interface LegacyTab extends Pick<BottomTabOptions, 'text' | 'icon' | 'selectedIcon'> {
  /** Of the screen that the tab begins with. */
  name: string;
  id?: string;
  options?: Options;
  label?: string;
}

export interface LegacyDrawers {
  left?: { screen: string };
  right?: { screen: string };
  /** Seconds. */
  webDuration?: number;
  webOverlayOpacity?: number;
  webSlideContainer?: boolean;
  webWidth?: string;
  webOpacity?: number;
  webLeftBackgroundColor?: string;
  webRightBackgroundColor?: string;
}

export interface LegacyEnvironment extends DevMenuEnvironment {
  /** Shows the version on every screen, whatever the build says. */
  isTESSEL?: boolean;
  /** The service that publishes the app's pages. It is asked with the token. */
  engagement?: { baseURL: string; appId: string };
  cmsToken?: string;
}

interface NamedScreen {
  component: ComponentLayout;
}

export const isLegacyScreen = (target: true | NamedScreen | LegacyScreen): target is LegacyScreen =>
  target !== true && !('component' in target);

/** An app whose screens know each other by their names. */
export interface LegacyAppConfig
  extends Omit<StoreConfig, 'middleware'>,
    Pick<AppConfig, 'root' | 'remote' | 'version' | 'router' | 'hydrate' | 'serverSide'> {
  screens: Record<string, LegacyScreen>;
  /** The one that the app starts with. */
  screen?: ComponentLayout;
  tabs?: LegacyTab[];
  /** "singleScreen" for an app without tabs. */
  appType?: string;
  defaultOptions?: Options;
  bottomTabsId?: string;
  bottomTabsOptions?: Options;
  popToRootOnTabPressAndroid?: boolean;
  /** Shown for what doesn't exist: the first screen, another one or a component. */
  notFoundRedirect?: true | NamedScreen | LegacyScreen;
  drawer?: LegacyDrawers;
  webShell?: WebShellParts;
  webBasename?: string;
  storeMiddleware?: Middleware[];
  env?: LegacyEnvironment;
  /** Pages of the app's own, by the patterns of their paths. */
  routerConfig?: Record<string, AppRoute>;
  /** Screens that the developer menu leads to. */
  devMenuScreens?: ComponentLayout[];
  analytics?: { screenview: (screen: string | LegacyScreen, properties: Record<string, unknown>) => unknown };
  packageJson?: { version?: string };
  /** Of the over-the-air update that runs. */
  codePushVersionLabel?: string;
}
