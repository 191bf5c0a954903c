import type { SamePort } from './port';

export type Port = SamePort<typeof import('./device'), typeof import('./device.web')>;

/** A browser tells the rest with each request. */
export const getDeviceInfo = () => ({
  model: '',
  osName: 'web',
  osVersion: '',
  appName: location.hostname,
  appVersion: process.env.EXPO_PUBLIC_APP_VERSION ?? '',
});
