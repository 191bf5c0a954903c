import type { Context } from 'hono';
import { withHost } from '../../with-host.ts';

/** Says no, in the platform's form. */
export class ApiError extends Error {
  readonly status: 400 | 401 | 403 | 404 | 409;
  readonly code: string;

  constructor(status: ApiError['status'], code: string, message: string) {
    super(message);
    this.status = status;
    this.code = code;
  }
}

/** An answer in which the shop's pictures have their whole address. */
export const answer = (c: Context, resource: object, status: 200 | 201 = 200) =>
  c.body(JSON.stringify(resource, withHost(new URL(c.req.url).origin)), status, {
    'Content-Type': 'application/json',
  });

export function found<Resource>(resource: Resource | undefined, kind: string): Resource {
  if (resource !== undefined) return resource;
  throw new ApiError(404, 'ResourceNotFound', `The ${kind} was not found.`);
}

/** Only who knows the latest version of something may change it. */
export function checkVersion(current: { version: number }, version: unknown): void {
  if (Number(version) === current.version) return;
  const message = `Expected version ${current.version}, but got ${version}.`;
  throw new ApiError(409, 'ConcurrentModification', message);
}

/** A page of a list, as a query asks for it. */
export function pageOf<Entry>(
  entries: readonly Entry[],
  { limit = '20', offset = '0' }: { limit?: string; offset?: string },
) {
  const [size, start] = [Number(limit), Number(offset)];
  if (!(size >= 0 && size <= 500 && start >= 0)) {
    throw new ApiError(400, 'InvalidInput', `There is no page of ${limit} from ${offset}.`);
  }
  const results = entries.slice(start, start + size);
  return { results, total: entries.length, count: results.length, limit: size, offset: start };
}
