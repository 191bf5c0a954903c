import { sessionStorage } from '@framework/adapters/commerce-cloud/session-storage';
import { type SecureStorage, secureStorage } from '@platform/secure-storage';
import type { SecureItemOptions } from './host';

/** An app that names no secure items of its own has those of the shopper's session. */
export const secureItems = (options?: SecureItemOptions): SecureStorage =>
  options ? secureStorage(options.keychainService) : sessionStorage;

/** Deletes all of them and gives their keys. */
export async function clearSecureItems(options?: SecureItemOptions): Promise<string[]> {
  const items = secureItems(options);
  const keys = (await items.entries()).map(([key]) => key);
  await Promise.all(keys.map(items.remove));
  return keys;
}
