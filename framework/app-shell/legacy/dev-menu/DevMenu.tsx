import type { DevMenuHost, ReleaseConfig, SecureItemOptions } from '@framework/app-shell/dev-menu/host';
import { Menu } from '@framework/app-shell/dev-menu/Menu';
import type { ComponentLayout } from '@platform/navigation';
import { restartApp } from '@platform/restart';
import { Platform } from 'react-native';
import { TouchableRow } from './TouchableRow';

/** What the menu reads of an app's environment. */
export interface DevMenuEnvironment {
  /** The app on the update service, for each platform. */
  codepush?: { readonly [platform: string]: ReleaseConfig | undefined };
  sInfoKeys?: SecureItemOptions;
}

interface DevMenuProps {
  appConfig: {
    env?: DevMenuEnvironment;
    /** Screens for developers. */
    devMenuScreens?: readonly ComponentLayout[];
  };
  /** Of the menu's own screen. */
  navigator: {
    push: (layout: { component: ComponentLayout }) => Promise<unknown>;
    dismissModal: () => Promise<unknown>;
  };
  /** Takes the badge off every screen. */
  hideDevMenu: () => void;
}

const FAILED_TO_CLOSE = 'DevMenu DISMISSMODAL error:';

/** The developer menu of apps of the older shell, which show it as a screen. */
export function DevMenu({ appConfig: { env, devMenuScreens = [] }, navigator, hideDevMenu }: DevMenuProps) {
  const host: DevMenuHost = {
    isPageKept: Boolean,
    pageNotKept: '',
    clearedItems: env?.sInfoKeys,
    codepush: env?.codepush?.[Platform.OS],
    hide: () => {
      hideDevMenu();
      navigator.dismissModal().catch((error) => console.warn(FAILED_TO_CLOSE, error));
    },
    close: () => {
      navigator.dismissModal().catch((error) => console.log(FAILED_TO_CLOSE, error));
    },
    restart: () => {
      hideDevMenu();
      navigator.dismissModal().then(restartApp, (error) => console.warn(FAILED_TO_CLOSE, error));
    },
  };
  const pushToScreen = (component: ComponentLayout) =>
    navigator.push({ component }).catch((error) => console.log('DevMenu PUSH error:', error));
  return (
    <Menu host={host}>
      {devMenuScreens.map((screen) => (
        <TouchableRow
          key={screen.name}
          text={screen.options?.topBar?.title?.text || screen.name}
          onPress={() => pushToScreen(screen)}
        />
      ))}
    </Menu>
  );
}
