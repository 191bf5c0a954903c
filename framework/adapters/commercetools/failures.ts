import type { NetworkResponse } from '@framework/network';

interface Options {
  isLogged?: boolean;
}

/** Tells callers in an operation's own words that it has failed, and the log what the matter was. */
export async function failingWith<Result>(
  message: string,
  run: () => Promise<Result>,
  { isLogged = true }: Options = {},
): Promise<Result> {
  try {
    return await run();
  } catch (error) {
    // One that says so already tells the log nothing more.
    if (error instanceof Error && error.message === message) throw error;
    if (isLogged) console.error(error);
    throw new Error(message);
  }
}

/** What an answer holds, if it is the one that an operation waits for. */
export function bodyOf<Body>({ status, data }: NetworkResponse<Body>, otherwise: string): Body {
  if (status === 200) return data;
  throw new Error(otherwise);
}

/** What the shop doesn't offer through this source. */
export const unsupported = (): Promise<never> => Promise.reject(new Error('TODO'));
