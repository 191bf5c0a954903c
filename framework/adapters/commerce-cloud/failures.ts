import { isRecord } from '@framework/is-record';
import { isNetworkError, type NetworkResponse } from '@framework/network';
import type { FaultDocument } from './mapping/documents';

const statusOf = (failure: unknown): number =>
  (isNetworkError(failure) ? failure.response?.status : undefined) ?? 0;

/** What the shop says against a request. A proxy or a firewall that answers in its place says nothing here. */
export function faultOf(failure: unknown): FaultDocument['fault'] {
  const data = isNetworkError(failure) ? failure.response?.data : undefined;
  return isRecord(data) && isRecord(data.fault) ? data.fault : undefined;
}

const isFault = (failure: unknown, status: number) =>
  statusOf(failure) === status && Boolean(faultOf(failure));

/** The shop no longer takes the session, or refuses a password. */
export const isUnauthorized = (failure: unknown): boolean => isFault(failure, 401);

/** The shop takes the session, but not for the shopper whom the request names. */
export const isForbidden = (failure: unknown): boolean => isFault(failure, 403);

/** What the request was about isn't there, or no longer. */
export const isMissing = (failure: unknown): boolean => isFault(failure, 404);

/** The shop has fewer pieces of a product than the bag was to hold. */
export const isOutOfStock = (failure: unknown): boolean =>
  faultOf(failure)?.type?.startsWith('ProductItemNotAvailable') ?? false;

/** "Not in this session", "too slow" and "too often": the same request may well be granted the next time. */
const FOR_NOW = [401, 408, 425, 429];

/**
 * Whether the shop has said no. After any other failure nobody knows what has come of the request: it may have
 * been lost on its way, or only its answer.
 */
export function isRefusal(failure: unknown): boolean {
  const status = statusOf(failure);
  return status >= 400 && status < 500 && !FOR_NOW.includes(status) && Boolean(faultOf(failure));
}

/**
 * Makes a change of which the answer may get lost. Then a browser may send the request again by itself, and the shop
 * refuses the second one for what it has done with the first: so after any failure the record has to tell. `findMade`
 * reads it, and gives what the change would have answered; nothing or false when it hasn't been made.
 */
export async function once<Answer>(
  change: () => Promise<Answer>,
  findMade: () => Promise<Answer | undefined | false>,
): Promise<Answer> {
  try {
    return await change();
  } catch (failure) {
    const made = await findMade().catch(() => undefined);
    if (!made) throw failure;
    return made;
  }
}

/**
 * The same for what is added to a list that holds each thing once. What has come twice goes out again: `findSame` gives
 * all that could be the added one.
 */
export async function addOnce<Entry>(
  add: () => Promise<Entry>,
  findSame: () => Promise<Entry[]>,
  remove: (entry: Entry) => Promise<unknown>,
): Promise<Entry> {
  const keepOne = async () => {
    const [first, ...surplus] = await findSame();
    await Promise.all(surplus.map(remove));
    return first;
  };
  return once(async () => {
    const added = await add();
    const kept = await keepOne().catch((failure) => console.warn('There may be one too many', failure));
    return kept ?? added;
  }, keepOne);
}

/** Whether a record has all that was sent for it. The shop leaves out what is empty. */
export function holds(record: object, sent: object): boolean {
  const fields: Record<string, unknown> = { ...record };
  return Object.entries(sent).every(
    ([name, value]) => value === undefined || (fields[name] || '') === (value || ''),
  );
}

/** An answer that an operation can't use, to be thrown. Without the request: what was sent may be secret. */
export const unexpected = ({ status, data }: NetworkResponse) => ({ status, data });
