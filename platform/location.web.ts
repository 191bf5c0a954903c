import type { LocationPermission, Position, PositionRequest } from './location';
import type { SamePort } from './port';
import { sdkCalls } from './sdk-calls';

export type Port = SamePort<typeof import('./location'), typeof import('./location.web')>;

const record = sdkCalls('geolocation');

const permissions: Record<PermissionState, LocationPermission> = {
  prompt: 'NOT_DETERMINED',
  denied: 'DENIED',
  granted: 'GRANTED_FOREGROUND',
};

/** In this visit. Safari goes on saying that it will ask, or keeps no permissions. */
let hasAgreed = false;
/** Whoever tells of an agreement tells of its end, too. */
let isTold = false;

const readPosition = ({ isExact, timeout, maximumAge }: PositionRequest = {}) =>
  new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => {
        hasAgreed = true;
        resolve({ latitude: coords.latitude, longitude: coords.longitude });
      },
      ({ code, PERMISSION_DENIED, message }) => {
        hasAgreed = code !== PERMISSION_DENIED;
        reject(new Error(message));
      },
      { enableHighAccuracy: isExact, timeout, maximumAge },
    );
  });

export async function getPermission() {
  const status = await navigator.permissions?.query({ name: 'geolocation' });
  const state = status?.state ?? 'prompt';
  isTold ||= state === 'granted';
  return permissions[state === 'prompt' && hasAgreed && !isTold ? 'granted' : state];
}

export async function requestPermission() {
  // A browser asks when a page wants to know the position; how that went, the permission tells.
  if ((await getPermission()) === 'NOT_DETERMINED') await readPosition().catch(() => {});
  return getPermission();
}

export async function getPosition(request?: PositionRequest) {
  if ((await getPermission()) !== 'GRANTED_FOREGROUND') throw new Error('The position may not be read');
  return readPosition(request);
}

/** No browser knows any. */
export async function findPlaces(text: string) {
  record('findPlaces', text);
  return [];
}
