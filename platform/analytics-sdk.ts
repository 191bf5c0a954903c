import * as sdk from '@react-native-firebase/analytics';

export type EventParams = Record<string, unknown>;

// Asynchronous throughout, because the SDK throws at once for a parameter that it doesn't take.

export const logScreenView = async (params: EventParams): Promise<void> =>
  sdk.logScreenView(sdk.getAnalytics(), params);

export const logEvent = async (name: string, params?: EventParams): Promise<void> =>
  sdk.logEvent(sdk.getAnalytics(), name, params);

export const logPurchase = async (params: EventParams): Promise<void> =>
  sdk.logPurchase(sdk.getAnalytics(), params);

/** Without a value, the property is removed from the user. */
export const setUserProperty = async (name: string, value: string | null): Promise<void> =>
  sdk.setUserProperty(sdk.getAnalytics(), name, value);
