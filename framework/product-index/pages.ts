import type { HeldPages } from '@framework/commerce/join-pages';

/** A shop that doesn't tell how long a listing is has only one page of it. */
const lastPage = ({ total, limit }: HeldPages) => (total && limit ? Math.ceil(total / limit) : 1);

/** The number of the products up to the last page held, as far as it can be told, and whether there are more. */
export function progressOf(listing: HeldPages): { loaded: number; hasMore: boolean } {
  const { total, limit, page = 1 } = listing;
  const hasMore = page < lastPage(listing);
  return { loaded: total && limit ? (hasMore ? page * limit : total) : 0, hasMore };
}

export const hasNextPage = (listing: HeldPages): boolean =>
  listing.hasNextPage ?? (listing.page !== undefined && progressOf(listing).hasMore);

const firstPage = ({ page = 1, minPage = page }: HeldPages) => minPage;

export const hasPrevPage = (listing: HeldPages): boolean => firstPage(listing) > 1;

export const nextPage = ({ page = 1 }: HeldPages): number => page + 1;
export const prevPage = (listing: HeldPages): number => firstPage(listing) - 1;
