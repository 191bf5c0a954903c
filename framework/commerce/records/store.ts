import type { CommerceAddress } from './customer';

/** A shop in the street. */
export interface CommerceStore {
  id: string;
  name: string;
  address: CommerceAddress & { latitude: number; longitude: number };
  /** From the place that was searched. */
  distance: { distanceMiles: number; distanceKilometers: number };
  /** A line for each entry. */
  storeHours?: string[];
}
