import { useAPI } from '@framework/app-shell/contexts';
import type { LegacyAppConfig, LegacyScreen, LegacyTab } from '@framework/app-shell/legacy/config';
import { useModals } from '@framework/app-shell/modals';
import {
  type ActivatedRoute,
  makeScreen,
  type ScreenComponent,
  useActivatedRoute,
  useNavigator,
} from '@framework/app-shell/router';
import { useWebShell } from '@framework/app-shell/web-shell/context';
import { parse } from 'qs';
import { createContext, use, useMemo, useState } from 'react';
import { LegacyNavigator } from './legacy-navigator';

export const IsModalContext = createContext(false);

const hideDevMenu = () => {};

/** What a link says of the props, all of it texts, under what the opener gave the screen. */
function givenProps({ query, data }: Pick<ActivatedRoute, 'query' | 'data'>) {
  // React would take the first two for its own.
  const { key, ref, ...props } = parse(query, { depth: 100, arrayLimit: 1000 });
  return { ...props, ...data };
}

/** A screen of the older kind as one of the route table. */
export const makeLegacyScreen = (
  Screen: LegacyScreen,
  tabs: readonly LegacyTab[],
  appConfig: Partial<LegacyAppConfig>,
): ScreenComponent =>
  makeScreen(function LegacyScreenHost(props) {
    const { componentId } = props;
    const router = useNavigator();
    const modals = useModals();
    const webShell = useWebShell();
    const api = useAPI();
    const isWebModal = use(IsModalContext);
    const match = useActivatedRoute();
    const { query, data } = match;
    const given = useMemo(() => givenProps({ query, data }), [query, data]);
    const [navigator] = useState(() => new LegacyNavigator(componentId, tabs, router, modals, webShell));
    // A link may name any prop, but takes none of the shell's away.
    return (
      <Screen
        {...given}
        api={api}
        appConfig={appConfig}
        devMenuHidden={false}
        hideDevMenu={hideDevMenu}
        isWebModal={isWebModal}
        location={router.location}
        match={match}
        navigator={navigator}
        tabs={tabs}
        {...props}
      />
    );
  }, {});
