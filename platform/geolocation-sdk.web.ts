import type { SamePort } from './port';
import { sdkCalls } from './sdk-calls';

export type Port = SamePort<typeof import('./geolocation-sdk'), typeof import('./geolocation-sdk.web')>;

const record = sdkCalls('geolocation');

export const setUserId = (userId: string) => record('setUserId', userId);

export const startTracking = () => record('startTracking');
