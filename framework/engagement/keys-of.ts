import type { BlockRecord } from './records';

/** A key for each record of a list: its `id`, else its `key`, else its place, which also tells doubled ones apart. */
export function keysOf(records: ArrayLike<BlockRecord> | null | undefined): string[] {
  const taken = new Set<string>();
  return Array.from(records ?? [], ({ id, key }, place) => {
    const name = String(id ?? key ?? place);
    const own = taken.has(name) ? `${name}/${place}` : name;
    taken.add(own);
    return own;
  });
}
