import type { CommerceCategory, CommerceSearchSuggestion } from '@framework/commerce/records';
import { isPhysicalGiftCardProductId } from '@src/common/products';

/** A brand, a category or a product that the shopper may be looking for. */
export interface SearchSuggestionItem {
  title: string;
  categoryId?: string;
  productId?: string;
}

export interface RelatedCategoryItem {
  label: string;
  /** Names the category around it. */
  subtitle?: string;
  /** The path of its products. */
  url: string;
}

/** Gift cards have a screen of their own. */
const isGiftCard = ({ title }: SearchSuggestionItem) =>
  title.includes('Gift Card') || title === 'Gift Certificate';

const listAll = (suggested: CommerceSearchSuggestion): SearchSuggestionItem[] => [
  ...(suggested.brandSuggestions?.brands ?? []),
  ...(suggested.categorySuggestions?.categories ?? []),
  ...(suggested.productSuggestions?.products ?? []),
];

/** Gift cards count as well, though nobody sees them in the list. */
export const hasSuggestions = (suggested: CommerceSearchSuggestion) => listAll(suggested).length > 0;

export const getAllSuggestions = (
  suggested: CommerceSearchSuggestion,
  { withPhysicalGiftCards = true } = {},
): SearchSuggestionItem[] =>
  listAll(suggested)
    .filter(({ productId = '' }) => withPhysicalGiftCards || !isPhysicalGiftCardProductId(productId))
    .filter((item) => !isGiftCard(item));

/** The id of a category begins with that of the one around it: "clothing-tops" is in "clothing". */
function subtitleOf(categoryId: string, tree: readonly CommerceCategory[]): string | undefined {
  const parentId = categoryId.split('-').slice(0, -1).join('-');
  const parent = tree.flatMap((top) => [top, ...(top.categories ?? [])]).find(({ id }) => id === parentId);
  // The menu may leave out a top category. Its id reads almost like a title.
  const title = parent?.title ?? (parentId.includes('-') ? '' : parentId.replace('_', ' '));
  return title ? `in ${title.toUpperCase()}` : undefined;
}

export const getRelatedCategories = (
  { categorySuggestions }: CommerceSearchSuggestion,
  tree: readonly CommerceCategory[],
): RelatedCategoryItem[] =>
  (categorySuggestions?.categories ?? []).map(({ categoryId, title }) => ({
    label: title,
    subtitle: subtitleOf(categoryId, tree),
    url: `shop/pindex/${encodeURIComponent(categoryId)}`,
  }));
