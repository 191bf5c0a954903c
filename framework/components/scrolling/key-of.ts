/** The `key` of an item of a list, else its `id`, else its place. */
export function keyOf(item: unknown, index: number): string {
  const { key, id }: { key?: unknown; id?: unknown } = Object(item);
  return String(key ?? id ?? index);
}
