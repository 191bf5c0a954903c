import { divIcon, type Map as LeafletMap, type Marker, marker } from 'leaflet';
import { useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { Image } from 'react-native';
import type { MapPin } from './map-view';

interface MapPinMarkerProps {
  map: LeafletMap;
  /** Gets the marker under the id of its pin. */
  markers: Map<string, Marker>;
  pin: MapPin;
}

/** The map keeps two elements of the page for a pin, and moves them. This draws what is in them. */
export function MapPinMarker({ map, markers, pin }: MapPinMarkerProps) {
  const { id, label, picture, callout } = pin;
  const { latitude, longitude } = pin.place;
  const { width, height } = pin.size;
  const hasCallout = callout !== undefined;
  const [elements] = useState(() => ({
    picture: document.createElement('div'),
    callout: document.createElement('div'),
  }));

  useEffect(() => {
    const icon = divIcon({
      className: '',
      html: elements.picture,
      iconSize: [width, height],
      iconAnchor: [width / 2, height],
      popupAnchor: [0, -height],
    });
    const added = marker([latitude, longitude], { icon }).addTo(map);
    if (hasCallout) added.bindPopup(elements.callout, { closeButton: false, offset: [0, -4] });
    markers.set(id, added);
    return () => {
      markers.delete(id);
      added.remove();
    };
  }, [map, markers, elements, id, latitude, longitude, width, height, hasCallout]);

  return (
    <>
      {createPortal(
        <Image aria-label={label} source={picture} resizeMode="contain" style={pin.size} />,
        elements.picture,
      )}
      {callout &&
        createPortal(
          <button type="button" style={{ all: 'unset', cursor: 'pointer' }} onClick={callout.onPress}>
            {callout.content}
          </button>,
          elements.callout,
        )}
    </>
  );
}
