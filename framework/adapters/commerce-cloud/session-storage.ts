import { storedEntry } from '@framework/adapters/stored-entry';
import type { CommerceSessionToken } from '@framework/commerce/records';
import { isRecord } from '@framework/is-record';
import { secureStorage } from '@platform/secure-storage';

/** Everything that lets the app act for its shopper. It goes as a whole when they sign out. */
export const sessionStorage = secureStorage('Ecommerce-Service');

export const isSession = (value: unknown): value is CommerceSessionToken =>
  isRecord(value) &&
  isRecord(value.token) &&
  typeof value.token.authorization === 'string' &&
  typeof value.token.customer_id === 'string' &&
  Date.parse(String(value.expiresAt)) > 0;

export const {
  read: readToken,
  write: writeToken,
  remove: removeToken,
} = storedEntry(sessionStorage, 'session-manager-token', isSession);
