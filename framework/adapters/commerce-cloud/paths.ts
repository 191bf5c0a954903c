import type { QueryRecord } from '@framework/commerce';
import type { CommerceSessionToken } from '@framework/commerce/records';

/** A path, or one that names the shopper. */
export type Path = string | ((session: CommerceSessionToken) => string);

/** Writes a path in which each value stays one segment, whatever it contains: path`/orders/${number}`. */
export const path = (texts: TemplateStringsArray, ...values: string[]): string =>
  String.raw({ raw: texts }, ...values.map((value) => encodeURIComponent(value)));

/** A path below the shopper's own record. */
export const customerPath =
  (rest = '') =>
  ({ token }: CommerceSessionToken): string =>
    path`/customers/${token.customer_id}` + rest;

/** Several ids in one path, as "(a,b)". */
export const idList = (ids: readonly string[]): string =>
  `(${ids.map((id) => encodeURIComponent(id)).join(',')})`;

export function queryString(query: QueryRecord = {}): string {
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    value === undefined ? [] : `${encodeURIComponent(name)}=${encodeURIComponent(value)}`,
  );
  return pairs.length ? `?${pairs.join('&')}` : '';
}
