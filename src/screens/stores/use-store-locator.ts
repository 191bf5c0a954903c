import { getPosition, type Position } from '@platform/location';
import { hasLocationPermission } from '@src/common/device-permissions';
import { logError } from '@src/common/log-error';
import { noop } from '@src/common/views';
import { getNearbyStores } from '@src/store/stores/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { useOwnScreen } from '@src/widgets/frame/use-own-screen';
import { useOnboarding } from '@src/widgets/onboarding/use-onboarding';
import { useEffect, useEffectEvent, useRef } from 'react';
import { findPlace } from './find-place';

/** The middle of Melbourne, for as long as nothing is known of the shopper. */
const startPlace: Position = { latitude: -37.8136, longitude: 144.9631 };

/** Looks for the stores around a place: that of the shopper, as far as it is known, or one that they type. */
export function useStoreLocator() {
  const { dispatch } = useAppStore();
  const { isOpen } = useOwnScreen();
  const { showRequestLocationPermissionModal } = useOnboarding();
  /** Whether the stores around the shopper are what they want: not any more once they have typed another place. */
  const isNearWanted = useRef(false);

  const search = (filters: Position | Promise<Position | undefined>) => {
    isNearWanted.current = false;
    getNearbyStores({ dispatch, filters }).catch(logError);
  };

  const locate = useOneAtATime(async () => {
    if (!(await hasLocationPermission())) return showRequestLocationPermissionModal().catch(noop);
    const place = await getPosition();
    if (isNearWanted.current && isOpen()) search(place);
  });
  const searchByGeolocation = () => {
    isNearWanted.current = true;
    locate();
  };

  const searchAtFirst = useEffectEvent(() => {
    search(startPlace);
    searchByGeolocation();
  });
  useEffect(() => searchAtFirst(), []);

  return { searchByGeolocation, searchByTerm: (text: string) => search(findPlace(text)) };
}
