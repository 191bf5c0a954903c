import type { CommerceSessionToken } from '@framework/commerce/records';
import type { NetworkResponse } from '@framework/network';
import type { AuthenticationDocument } from '../documents';

/** The app treats a token as expired while the shop would still take it, so that no request comes too late. */
const SAFETY_MARGIN = 5 * 60 * 1000;

/** When the JSON web token in an `Authorization` header expires, in milliseconds. */
function readExpiry(authorization: string): number {
  const [, payload = ''] = authorization.split('.');
  const base64 = payload.replaceAll('-', '+').replaceAll('_', '/');
  const { exp }: { exp: number } = JSON.parse(atob(base64.padEnd(Math.ceil(base64.length / 4) * 4, '=')));
  return exp * 1000;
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
