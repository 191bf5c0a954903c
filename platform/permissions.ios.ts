import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Linking } from 'react-native';
import { askForNotifications, getNotificationStatus } from './notification-status';
import type { SamePort } from './port';

export { askForNotifications, getNotificationStatus } from './notification-status';

export type Port = SamePort<typeof import('./permissions'), typeof import('./permissions.ios')>;

export const hasNotifications = async () => (await getNotificationStatus()) === 'granted';

export const requestNotifications = async () =>
  (await hasNotifications()) || (await askForNotifications()) === 'granted';

export async function requestTracking() {
  if ((await getTrackingPermissionsAsync()).granted) return true;
  return (await requestTrackingPermissionsAsync()).granted;
}

export const canOpenSettings = true;

export const openSettings = () => Linking.openSettings();
