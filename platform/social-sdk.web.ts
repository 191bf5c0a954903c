import type { SamePort } from './port';
import { sdkCalls } from './sdk-calls';
import type { SocialEventParams } from './social-sdk';

export type Port = SamePort<typeof import('./social-sdk'), typeof import('./social-sdk.web')>;

const record = sdkCalls('social');

export const initialize = (appId: string) => record('initialize', appId);

export const setAdvertiserTracking = async (isAllowed: boolean) => record('setAdvertiserTracking', isAllowed);

export const logEvent = (name: string, params: SocialEventParams = {}) => record('logEvent', name, params);

let accessToken: string | undefined;

export async function logIn(scopes: readonly string[]) {
  record('logIn', scopes);
  accessToken = 'sandbox';
}

export const getAccessToken = async () => accessToken;

export function logOut() {
  record('logOut');
  accessToken = undefined;
}
