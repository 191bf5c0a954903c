/** Whoever judges an address by this asks for its `href`: iPhones read a backslash in the text differently. */
export const addressOf = (url: string) => (URL.canParse(url) ? new URL(url) : undefined);

/** Whether both addresses have the same scheme, host and port, however they are written. */
export const isSameOrigin = (url: string, other: string) =>
  addressOf(url)?.origin === addressOf(other)?.origin;
