import type { EventParams } from './analytics-sdk';
import type { SamePort } from './port';
import { sdkCalls } from './sdk-calls';

export type Port = SamePort<typeof import('./analytics-sdk'), typeof import('./analytics-sdk.web')>;

const record = sdkCalls('analytics');

export const logScreenView = async (params: EventParams) => record('logScreenView', params);

export const logEvent = async (name: string, params?: EventParams) => record('logEvent', name, params);

export const logPurchase = async (params: EventParams) => record('logPurchase', params);

export const setUserProperty = async (name: string, value: string | null) =>
  record('setUserProperty', name, value);
