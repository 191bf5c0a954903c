import type { CommerceSelectedRefinements } from '@framework/commerce/records';
import type { ListingQuery } from '@framework/domains/search/records';
import { dictionaryOf, listOf, textType } from '@framework/query-language/runtime-types';

const refinementsRuntype = dictionaryOf(listOf(textType));

/** The chosen values of filters, if that is what a document or an expression has there. */
export const readRefinements = (given: unknown): CommerceSelectedRefinements | undefined =>
  refinementsRuntype.test(given) ? given : undefined;

interface ListingRequest extends Omit<ListingQuery, 'pageData'> {
  limit?: number;
  page?: number;
  nextCursor?: string;
}

/** An expression that fails gives 0, which is no length for a page. */
export const toListingQuery = ({ limit, page, nextCursor, ...query }: ListingRequest): ListingQuery => ({
  ...query,
  pageData: { limit: limit || undefined, page, nextCursor },
});

/** Whether it asks for one page among others, and not for the first one alone. */
export const namesPage = ({ page, nextCursor }: ListingRequest): boolean =>
  page !== undefined || Boolean(nextCursor);
