import * as SecureStore from 'expo-secure-store';
import { getInstallation } from './installation';

export interface SecureStorage {
  get(key: string): Promise<string | undefined>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  /** Every key of the area with its value. */
  entries(): Promise<Array<[key: string, value: string]>>;
}

/** The store takes no other characters in a name than these; the rest, "_" included, is written as its code. */
const nameOf = (key: string) =>
  key.replace(/[^A-Za-z0-9.-]/g, (char) => `_${char.charCodeAt(0).toString(16).padStart(4, '0')}`);

/** Holds the keys of an area, which the store can't list. No key is written under this name. */
const INDEX = '_index';

/** Holds the installation of the app that an area belongs to. No key is written under this name either. */
const OWNER = '_installation';

/** Areas that belong to this installation, or are about to. All who use one wait for the same. */
const takenOver = new Map<string, Promise<void>>();

/** Encrypted by the system: a keychain service of this name on iOS, a part of the preferences on Android. */
export function secureStorage(area: string): SecureStorage {
  const options = { keychainService: area };
  const indexed = (): string[] => JSON.parse(SecureStore.getItem(INDEX, options) ?? '[]');

  const remove = (key: string) => SecureStore.deleteItemAsync(nameOf(key), options);

  /** iPhones keep an area when they delete the app. Nobody is to be signed in by it who installs the app again. */
  async function takeOver() {
    const installation = await getInstallation();
    if (!installation) return;
    const owner = SecureStore.getItem(OWNER, options);
    if (owner === installation) return;
    // Without an owner it was filled before the app was updated to a version that notes one.
    if (owner) await Promise.all(indexed().map(remove));
    await SecureStore.setItemAsync(OWNER, installation, options);
  }
  function ready(): Promise<void> {
    const taking = takenOver.get(area) ?? takeOver();
    takenOver.set(area, taking);
    // The next one who asks tries again.
    taking.catch(() => takenOver.delete(area));
    return taking;
  }

  async function get(key: string) {
    await ready();
    return (await SecureStore.getItemAsync(nameOf(key), options)) ?? undefined;
  }

  return {
    get,
    async set(key, value) {
      await ready();
      const keys = indexed();
      // Before the value, so that none is left out, and in one go, so that no other call comes between.
      if (!keys.includes(key)) SecureStore.setItem(INDEX, JSON.stringify([...keys, key]), options);
      await SecureStore.setItemAsync(nameOf(key), value, options);
    },
    // The index keeps the key, which is likely to come back; without a value it isn't listed.
    remove,
    async entries() {
      const all = await Promise.all(indexed().map(async (key) => [key, await get(key)] as const));
      return all.flatMap(([key, value]) => (value === undefined ? [] : [[key, value]]));
    },
  };
}
