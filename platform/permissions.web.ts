import type { NotificationStatus } from './notification-status';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./permissions'), typeof import('./permissions.web')>;

const statuses: Record<PermissionState, NotificationStatus> = {
  prompt: 'denied',
  denied: 'blocked',
  granted: 'granted',
};

export async function getNotificationStatus(): Promise<NotificationStatus> {
  if (!('Notification' in window)) return 'unavailable';
  const { state } = await navigator.permissions.query({ name: 'notifications' });
  return statuses[state];
}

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
