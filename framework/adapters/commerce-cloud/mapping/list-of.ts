import type { List } from './documents';

/** Reads a list of a document. */
export const listOf = <Entry>(list: List<Entry> | undefined): Entry[] => list ?? [];
