import type { QueryRecord } from '@framework/commerce';

/** Writes a path in which each value stays one segment, whatever it contains: path`/orders/${number}`. */
export const path = (texts: TemplateStringsArray, ...values: string[]): string =>
  String.raw({ raw: texts }, ...values.map((value) => encodeURIComponent(value)));

/** A list stands for the same parameter several times. */
export type Query = Readonly<Record<string, QueryRecord[string] | boolean | readonly string[]>>;

/** Scripts and documents write null for what they leave out. */
export function queryString(query: Query = {}): string {
  const pairs = Object.entries(query).flatMap(([name, values]) =>
    [values]
      .flat()
      .flatMap((value) => (value == null ? [] : `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)),
  );
  return pairs.length ? `?${pairs.join('&')}` : '';
}
