import type { CommerceProductQuery } from '@framework/commerce/records';
import { convertPrefToRefinements } from './refinements';

type LinkQuery = Readonly<Record<string, string | undefined>>;

/** A whole number above 0, else nothing. */
const toCount = (text?: string) => (/^[1-9]\d*$/.test(text ?? '') ? Number(text) : undefined);

/** What a link says about the listing takes precedence over the path. Links come from anywhere: the rest is dropped. */
export const toListingQuery = (
  pathId: string,
  fromSearch: boolean,
  link: LinkQuery,
): CommerceProductQuery => ({
  categoryId: link.categoryId || pathId,
  fromSearch: fromSearch || link.fromSearch === 'true',
  productIds: link.id ? link.id.split(',') : undefined,
  keyword: link.keyword,
  sortBy: link.sortBy,
  page: toCount(link.page),
  limit: toCount(link.limit),
  refinements: convertPrefToRefinements(link),
});
