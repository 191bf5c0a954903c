import { AppEventsLogger, Settings } from 'react-native-fbsdk-next';

export type SocialEventParams = Record<string, string | number>;

export function initialize(appId: string): void {
  Settings.setAppID(appId);
  Settings.initializeSDK();
}

/** Tells whether the shopper allowed events to be used for advertising. */
export async function setAdvertiserTracking(isAllowed: boolean): Promise<void> {
  await Settings.setAdvertiserTrackingEnabled(isAllowed);
}

export const logEvent = (name: string, params: SocialEventParams = {}): void =>
  AppEventsLogger.logEvent(name, params);
