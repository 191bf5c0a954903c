import { type Map as LeafletMap, latLngBounds, type Marker, map as makeMap, tileLayer } from 'leaflet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { MapPinMarker } from './map-pin.web';
import { mapStyles } from './map-styles.web';
import type { MapController, MapRegion, MapViewProps } from './map-view';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./map-view'), typeof import('./map-view.web')>;

/** The server that the page came from draws them. */
const tiles = '/tiles/{z}/{x}/{y}.svg';

const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) =>
  latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );

/** It glides over a short way, and jumps over a long one. */
const controlMap = (map: LeafletMap, markers: ReadonlyMap<string, Marker>): MapController => ({
  showRegion: (region) => map.fitBounds(boundsOf(region)),
  showPlaces: (places, { top, right, bottom, left }) =>
    map.fitBounds(
      places.map(({ latitude, longitude }) => [latitude, longitude]),
      { paddingTopLeft: [left, top], paddingBottomRight: [right, bottom] },
    ),
  openCallout: (id) => markers.get(id)?.openPopup(),
});

export function MapView({ label, initialRegion, pins, onReady }: MapViewProps) {
  const place = useRef<HTMLElement>(null);
  const [map, setMap] = useState<LeafletMap>();
  const [markers] = useState(() => new Map<string, Marker>());

  const drawMap = useEffectEvent((element: HTMLElement) =>
    makeMap(element, { attributionControl: false })
      .fitBounds(boundsOf(initialRegion))
      .addLayer(tileLayer(tiles)),
  );
  useEffect(() => {
    const element = place.current;
    if (!element) return;
    let drawn: LeafletMap | undefined;
    const observer = new ResizeObserver(() => {
      // Without a size, a region would be shown as the whole world.
      const hasSize = element.clientWidth > 0 && element.clientHeight > 0;
      if (drawn) drawn.invalidateSize();
      else if (hasSize) {
        drawn = drawMap(element);
        setMap(drawn);
      }
    });
    observer.observe(element);
    return () => {
      observer.disconnect();
      drawn?.remove();
    };
  }, []);

  // The markers are there by now: effects of children come first.
  const handOver = useEffectEvent((drawn: LeafletMap) => onReady?.(controlMap(drawn, markers)));
  useEffect(() => {
    if (map) handOver(map);
  }, [map]);

  return (
    <>
      <style href="map" precedence="default">
        {mapStyles}
      </style>
      <section ref={place} aria-label={label} style={{ flex: 1, isolation: 'isolate' }} />
      {map && pins.map((pin) => <MapPinMarker key={pin.id} map={map} markers={markers} pin={pin} />)}
    </>
  );
}
