/** Whoever judges an address by this asks for its `href`: iPhones read a backslash in the text differently. */
export function addressOf(url: string): URL | undefined {
  // The whole shop needs this, also in browsers that don't know `URL.canParse` yet.
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
}

/** Whether both addresses have the same scheme, host and port, however they are written. */
export const isSameOrigin = (url: string, other: string) =>
  addressOf(url)?.origin === addressOf(other)?.origin;
