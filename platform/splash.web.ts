import type { SamePort } from './port';

export type Port = SamePort<typeof import('./splash'), typeof import('./splash.web')>;

/** It stands in the page from the beginning. */
export const keepSplash = async () => {};

export const hideSplash = async () => document.getElementById('start-picture')?.remove();
