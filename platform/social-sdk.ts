import { AccessToken, AppEventsLogger, LoginManager, Settings } from 'react-native-fbsdk-next';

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

/** Also resolves when the shopper has turned back: whether there is a token now tells. */
export async function logIn(scopes: readonly string[]): Promise<void> {
  await LoginManager.logInWithPermissions([...scopes]);
}

export const getAccessToken = async (): Promise<string | undefined> =>
  (await AccessToken.getCurrentAccessToken())?.accessToken;

export const logOut = (): void => LoginManager.logOut();
