import { Leanplum } from '@leanplum/react-native-sdk';

export type EventParameters = Record<string, string | number | boolean>;
export type UserAttributes = Record<string, string | number | boolean | Date>;

/** Comes before every other call. */
export const setAppIdForProduction = (appId: string, key: string): void =>
  Leanplum.setAppIdForProductionMode(appId, key);

export const setAppVersion = (version: string): void => Leanplum.setAppVersion(version);

export const hasStarted = (): Promise<boolean> => Leanplum.hasStarted();

export const start = (): void => Leanplum.start();

export const setUserId = (userId: string): void => Leanplum.setUserId(userId);

export const setUserAttributes = (attributes: UserAttributes): void => Leanplum.setUserAttributes(attributes);

export const track = (event: string, parameters: EventParameters): void => Leanplum.track(event, parameters);
