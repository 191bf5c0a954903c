import type { SamePort } from './port';

export type Port = SamePort<typeof import('./permissions'), typeof import('./permissions.web')>;

export const hasNotifications = async () => 'Notification' in window && Notification.permission === 'granted';

// Browsers want a press before such a question, and the app asks when it starts.
export const requestNotifications = hasNotifications;

/** There is no such permission in a browser, so nobody has given it. */
export const requestTracking = async () => false;

/** A page can't open the settings of its browser. */
export const openSettings = async () => {};
