/**
 * For documents with pictures, films and products, which lie on this server too: apps know no host for them. What is
 * shared is a whole address.
 */
export const withHost = (origin: string) => (key: string, value: unknown) =>
  typeof value === 'string' &&
  (key === 'sharedUrl' || /^\/((images|films|product-service)\/|[\w-]+\.html$)/.test(value))
    ? origin + value
    : value;
