import type { AsyncState } from '@framework/cellary/async';
import type { CommerceSelectedRefinements } from '@framework/commerce/records';
import type { ListingQuery } from '@framework/domains/search/records';
import { dictionaryOf, listOf, textType } from '@framework/query-language/runtime-types';

/** What documents tell of the products that they want. */
export interface ListingRequest {
  limit?: number;
  page?: number;
  nextCursor?: string;
  sortBy?: string;
  /** Counts only if it is a record with a list of values for each filter. */
  refinements?: unknown;
}

const refinementsRuntype = dictionaryOf(listOf(textType));

/** Where a request says nothing, what the shopper has chosen so far counts. */
export const toListingQuery = (
  { limit, page, nextCursor, sortBy, refinements }: ListingRequest,
  chosen: { selectedSort?: string; selectedRefinements?: CommerceSelectedRefinements } = {},
): ListingQuery => ({
  // An expression that fails gives 0, which is no length for a page.
  pageData: { limit: limit || undefined, page, nextCursor: nextCursor || undefined },
  sortBy: sortBy ?? chosen.selectedSort,
  refinements: refinementsRuntype.test(refinements) ? refinements : chosen.selectedRefinements,
});

/**
 * Adds the page that a query names to what is there, else has the listing begin anew. While it does, no page is asked for:
 * it would be counted from products that are about to go, and those between would be missing.
 */
export function sendQuery<Query extends ListingQuery>(
  query: Query,
  { status }: AsyncState<unknown>,
  addPage: (query: Query) => void,
  beginAnew: (query: Query) => void,
): void {
  const { page, nextCursor } = query.pageData ?? {};
  if (page === undefined && nextCursor === undefined) beginAnew(query);
  else if (status !== 'loading') addPage(query);
}
