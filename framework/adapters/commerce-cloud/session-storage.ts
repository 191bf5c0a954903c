import type { CommerceSessionToken } from '@framework/commerce/records';
import { isRecord } from '@framework/is-record';
import { secureStorage } from '@platform/secure-storage';
import { parseAs } from './shapes';

/** Everything that lets the app act for its shopper. It goes as a whole when they sign out. */
export const sessionStorage = secureStorage('Ecommerce-Service');

export function storedEntry<Value>(key: string, isValue: (value: unknown) => value is Value) {
  /** Stands in on a device that refuses to store: else each request would start another guest with an empty bag. */
  let unsaved: Value | undefined;
  return {
    async read(): Promise<Value | undefined> {
      if (unsaved) return unsaved;
      try {
        return parseAs(isValue, await sessionStorage.get(key));
      } catch {
        // What can't be read is as good as gone.
        return undefined;
      }
    },
    async write(value: Value): Promise<void> {
      try {
        await sessionStorage.set(key, JSON.stringify(value));
        unsaved = undefined;
      } catch (error) {
        console.warn(`The device doesn't store ${key}`, error);
        unsaved = value;
      }
    },
    async remove(): Promise<void> {
      unsaved = undefined;
      await sessionStorage.remove(key);
    },
  };
}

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
} = storedEntry('session-manager-token', isSession);
