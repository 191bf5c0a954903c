import { MapView } from '@platform/map-view';
import { noop } from '@src/common/views';
import { assetsImages } from '@src/theme';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { SwipeTabs } from '@src/widgets/SwipeTabs';
import { Text, View } from 'react-native';
import type { Exhibits } from './samples';

const harbour = { latitude: -33.87, longitude: 151.21 };
const beach = { latitude: -33.89, longitude: 151.27 };

const pin = { picture: assetsImages.mapPinBlack, size: { width: 32, height: 40 } };

/** What the screens of the stores are made of. */
export const storeWidgets: Exhibits = {
  MapView: {
    'with two pins': (
      <View style={{ height: 300 }}>
        <MapView
          label="Sydney"
          initialRegion={{ ...harbour, latitudeDelta: 0.2, longitudeDelta: 0.2 }}
          pins={[
            {
              ...pin,
              id: 'harbour',
              label: 'Harbour',
              place: harbour,
              callout: { content: <Text>Open the harbour</Text>, onPress: noop },
            },
            { ...pin, id: 'beach', label: 'Beach', place: beach },
          ]}
        />
      </View>
    ),
  },
  SwipeTabs: {
    'two pages': (
      <View style={{ height: 120 }}>
        <SwipeTabs
          tabs={[
            { title: 'Tops', content: <CTAButton text="All tops" /> },
            { title: 'Bottoms', content: <CTAButton text="All bottoms" /> },
          ]}
        />
      </View>
    ),
  },
};
