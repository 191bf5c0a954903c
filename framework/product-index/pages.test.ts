/*
 * Checks how many products count as loaded and whether there are pages before and after those
 * held, also for listings that tell little about themselves.
 */
import type { HeldPages } from '@framework/commerce/join-pages';
import { hasNextPage, hasPrevPage, progressOf } from './pages';

/**
 * Makes three pages, as 50 / 24 is rounded up. Page 1 counts 24 products, and page 3 counts 50,
 * not 72.
 */
const long = { total: 50, limit: 24 };

test.each<[HeldPages, loaded: number, hasMore: boolean, hasNext: boolean, hasPrev: boolean]>([
  [{ ...long, page: 1 }, 24, true, true, false],
  [{ ...long, page: 3 }, 50, false, false, true],
  [{ ...long, page: 3, minPage: 1 }, 50, false, false, false],
  [{ total: 48, limit: 24, page: 2 }, 48, false, false, true],
  [{ page: 1, hasNextPage: true }, 0, false, true, false],
  [{ ...long, page: 1, hasNextPage: false }, 24, true, false, false],
  [{ ...long }, 24, true, false, false],
])('%j', (listing, loaded, hasMore, hasNext, hasPrev) => {
  expect(progressOf(listing)).toEqual({ loaded, hasMore });
  // A `hasNextPage` that the listing tells wins over the reckoning; without it and without a
  // `page`, there is no next page even if `hasMore` is true.
  expect([hasNextPage(listing), hasPrevPage(listing)]).toEqual([hasNext, hasPrev]);
});
