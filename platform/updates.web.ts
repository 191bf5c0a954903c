import type { SamePort } from './port';

export type Port = SamePort<typeof import('./updates'), typeof import('./updates.web')>;

/** A browser always loads the newest code. */
export const getRunningUpdate = async () => undefined;
