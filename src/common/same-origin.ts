export const addressOf = (url: string) => (URL.canParse(url) ? new URL(url) : undefined);

/** Whether both addresses lead to the same host, however they begin. */
export const isSameOrigin = (url: string, other: string) =>
  addressOf(url)?.origin === addressOf(other)?.origin;
