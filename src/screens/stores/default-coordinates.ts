import type { MapRegion } from '@platform/map-view';
import { getCurrentRegion, type Region } from '@src/environment/regions';

const square = (latitude: number, longitude: number, delta: number): MapRegion => ({
  latitude,
  longitude,
  latitudeDelta: delta,
  longitudeDelta: delta,
});

const australia = square(-25.2744, 133.7751, 40);

/** The part of the world that a map without a store shows. */
export const defaultCoordinates: Partial<Record<Region, MapRegion>> = {
  au: australia,
  us: square(37.0902, -95.7129, 60),
  nz: square(-41.6644, 173.404444, 60),
};

export const getDefaultRegion = () => defaultCoordinates[getCurrentRegion()] ?? australia;
