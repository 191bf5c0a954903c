import type { ReviewQuery } from '@framework/commerce';

/** The products that a query asks for. */
export const allIds = ({ ids = [] }: ReviewQuery): string[] => [ids].flat().filter(Boolean);

/** For requests that take one product. Without any it is the empty text. */
export const firstId = (query: ReviewQuery): string => allIds(query)[0] ?? '';
