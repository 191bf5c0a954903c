import {
  getPermissionsAsync,
  IosAuthorizationStatus,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from 'expo-notifications';

/**
 * Whether the app may send messages. "denied" can still be asked for, "blocked" only be changed in the settings.
 * "limited" ones come without a sound.
 */
export type NotificationStatus = 'unavailable' | 'denied' | 'blocked' | 'limited' | 'granted';

function describe({ granted, canAskAgain, ios }: NotificationPermissionsStatus): NotificationStatus {
  if (granted) return 'granted';
  if (ios && ios.status === IosAuthorizationStatus.PROVISIONAL) return 'limited';
  return canAskAgain ? 'denied' : 'blocked';
}

export const getNotificationStatus = async (): Promise<NotificationStatus> =>
  describe(await getPermissionsAsync());

export async function askForNotifications(): Promise<NotificationStatus> {
  const ios = { allowAlert: true, allowBadge: true, allowSound: true };
  return describe(await requestPermissionsAsync({ ios }));
}
