import { ShopifyAPIError } from './shopify-api-error';

/** Gives what a change has made of a record. What the shop has against the change goes with the error. */
export function assertSuccess<Payload extends object, Root extends keyof Payload>(
  payload: Payload | null | undefined,
  { root, errors, message }: { root: Root; errors: keyof Payload; message: string },
): NonNullable<Payload[Root]> {
  const value = payload?.[root];
  const refusals = payload?.[errors];
  const isRefused = Array.isArray(refusals) && refusals.length > 0;
  if (value && !isRefused) return value;
  throw new ShopifyAPIError(message, refusals);
}
