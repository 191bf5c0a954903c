import { path } from '@framework/adapters/paths';
import type { CommerceSessionToken } from '@framework/commerce/records';

/** A path, or one that names the shopper. */
export type Path = string | ((session: CommerceSessionToken) => string);

/** A path below the shopper's own record. */
export const customerPath =
  (rest = '') =>
  ({ token }: CommerceSessionToken): string =>
    path`/customers/${token.customer_id}` + rest;

/** Several ids in one path, as "(a,b)". */
export const idList = (ids: readonly string[]): string =>
  `(${ids.map((id) => encodeURIComponent(id)).join(',')})`;
