import { Linking } from 'react-native';
import type { Unsubscribe } from './emitter';

/** The address that opened the app, if one did. */
export const getInitialUrl = async (): Promise<string | undefined> =>
  (await Linking.getInitialURL()) ?? undefined;

/** Tells of every address that is opened with the app while it runs. */
export function onUrl(listener: (url: string) => void): Unsubscribe {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** Whether an address leads into the app: a path, or one with the app's own scheme. */
export const isOwnUrl = (url: string): boolean =>
  !/^[a-z][a-z\d+.-]*:/i.test(url) || url.startsWith(`${process.env.EXPO_PUBLIC_APP_SCHEME}:`);

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Hands an address (a web page, tel:, mailto: …) to the app that the device has for it. */
export const openUrl = (url: string): Promise<void> => Linking.openURL(url);
