import { APP_CONFIG_TOKEN } from '@framework/app-shell/tokens';
import { Injector } from '@framework/injector';
import { type SecureStorage, secureStorage } from '@platform/secure-storage';
import type { SecureItemOptions } from './host';

/** Those of the given service, else the app's own. */
const find = async (options?: SecureItemOptions): Promise<SecureStorage | undefined> =>
  options ? secureStorage(options.keychainService) : Injector.get(APP_CONFIG_TOKEN)?.secureItems?.();

const keysOf = async (items?: SecureStorage) => ((await items?.entries()) ?? []).map(([key]) => key);

export const listSecureItems = async (): Promise<string[]> => keysOf(await find());

/** Deletes all of them and gives their keys. An app may keep nothing there. */
export async function clearSecureItems(options?: SecureItemOptions): Promise<string[] | undefined> {
  const items = await find(options);
  if (!items) return undefined;
  const keys = await keysOf(items);
  await Promise.all(keys.map((key) => items.remove(key)));
  return keys;
}
