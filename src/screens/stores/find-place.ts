import { findPlaces, type Position } from '@platform/location';
import { logError } from '@src/common/log-error';
import { noop } from '@src/common/views';
import { geocode } from '@src/data/geocode';
import { getCurrentRegion } from '@src/environment/regions';

/** Where in the shopper's country a place is that they have typed. The device may know one that the service doesn't. */
export async function findPlace(text: string): Promise<Position | undefined> {
  const answer = await geocode({ query: text, country: [getCurrentRegion()] }).catch(noop);
  const places = answer?.addresses?.length === 0 ? await findPlaces(text).catch(logError) : answer?.addresses;
  return places?.[0];
}
