import * as Location from 'expo-location';
import { Location as NewLocation } from 'expo-location/next';

export type LocationPermission = 'NOT_DETERMINED' | 'DENIED' | 'GRANTED_FOREGROUND' | 'GRANTED_BACKGROUND';

export interface Position {
  latitude: number;
  longitude: number;
}

export interface PositionRequest {
  /** As exactly as the device can tell. */
  isExact?: boolean;
  /** How long to wait for it, in milliseconds. */
  timeout?: number;
  /** How old a position may be that the device knows already, in milliseconds. */
  maximumAge?: number;
}

export async function getPermission(): Promise<LocationPermission> {
  // On Android, "denied" is also who has refused once, or has allowed it for one time only.
  const { granted, canAskAgain } = await Location.getForegroundPermissionsAsync();
  if (!granted) return canAskAgain ? 'NOT_DETERMINED' : 'DENIED';
  const always = await Location.getBackgroundPermissionsAsync();
  return always.granted ? 'GRANTED_BACKGROUND' : 'GRANTED_FOREGROUND';
}

/** Asks to know the position while the app is used or, when told so, also while it isn't. */
export async function requestPermission({ inBackground = false } = {}): Promise<LocationPermission> {
  const { granted } = await Location.requestForegroundPermissionsAsync();
  if (inBackground && granted) await Location.requestBackgroundPermissionsAsync();
  return getPermission();
}

/** A phone looks for its position without an end. */
function findPosition({ isExact, timeout }: PositionRequest): Promise<Location.LocationObject> {
  const { High, Balanced } = Location.Accuracy;
  const accuracy = isExact ? High : Balanced;
  return new Promise((resolve, reject) => {
    const giveUp = () => reject(new Error('The position was not found in time'));
    const timer = timeout === undefined ? undefined : setTimeout(giveUp, timeout);
    Location.getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false })
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}

/** Rejects when the shopper hasn't allowed it yet; it never asks. */
export async function getPosition(request: PositionRequest = {}): Promise<Position> {
  const { maximumAge } = request;
  const known = maximumAge ? await Location.getLastKnownPositionAsync({ maxAge: maximumAge }) : undefined;
  const { coords } = known ?? (await findPosition(request));
  return { latitude: coords.latitude, longitude: coords.longitude };
}

/**
 * Where the places are that a name or an address may mean, as far as the system knows them. On Android, the package's
 * older function tells it only to those who share their position.
 */
export const findPlaces = async (text: string): Promise<Position[]> =>
  (await NewLocation.geocode(text)).map(({ coordinates }) => coordinates);
