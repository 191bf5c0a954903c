import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Linking } from 'react-native';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./permissions'), typeof import('./permissions.ios')>;

export const hasNotifications = async () => (await getPermissionsAsync()).granted;

export async function requestNotifications() {
  if (await hasNotifications()) return true;
  const ios = { allowAlert: true, allowBadge: true, allowSound: true };
  return (await requestPermissionsAsync({ ios })).granted;
}

export async function requestTracking() {
  if ((await getTrackingPermissionsAsync()).granted) return true;
  return (await requestTrackingPermissionsAsync()).granted;
}

export const openSettings = () => Linking.openSettings();
