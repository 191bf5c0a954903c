import type { CommerceProductIndex, CommerceProductQuery } from './records';

/** What is held of a listing: one page, or several in a row as one. */
export interface HeldPages extends Partial<CommerceProductIndex> {
  /** The lowest page, once there are several. `page` is the highest. */
  minPage?: number;
}

/** Adds the page that the query asked for, before or after those held. One that is held already changes nothing. */
export function joinPages<Listing extends HeldPages>(
  held: Listing,
  page: Listing,
  query: CommerceProductQuery,
): Listing {
  const highest = held.page ?? 1;
  const lowest = held.minPage ?? highest;
  const asked = query.page ?? highest + 1;
  if (asked >= lowest && asked <= highest) return held;
  const isEarlier = asked < lowest;
  const [first, last] = isEarlier ? [page, held] : [held, page];
  return {
    ...page,
    products: [...(first.products ?? []), ...(last.products ?? [])],
    page: Math.max(asked, highest),
    minPage: Math.min(asked, lowest),
    start: first.start,
    hasPrevPage: first.hasPrevPage,
    prevCursor: first.prevCursor,
    hasNextPage: last.hasNextPage,
    nextCursor: last.nextCursor,
    nextPaginationCount: last.nextPaginationCount,
  };
}
