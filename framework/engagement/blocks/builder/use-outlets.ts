import { builderNetwork } from '@framework/engagement/builder-network';
import { useEffect, useState } from 'react';
import type { ViewStyle } from 'react-native';

/** Where a published screen is found. */
export interface ScreenAddress {
  screenId: string;
  /** Of the app in the builder. */
  appId: string;
}

/** A component of a screen, in the builder's own form. */
interface ScreenComponent {
  id: string | number;
  /** Ends with a version, as in "PortalOutletV3". */
  type: string;
  props?: { name?: string; style?: ViewStyle };
}

async function loadOutlets({ appId, screenId }: ScreenAddress, environment?: string) {
  const [app, screen] = [appId, screenId].map(encodeURIComponent);
  const path = `/properties/${app}/published-screens/${screen}/components`;
  const { data } = await builderNetwork(environment).get<ScreenComponent[]>(path);
  return data.filter(({ type }) => type.startsWith('PortalOutlet'));
}

/** The places that a screen of the builder keeps for parts of the app. None while it isn't there. */
export function useOutlets({ appId, screenId }: Partial<ScreenAddress>, environment?: string) {
  const [outlets, setOutlets] = useState<ScreenComponent[]>([]);
  useEffect(() => {
    if (!appId || !screenId) {
      console.error('screenId and/or bravixPropertyId not provided by component');
      return;
    }
    loadOutlets({ appId, screenId }, environment).then(setOutlets, (error) =>
      console.error('An error has occurred', error),
    );
  }, [appId, screenId, environment]);
  return outlets;
}
