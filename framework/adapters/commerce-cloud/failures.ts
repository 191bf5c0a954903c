import { isNetworkError, type NetworkResponse } from '@framework/network';

export const statusOf = (failure: unknown): number | undefined =>
  isNetworkError(failure) ? failure.response?.status : undefined;

/** "Not in this session", "too slow" and "too often": the same request may well be granted the next time. */
const FOR_NOW = [401, 408, 425, 429];

/**
 * Whether the shop has said no. After any other failure nobody knows what has come of the request: it may have
 * been lost on its way, or only its answer.
 */
export function isRefusal(failure: unknown): boolean {
  const status = statusOf(failure) ?? 0;
  return status >= 400 && status < 500 && !FOR_NOW.includes(status);
}

/** An answer that an operation can't use, to be thrown. Without the request: what was sent may be secret. */
export const unexpected = ({ status, data }: NetworkResponse) => ({ status, data });
