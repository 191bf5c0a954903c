import type { SamePort } from './port';

export type Port = SamePort<typeof import('./device'), typeof import('./device.web')>;

export const nativeVersion = process.env.EXPO_PUBLIC_APP_VERSION ?? '';

/** A browser tells the rest with each request. */
export const getDeviceInfo = () => ({
  model: '',
  osName: 'web',
  osVersion: '',
  appName: location.hostname,
  appVersion: nativeVersion,
});
