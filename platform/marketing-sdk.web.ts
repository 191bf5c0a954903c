import type { EventParameters, UserAttributes } from './marketing-sdk';
import type { SamePort } from './port';
import { sdkCalls } from './sdk-calls';

export type Port = SamePort<typeof import('./marketing-sdk'), typeof import('./marketing-sdk.web')>;

const record = sdkCalls('marketing');

let started = false;

// The key behind the id is a secret, and anyone can read the record.
export const setAppIdForProduction = (appId: string) => record('setAppIdForProduction', appId);

export const setAppVersion = (version: string) => record('setAppVersion', version);

export async function hasStarted() {
  record('hasStarted');
  return started;
}

export function start() {
  started = true;
  record('start');
}

export const setUserId = (userId: string) => record('setUserId', userId);

export const setUserAttributes = (attributes: UserAttributes) => record('setUserAttributes', attributes);

export const track = (event: string, parameters: EventParameters) => record('track', event, parameters);
