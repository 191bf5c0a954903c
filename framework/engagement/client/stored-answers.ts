import type { NetworkResponse } from '@framework/network';
import { getItem, setItem } from '@platform/storage';

const MINUTE = 60_000;

/** When the service was last asked for posts that then came. */
export const LAST_FETCH = 'LAST_ENGAGEMENT_FETCH';

/** What can't be read any more counts as absent. */
export async function readStored<Value>(key: string): Promise<Value | undefined> {
  try {
    const text = await getItem(key);
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

/** Nobody waits for it: what isn't kept is asked for again. */
export function keep(key: string, value: unknown): void {
  if (value !== undefined) setItem(key, JSON.stringify(value)).catch(() => {});
}

export interface Freshness {
  /** Minutes for which a stored answer serves without a request. */
  cacheTTLMinutes?: number;
  /** Without such a time, it serves for as long as the service has allowed. */
  useHTTPCache?: boolean;
}

const expiryOf = (expires: string, { cacheTTLMinutes, useHTTPCache }: Freshness) => {
  if (cacheTTLMinutes !== undefined) return Date.now() + cacheTTLMinutes * MINUTE;
  return useHTTPCache ? Date.parse(expires) : undefined;
};

/**
 * The answer of a request, which is kept on the device: it serves while it is fresh, and also later when the service
 * can't be reached. Nothing when there is neither.
 */
export async function throughStore<Answer extends object>(
  key: string,
  request: () => Promise<NetworkResponse<Answer>>,
  { isForced, ...freshness }: Freshness & { isForced: boolean },
): Promise<Answer | undefined> {
  const expiryKey = `${key}/expiresAt`;
  const stored = await readStored<Answer>(key);
  if (stored && !isForced && Number(await readStored(expiryKey)) > Date.now()) return stored;
  try {
    const { data, headers } = await request();
    // A network that wants a sign-in first answers with a page of its own.
    if (!data || typeof data !== 'object') throw new Error('The answer is no document');
    keep(key, data);
    keep(expiryKey, expiryOf(headers.expires, freshness));
    keep(LAST_FETCH, Date.now());
    return data;
  } catch (error) {
    console.warn('Stored content has to serve', error);
    return stored;
  }
}
