/** What lies on this server too gets its host, which apps don't know. What is shared is a whole address. */
export const withHost = (origin: string) => (key: string, value: unknown) =>
  typeof value === 'string' &&
  (key === 'sharedUrl' ||
    /^\/((images|films|product-service|web-pages|demo-api)(\/|$)|[\w-]+\.html$)/.test(value))
    ? origin + value
    : value;
