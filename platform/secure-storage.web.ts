import { createStore, del, entries, get, set, update } from 'idb-keyval';
import type { SamePort } from './port';
import type { SecureStorage } from './secure-storage';

export type Port = SamePort<typeof import('./secure-storage'), typeof import('./secure-storage.web')>;

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const database = createStore('secure-storage', 'entries');

const ENCRYPTION_KEY = 'encryption-key';

/** The browser lets scripts use this key but never read it, so a copy of the database is worth nothing. */
async function encryptionKey(): Promise<CryptoKey> {
  const kept = await get<CryptoKey>(ENCRYPTION_KEY, database);
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have been faster. Its key stays, because it has been used.
  await update<CryptoKey>(ENCRYPTION_KEY, (earlier) => earlier ?? made, database);
  return encryptionKey();
}

async function seal(text: string): Promise<Sealed> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const bytes = new TextEncoder().encode(text);
  return { iv, data: await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await encryptionKey(), bytes) };
}

const open = async ({ iv, data }: Sealed) =>
  new TextDecoder().decode(await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await encryptionKey(), data));

export const secureStorage = (area: string): SecureStorage => ({
  async get(key) {
    const sealed = await get<Sealed>([area, key], database);
    return sealed && open(sealed);
  },
  async set(key, value) {
    await set([area, key], await seal(value), database);
  },
  remove: (key) => del([area, key], database),
  async entries() {
    const all = await entries<[string, string] | typeof ENCRYPTION_KEY, Sealed>(database);
    const own = all.filter(([id]) => id[0] === area);
    return Promise.all(own.map(async ([id, sealed]) => [id[1], await open(sealed)] as [string, string]));
  },
});
