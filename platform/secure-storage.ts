import * as SecureStore from 'expo-secure-store';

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

/** Encrypted by the system: a keychain service of this name on iOS, a part of the preferences on Android. */
export function secureStorage(area: string): SecureStorage {
  const options = { keychainService: area };
  const indexed = (): string[] => JSON.parse(SecureStore.getItem(INDEX, options) ?? '[]');

  const get = async (key: string) => (await SecureStore.getItemAsync(nameOf(key), options)) ?? undefined;

  return {
    get,
    async set(key, value) {
      const keys = indexed();
      // Before the value, so that none is left out, and in one go, so that no other call comes between.
      if (!keys.includes(key)) SecureStore.setItem(INDEX, JSON.stringify([...keys, key]), options);
      await SecureStore.setItemAsync(nameOf(key), value, options);
    },
    // The index keeps the key, which is likely to come back; without a value it isn't listed.
    remove: (key) => SecureStore.deleteItemAsync(nameOf(key), options),
    async entries() {
      const all = await Promise.all(indexed().map(async (key) => [key, await get(key)] as const));
      return all.flatMap(([key, value]) => (value === undefined ? [] : [[key, value]]));
    },
  };
}
