import { type TurboModule, TurboModuleRegistry } from 'react-native';

/** As much as the app uses of the package's native part. The rest of the package would only add to the app's code. */
interface GeolocationSdk extends TurboModule {
  initialize(publishableKey: string, detectsFraud: boolean, options: object | null): void;
  setUserId(userId: string): void;
  trackOnce(options: object | null): Promise<object>;
  startTrackingResponsive(): void;
}

/** Tests have no native part. */
const sdk = TurboModuleRegistry.get<GeolocationSdk>('RNRadar');

/** Comes before every other call. */
export const initialize = (publishableKey: string): void => sdk?.initialize(publishableKey, false, null);

/** The SDK keeps the last one, so an empty one has to follow when the shopper has gone. */
export const setUserId = (userId: string): void => sdk?.setUserId(userId);

/** Tells the service once where the phone is. Rejects when the shopper hasn't allowed it; it never asks. */
export async function trackOnce(): Promise<void> {
  await sdk?.trackOnce(null);
}

/** Follows the phone also while the app isn't used, more closely when it moves. */
export const startTracking = (): void => sdk?.startTrackingResponsive();
