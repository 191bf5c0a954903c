import type { CommerceSessionToken } from '@framework/commerce/records';
import type { NetworkResponse } from '@framework/network';
import type { AuthenticationDocument } from './documents';

/** The app treats a token as expired while the shop would still take it, so that no request comes too late. */
const SAFETY_MARGIN = 5 * 60 * 1000;

/** What a new JSON web token says of its time, in seconds. */
interface TokenTimes {
  exp: number;
  iat?: number;
}

/** Reads the token in an `Authorization` header. Its times are by the clock of the shop. */
export function readTimes(authorization: string): TokenTimes {
  const [, payload = ''] = authorization.split('.');
  const base64 = payload.replaceAll('-', '+').replaceAll('_', '/');
  return JSON.parse(atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, '=')));
}

/** When a new token expires, by the clock of this device. */
function readExpiry(authorization: string): number {
  const { exp, iat } = readTimes(authorization);
  // On a device whose clock is half an hour fast, every token would seem to have expired.
  const clockError = iat ? Date.now() - iat * 1000 : 0;
  return exp * 1000 + clockError;
}

/** Nothing when the shop has given no token; a token that can't be read is an error. */
export function toSessionToken({
  status,
  headers,
  data,
}: NetworkResponse<AuthenticationDocument>): CommerceSessionToken | undefined {
  const { authorization } = headers;
  if (status !== 200 || !authorization) return undefined;
  return {
    token: { ...data, authorization },
    expiresAt: new Date(readExpiry(authorization) - SAFETY_MARGIN),
  };
}
