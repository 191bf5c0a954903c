import type { SamePort } from './port';
import { sdkCalls } from './sdk-calls';

export type Port = SamePort<typeof import('./geolocation-sdk'), typeof import('./geolocation-sdk.web')>;

const record = sdkCalls('geolocation');

/** There is nothing to start, and the key is nobody's business. */
export const initialize = (_publishableKey: string): void => {};

export const setUserId = (userId: string) => record('setUserId', userId);

export const trackOnce = async () => record('trackOnce');

export const startTracking = () => record('startTracking');
