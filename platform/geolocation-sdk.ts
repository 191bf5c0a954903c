import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface GeolocationSdk extends TurboModule {
  setUserId(userId: string): void;
}

/** The SDK is closed: only builds of those who have it hold its native part. */
const sdk = TurboModuleRegistry.get<GeolocationSdk>('RNRadar');

export const setUserId = (userId: string): void => sdk?.setUserId(userId);
