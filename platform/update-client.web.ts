import type { SamePort } from './port';

export type Port = SamePort<typeof import('./update-client'), typeof import('./update-client.web')>;

async function fail(): Promise<never> {
  throw new Error('A browser has no update client');
}

export const installUpdate = fail;
export const restartIntoUpdate = fail;
