import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface GeolocationSdk extends TurboModule {
  setUserId(userId: string): void;
  startTrackingResponsive(): void;
}

/** The SDK is closed: only builds of those who have it hold its native part. */
const sdk = TurboModuleRegistry.get<GeolocationSdk>('RNRadar');

/** The SDK keeps the last one, so an empty one has to follow when the shopper has gone. */
export const setUserId = (userId: string): void => sdk?.setUserId(userId);

/** Follows the phone also while the app isn't used, more closely when it moves. */
export const startTracking = (): void => sdk?.startTrackingResponsive();
