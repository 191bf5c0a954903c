import type { SamePort } from '@platform/port';

export type Port = SamePort<typeof import('./pull-to-close'), typeof import('./pull-to-close.android')>;

/** Lists can't be pulled beyond their beginning there. */
export const PULL_TO_CLOSE = 1;
