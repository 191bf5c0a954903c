/*
 * Places the cross at 64 points on Android instead of 44.
 */
import type { SamePort } from '@platform/port';

export type Port = SamePort<typeof import('./cross-top'), typeof import('./cross-top.android')>;

export const CROSS_TOP = 64;
