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

/** Whether it asks for one page among others, to be added to what is there. */
export const namesPage = ({ pageData }: ListingQuery): boolean =>
  pageData?.page !== undefined || pageData?.nextCursor !== undefined;
