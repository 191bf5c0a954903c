import { createStore, get, set } from 'idb-keyval';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./files'), typeof import('./files.web')>;

const database = createStore('files', 'texts');

export const cachesFolder = 'caches';

export const exists = async (path: string) => (await get<string>(path, database)) !== undefined;

export async function readText(path: string) {
  const text = await get<string>(path, database);
  if (text === undefined) throw new Error(`There is no file ${path}`);
  return text;
}

export const writeText = (path: string, text: string) => set(path, text, database);

/** Nothing comes with a web app that a download of it wouldn't be as good for. */
export const readPackaged = async () => undefined;
