import type { CommerceSessionToken } from '@framework/commerce/records';
import { secureStorage } from '@platform/secure-storage';

/** Everything that lets the app act for its shopper. It goes as a whole when they sign out. */
export const sessionStorage = secureStorage('Ecommerce-Service');

const KEY = 'session-manager-token';

/** Stands in on a device that refuses to store: else each request would start another guest with an empty bag. */
let unsaved: CommerceSessionToken | undefined;

export async function readToken(): Promise<CommerceSessionToken | undefined> {
  try {
    const text = await sessionStorage.get(KEY);
    if (text) return JSON.parse(text);
  } catch {
    // What can't be read is as good as gone.
  }
  return unsaved;
}

export async function writeToken(token: CommerceSessionToken): Promise<void> {
  try {
    await sessionStorage.set(KEY, JSON.stringify(token));
    unsaved = undefined;
  } catch (error) {
    console.warn('The session could not be stored', error);
    unsaved = token;
  }
}

export async function removeToken(): Promise<void> {
  unsaved = undefined;
  await sessionStorage.remove(KEY);
}
