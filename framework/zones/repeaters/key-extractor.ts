const isKey = (value: unknown): value is string | number =>
  typeof value === 'string' || typeof value === 'number';

/** By its `id`, else its `key`, else its place. */
export function DEFAULT_KEY_EXTRACTOR(item: unknown, index: number): string {
  const { id, key }: { id?: unknown; key?: unknown } = Object(item);
  return String([id, key].find(isKey) ?? index);
}
