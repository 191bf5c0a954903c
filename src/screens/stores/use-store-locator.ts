import { getPosition, type Position } from '@platform/location';
import { hasLocationPermission } from '@src/common/device-permissions';
import { logError } from '@src/common/log-error';
import { noop } from '@src/common/views';
import { getNearbyStores } from '@src/store/stores/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { useOwnScreen } from '@src/widgets/frame/use-own-screen';
import { useOnboarding } from '@src/widgets/onboarding/use-onboarding';
import { whileBusy } from '@src/widgets/sheets/while-busy';
import { useEffect, useEffectEvent, useRef } from 'react';
import { findPlace } from './find-place';

/** The middle of Melbourne, for as long as nothing is known of the shopper. */
const startPlace: Position = { latitude: -37.8136, longitude: 144.9631 };

/** Looks for the stores around a place: that of the shopper, as far as it is known, or one that they type. */
export function useStoreLocator() {
  const { dispatch } = useAppStore();
  const { isOpen } = useOwnScreen();
  const { showRequestLocationPermissionModal } = useOnboarding();
  const lastBegun = useRef(0);
  const lastShown = useRef(0);

  /** Gives the function that goes on with the search once its place has been found, or can't be. */
  const beginSearch = () => {
    lastBegun.current += 1;
    const number = lastBegun.current;
    return (place?: Position) => {
      // A newer one may have been quicker, and the shopper may have left.
      if (number < lastShown.current || !isOpen()) return;
      lastShown.current = number;
      getNearbyStores({ dispatch, filters: place }).catch(logError);
    };
  };

  const searchByGeolocation = useOneAtATime(async () => {
    const search = beginSearch();
    if (await hasLocationPermission()) search(await getPosition());
    else await showRequestLocationPermissionModal().catch(noop);
  });

  const searchByTerm = async (text: string) => {
    const search = beginSearch();
    // The stores of the last place are still there to be pressed.
    search(await whileBusy(findPlace(text)));
  };

  const searchAtFirst = useEffectEvent(() => {
    beginSearch()(startPlace);
    searchByGeolocation();
  });
  useEffect(() => searchAtFirst(), []);

  return { searchByGeolocation, searchByTerm };
}
