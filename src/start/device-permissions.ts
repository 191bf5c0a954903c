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
