import * as Location from 'expo-location';

export type LocationPermission = 'NOT_DETERMINED' | 'DENIED' | 'GRANTED_FOREGROUND' | 'GRANTED_BACKGROUND';

export interface Position {
  latitude: number;
  longitude: number;
}

function describe({ granted, status, ios }: Location.LocationPermissionResponse): LocationPermission {
  if (!granted) return status === 'undetermined' ? 'NOT_DETERMINED' : 'DENIED';
  return ios?.scope === 'always' ? 'GRANTED_BACKGROUND' : 'GRANTED_FOREGROUND';
}

export const getPermission = async (): Promise<LocationPermission> =>
  describe(await Location.getForegroundPermissionsAsync());

/** Asks to know the position while the app is used or, when told so, also while it isn't. */
export async function requestPermission({ inBackground = false } = {}): Promise<LocationPermission> {
  const foreground = await Location.requestForegroundPermissionsAsync();
  // The app's settings for Android don't declare the second step, and asking for it would fail.
  const hasSecondStep = foreground.granted && foreground.ios;
  if (inBackground && hasSecondStep) await Location.requestBackgroundPermissionsAsync();
  return getPermission();
}

/** Rejects when the shopper hasn't allowed it yet; it never asks. */
export async function getPosition(): Promise<Position> {
  const { coords } = await Location.getCurrentPositionAsync({ mayShowUserSettingsDialog: false });
  return { latitude: coords.latitude, longitude: coords.longitude };
}

/** Where the places are that a name or an address may mean, as far as the system knows them. */
export const findPlaces = (text: string): Promise<Position[]> => Location.geocodeAsync(text);
