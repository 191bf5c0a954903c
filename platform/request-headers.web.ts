import type { SamePort } from './port';

export type Port = SamePort<typeof import('./request-headers'), typeof import('./request-headers.web')>;

/** Browsers write these themselves, and refuse or complain when a page tries. */
const reserved = ['user-agent', 'origin', 'cookie', 'content-length'];

export const allowedHeaders = (headers: Record<string, string>) =>
  Object.fromEntries(Object.entries(headers).filter(([name]) => !reserved.includes(name.toLowerCase())));
