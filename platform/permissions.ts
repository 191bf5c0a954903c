import { Linking } from 'react-native';
import { getNotificationStatus } from './notification-status';

export { askForNotifications, getNotificationStatus } from './notification-status';

export const hasNotifications = async (): Promise<boolean> => (await getNotificationStatus()) === 'granted';

// Android shoppers aren't asked these two when the app starts.
export const requestNotifications = async (): Promise<boolean> => true;
export const requestTracking = async (): Promise<boolean> => true;

/** Where it can't, the shopper has to find them. */
export const canOpenSettings: boolean = true;

/** Opens the page of the system settings where the shopper can change what the app may do. */
export const openSettings = (): Promise<void> => Linking.openSettings();
