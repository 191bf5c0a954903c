import type { NotificationStatus } from './notification-status';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./permissions'), typeof import('./permissions.web')>;

const statuses: Record<NotificationPermission, NotificationStatus> = {
  default: 'denied',
  denied: 'blocked',
  granted: 'granted',
};

/** The browser's list of permissions may still say that it will ask where it blocks the question. */
export const getNotificationStatus = async (): Promise<NotificationStatus> =>
  'Notification' in window ? statuses[Notification.permission] : 'unavailable';

export async function askForNotifications() {
  if ('Notification' in window) await Notification.requestPermission();
  return getNotificationStatus();
}

export const hasNotifications = async () => (await getNotificationStatus()) === 'granted';

// Browsers want a press before such a question, and the app asks when it starts.
export const requestNotifications = hasNotifications;

/** There is no such permission in a browser, so nobody has given it. */
export const requestTracking = async () => false;

/** A page can't open the settings of its browser. */
export const canOpenSettings = false;

export const openSettings = async () => {};
