import type { SamePort } from './port';

export type Port = SamePort<typeof import('./haptics'), typeof import('./haptics.web')>;

export const notifySuccess = async () => {};

export const notifyError = async () => {};
