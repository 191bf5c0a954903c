import { type ReactNode, useRef } from 'react';
import { Image, type ImageSourcePropType, Platform, StyleSheet } from 'react-native';
import NativeMap, { Callout, type MapMarker, Marker } from 'react-native-maps';
import type { Position } from './location';

/** A place with the degrees around it that are to be seen. */
export interface MapRegion extends Position {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapPin {
  id: string;
  place: Position;
  /** What a screen reader calls it. */
  label: string;
  /** Its lower edge points at the place. */
  picture: ImageSourcePropType;
  size: { width: number; height: number };
  /** Shown by a press on the pin. iPhones draw a frame around the content, all else is the caller's. */
  callout?: { content: ReactNode; onPress: () => void };
}

interface Margins {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export interface MapController {
  showRegion: (region: MapRegion) => void;
  /** Takes in all places, and leaves so many points free on each side. */
  showPlaces: (places: readonly Position[], margins: Margins) => void;
  openCallout: (id: string) => void;
}

export interface MapViewProps {
  label: string;
  initialRegion: MapRegion;
  pins: readonly MapPin[];
  /** Called once, when the map can be moved. */
  onReady?: (map: MapController) => void;
}

/** Milliseconds after which Android's map knows its own size. */
const SETTLING = 100;

/** A map that can be dragged and zoomed, in the place that its parent leaves to it. */
export function MapView({ label, initialRegion, pins, onReady }: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const markers = useRef(new Map<string, MapMarker | null>());
  const controller: MapController = {
    showRegion: (region) => map.current?.animateToRegion(region),
    showPlaces: (places, edgePadding) => map.current?.fitToCoordinates([...places], { edgePadding }),
    openCallout: (id) => markers.current.get(id)?.showCallout(),
  };
  return (
    <NativeMap
      ref={map}
      accessibilityLabel={label}
      initialRegion={initialRegion}
      zoomControlEnabled
      style={styles.fill}
      onMapReady={() => setTimeout(() => onReady?.(controller), SETTLING)}
    >
      {pins.map(({ id, place, picture, size, callout, ...pin }) => (
        <Marker
          key={id}
          ref={(marker) => {
            markers.current.set(id, marker);
          }}
          accessibilityLabel={pin.label}
          coordinate={place}
          // Apple's maps would put the middle of the picture there.
          centerOffset={{ x: 0, y: -size.height / 2 }}
        >
          <Image source={picture} resizeMode="contain" style={size} />
          {callout && (
            <Callout tooltip={Platform.OS === 'android'} onPress={callout.onPress}>
              {callout.content}
            </Callout>
          )}
        </Marker>
      ))}
    </NativeMap>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
