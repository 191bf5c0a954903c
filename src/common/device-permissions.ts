import { onAppStateChange } from '@platform/app-state';
import { startTracking } from '@platform/geolocation-sdk';
import * as location from '@platform/location';
import * as permissions from '@platform/permissions';
import * as photos from '@platform/photos';
import {
  getAfterFirstTimeLocationPermission,
  getAppBootCountdown,
  getAskLocationPermissionAgain,
  setAppBootCountdown,
  setAskLocationPermissionAgain,
} from './device-entries';
import { logError } from './log-error';

/** A device that can't be asked has not allowed it. */
const answer = (request: () => Promise<boolean>) => async (): Promise<boolean> => {
  try {
    return await request();
  } catch {
    return false;
  }
};

export const requestNotificationPermission = answer(permissions.requestNotifications);
export const requestDataTrackingPermission = answer(permissions.requestTracking);

/** Asks only where the answer can still become a better one. Rejects when the device fails. */
export async function requestLocationPermission({ requestingBackground = false } = {}) {
  const permission = await location.getPermission();
  const canAsk = permission === 'NOT_DETERMINED' || permission === 'GRANTED_FOREGROUND';
  return canAsk ? location.requestPermission({ inBackground: requestingBackground }) : permission;
}

export const hasNotificationPermission = permissions.hasNotifications;

export const hasLocationPermission = async (): Promise<boolean> =>
  (await location.getPermission()).startsWith('GRANTED');

/**
 * Whether it is time to ask for the location: until the shopper has answered once, and again after some starts of
 * the app. Who has allowed it for always is followed from here on.
 */
export async function shouldRequestLocationPermissons(): Promise<boolean> {
  const permission = await location.getPermission();
  if (permission === 'GRANTED_BACKGROUND') {
    startTracking();
    return false;
  }
  const countdown = await getAppBootCountdown();
  const wantsMore = permission === 'GRANTED_FOREGROUND' && (await getAskLocationPermissionAgain());
  const hasAnswered = await getAfterFirstTimeLocationPermission();
  if (!hasAnswered) await setAskLocationPermissionAgain('true');
  if (countdown > 0) void setAppBootCountdown(countdown - 1);
  return !hasAnswered || wantsMore || countdown === 0;
}

export const requestGalleryPermission = (): Promise<boolean> =>
  photos.requestPermission().catch((error) => {
    logError(error);
    return false;
  });

/** Resolves when the shopper has come back from there. */
export const asyncOpenSettings = (): Promise<void> =>
  new Promise((resolve) => {
    let previous: string | undefined;
    const stop = onAppStateChange((state) => {
      if (previous === 'background' && state === 'active') finish();
      previous = state;
    });
    const finish = () => {
      stop();
      resolve();
    };
    permissions.openSettings().catch((error) => {
      logError(error);
      finish();
    });
  });
