import type { SamePort } from './port';

export type Port = SamePort<typeof import('./storage'), typeof import('./storage.web')>;

// Asynchronous, so that a browser that forbids storage rejects instead of throwing.
export const getItem = async (key: string) => localStorage.getItem(key);

export const setItem = async (key: string, value: string) => localStorage.setItem(key, value);

export const removeItem = async (key: string) => localStorage.removeItem(key);

export const keys = async () => Object.keys(localStorage);

export const clear = async () => localStorage.clear();
