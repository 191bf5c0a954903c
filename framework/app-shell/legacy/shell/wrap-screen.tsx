/*
 * Wraps a screen of the older kind in what the shell gives it: a navigator, handlers for its top
 * bar buttons, a report to the analytics and the version badge. `wrapScreen` runs once for a
 * registration and returns a component with static `options`, which `TLApp` registers along with
 * it. A press on the badge opens the developer menu, and hiding the menu sets `devMenuHidden` in
 * the store, which takes the badge off every screen that shares that store.
 */
import { VersionBadge } from '@framework/app-shell/dev-menu/VersionBadge';
import { envName } from '@framework/app-shell/environment';
import type { LegacyAppConfig, LegacyScreen } from '@framework/app-shell/legacy/config';
import type { TLNetwork } from '@framework/network';
import { showDevMenu } from '@platform/native-constants';
import { isRegistered, onButtonPressed, type Props, type StaticOptions } from '@platform/navigation';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Navigator } from './navigator';
import { type GlobalData, setGlobalData } from './store';

/** The screen that the developer menu is registered as. */
export const DEV_MENU = 'devMenu';

/** The buttons of a screen stand beside its options. Options that are made for each showing have their own. */
function optionsOf({ options = {}, leftButtons = [], rightButtons = [] }: LegacyScreen): StaticOptions {
  // Options given as a function are passed on as they are, without the buttons.
  if (typeof options === 'function') return options;
  const buttons = {
    leftButtons: leftButtons.map(({ button }) => button),
    rightButtons: rightButtons.map(({ button }) => button),
  };
  // The button lists replace any in `options.topBar`, even when they are empty; the rest of the
  // top bar is kept.
  return { ...options, topBar: { ...options.topBar, ...buttons } };
}

/**
 * Version "1.2.0" with label "v3" in an environment named "qa" reads "1.2.0v3 env:qa".
 */
const versionOf = ({ version, packageJson, codePushVersionLabel = '' }: LegacyAppConfig) =>
  `${version ?? packageJson?.version ?? ''}${codePushVersionLabel} env:${envName}`;

async function openDevMenu(navigator: Navigator, hideDevMenu: () => void) {
  // The menu's own id keeps the badge off it.
  const passProps = { hideDevMenu, testID: DEV_MENU };
  const options = { topBar: { title: { text: 'TESSEL Dev Menu' } } };
  try {
    // Thrown into the `catch` below, so a menu that isn't registered ends in the same warning as a
    // modal that fails.
    if (!isRegistered(DEV_MENU)) throw new Error('This build has no developer menu');
    await navigator.showModal({
      stack: { children: [{ component: { name: DEV_MENU, passProps, options } }] },
    });
  } catch (error) {
    console.warn('openDevMenu SHOWMODAL error:', error);
  }
}

interface GenericScreenProps extends Props {
  componentId: string;
  testID?: string;
  appConfig?: LegacyAppConfig;
}

/** A screen with its navigator, its buttons and, where developers or testers use the app, the version on it. */
export function wrapScreen(Screen: LegacyScreen, appConfig: LegacyAppConfig, api: TLNetwork) {
  // For a screen inside a higher-order component, the inner one decides about tracking and is the
  // one reported.
  const { leftButtons = [], rightButtons = [], WrappedComponent: inner = Screen } = Screen;
  const hasBadge = showDevMenu || appConfig.env?.isTESSEL;

  function GenericScreen(props: GenericScreenProps) {
    // An `appConfig` among the props supplies only the tabs here; everything else in this function
    // uses the config given to `wrapScreen`.
    const { componentId, testID, appConfig: { tabs = [] } = appConfig } = props;
    // Made on the first render and kept while the screen is mounted, so the effect below doesn't
    // bind the buttons again at each render.
    const [navigator] = useState(() => new Navigator({ componentId, tabs }));
    const devMenuHidden = useSelector(({ global }: { global: GlobalData }) => global.devMenuHidden);
    const dispatch = useDispatch();
    const hideDevMenu = () => dispatch(setGlobalData({ devMenuHidden: true }));
    useEffect(() => {
      const ends = [...rightButtons, ...leftButtons].map(({ button, action }) =>
        onButtonPressed({ componentId, buttonId: button.id, run: () => action(navigator) }),
      );
      // Without this, the handlers would outlive the screen.
      return () => {
        for (const end of ends) end();
      };
    }, [componentId, navigator]);
    // The empty list makes it one report per mount, not one per appearance.
    useEffect(() => {
      if (!inner.disableTracking) appConfig.analytics?.screenview(inner, { url: inner.name });
    }, []);
    // Spread after the props, so a passed prop with one of these names can't displace the shell's.
    const shell = { devMenuHidden, hideDevMenu, api, appConfig, navigator };
    return (
      <View style={styles.fill}>
        <Screen {...props} {...shell} />
        {hasBadge && testID !== DEV_MENU && !devMenuHidden && (
          <VersionBadge version={versionOf(appConfig)} onPress={() => openDevMenu(navigator, hideDevMenu)} />
        )}
      </View>
    );
  }
  GenericScreen.options = optionsOf(Screen);
  return GenericScreen;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
