import type { CommerceSessionToken } from '@framework/commerce/records';
import { secureStorage } from '@platform/secure-storage';

/** Everything that lets the app act for its shopper. It goes as a whole when they sign out. */
export const sessionStorage = secureStorage('Ecommerce-Service');

export function storedEntry<Value>(key: string) {
  /** Stands in on a device that refuses to store: else each request would start another guest with an empty bag. */
  let unsaved: Value | undefined;
  return {
    async read(): Promise<Value | undefined> {
      if (unsaved) return unsaved;
      try {
        const text = await sessionStorage.get(key);
        return text ? JSON.parse(text) : undefined;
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

export const {
  read: readToken,
  write: writeToken,
  remove: removeToken,
} = storedEntry<CommerceSessionToken>('session-manager-token');
