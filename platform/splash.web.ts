import type { SamePort } from './port';

export type Port = SamePort<typeof import('./splash'), typeof import('./splash.web')>;

export const keepSplash = async () => {};

export const hideSplash = async () => {};
