import { getPosition } from '@platform/location';
import { requestLocationPermission } from '@src/common/device-permissions';
import { logError } from '@src/common/log-error';
import type { StoreFilters } from '@src/data/shop/data-source';
import { storesSelector } from '@src/store/stores/selectors';
import { getNearbyStores } from '@src/store/stores/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { useState } from 'react';

/** Finds the stores around a place. Those found last stand there until others are. */
export function useStoreSearch() {
  const { dispatch, getState } = useAppStore();
  const [stores, setStores] = useState(() => storesSelector(getState()));
  const [isSearching, setSearching] = useState(false);

  /** True once the stores are there; false without a place or an answer. */
  const search = async (findPlace: () => Promise<StoreFilters | undefined>): Promise<boolean> => {
    setSearching(true);
    try {
      const filters = await findPlace();
      if (filters) setStores(await getNearbyStores({ dispatch, filters }));
      return filters !== undefined;
    } catch (error) {
      logError(error);
      showFailure();
      return false;
    } finally {
      setSearching(false);
    }
  };

  return {
    stores,
    isSearching,
    searchByPostalCode: (postalCode: string) => search(async () => ({ postal_code: postalCode })),
    searchAroundShopper: () =>
      search(async () => {
        const permission = await requestLocationPermission();
        return permission === 'NOT_DETERMINED' || permission === 'DENIED' ? undefined : getPosition();
      }),
  };
}
