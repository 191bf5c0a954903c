import type { CommerceStore } from '@framework/commerce/records';
import { type MapController, MapView } from '@platform/map-view';
import { preferredStoreSelector } from '@src/store/account/selectors';
import { assetsImages } from '@src/theme';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { storePin } from '@src/widgets/stores/store-pin';
import { useSelector } from 'react-redux';
import { getDefaultRegion } from './default-coordinates';
import { StoreInfoTooltip } from './StoreInfoTooltip';
import { StoreListItem } from './StoreListItem';
import { shownStores } from './shown-stores';
import { useOpenStore } from './use-open-store';

const PIN_SIZE = { width: 32, height: 40 };
const CLOSE = { latitudeDelta: 0.005, longitudeDelta: 0.005 };
/** Pins stand above their places. */
const margins = { top: 15 + PIN_SIZE.height, right: 15, bottom: 15, left: 15 };

const placeOf = (store: CommerceStore) => storePin(store).place;

/** The stores on a map, which is made anew for each search. The customer's own store stands above it. */
export function StoresMap() {
  const openStore = useOpenStore();
  const { loading, value: stores = [] } = useSelector(shownStores);
  const preferred = useSelector(preferredStoreSelector);
  if (loading) return <SuspenseView loading />;

  const showStores = (map: MapController) => {
    const [store, ...others] = stores;
    if (!store) return;
    if (others.length > 0) return map.showPlaces(stores.map(placeOf), margins);
    map.showRegion({ ...placeOf(store), ...CLOSE });
    map.openCallout(store.id);
  };
  return (
    <>
      {preferred && <StoreListItem item={preferred} isPreferred isFromStoreMapTab />}
      <MapView
        // With a row above it, it has less room to show all stores in.
        key={preferred?.id}
        label="Map View"
        initialRegion={getDefaultRegion()}
        pins={stores.map((store) => ({
          ...storePin(store),
          picture: assetsImages.mapPinBlack,
          size: PIN_SIZE,
          callout: {
            content: <StoreInfoTooltip store={store} />,
            onPress: () => openStore(store),
          },
        }))}
        onReady={showStores}
      />
    </>
  );
}
