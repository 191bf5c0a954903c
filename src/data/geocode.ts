import { TLNetwork } from '@framework/network';
import { logError } from '@src/common/log-error';
import { env } from '@src/environment';

interface PlaceQuery {
  /** A postal code, a name or a whole address. */
  query: string;
  /** Kinds of places to look among. */
  layers?: readonly string[];
  /** Codes of the countries to look in. */
  country?: readonly string[];
}

interface PlacesDocument {
  /** The likeliest first. */
  addresses?: { city?: string; stateCode?: string; latitude: number; longitude: number }[];
}

const network = new TLNetwork(env.app.radarIO);

/** Finds out where a place is. It logs a failure itself before it rejects. */
export async function geocode({ query, layers, country }: PlaceQuery): Promise<PlacesDocument> {
  const params = { query, layers: layers?.join(','), country: country?.join(',') };
  try {
    return (await network.get<PlacesDocument>('/geocode/forward', { params })).data;
  } catch (error) {
    logError(error);
    throw error;
  }
}
