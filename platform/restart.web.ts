import type { SamePort } from './port';

export type Port = SamePort<typeof import('./restart'), typeof import('./restart.web')>;

export const restartApp = async () => location.reload();
