import type { CommerceStore } from '@framework/commerce/records';
import { MapView } from '@platform/map-view';
import { assetsImages } from '@src/theme';
import { storePin } from '@src/widgets/stores/store-pin';

/** The streets around a store. */
export function StoreMap({ store }: { store: CommerceStore }) {
  const pin = storePin(store);
  return (
    <MapView
      label={store.name}
      initialRegion={{ ...pin.place, latitudeDelta: 0.002, longitudeDelta: 0.002 }}
      pins={[{ ...pin, picture: assetsImages.mapPinPink, size: { width: 26, height: 38 } }]}
    />
  );
}
