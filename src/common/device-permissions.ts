import * as location from '@platform/location';
import * as permissions from '@platform/permissions';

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
