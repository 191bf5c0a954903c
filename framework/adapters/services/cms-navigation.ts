import type { CommerceCategory } from '@framework/commerce/records';
import {
  type CmsCategoryTemplate,
  type CmsInstanceKeys,
  type CmsNavigation,
  cmsNavigationEntries,
} from '@framework/content-management/navigation';

type Details = Pick<
  CmsCategoryTemplate,
  'position' | 'URL' | 'categoryID' | 'facets' | 'customFieldA' | 'customFieldB' | 'textColor'
>;

/** An entry on its way into the category tree. */
interface NavigationCategory extends Details {
  id: string;
  /** The entry's identifier, by which the level below names its parent. */
  title?: string;
  parentId?: string;
  displayName?: string;
  categories?: NavigationCategory[];
}

/** A category with what editors have added to it, for the screens of the builder. */
export interface CmsCategory extends CommerceCategory, Details {
  categories: CmsCategory[];
}

export const convertCategory = (
  {
    Identifier,
    parentID,
    URL = '',
    position,
    categoryID,
    displayName,
    facets,
    customFieldA,
    customFieldB,
    textColor,
  }: CmsCategoryTemplate,
  id: string,
): NavigationCategory => ({
  id,
  title: Identifier,
  parentId: parentID,
  URL,
  position,
  categoryID,
  displayName,
  facets,
  customFieldA,
  customFieldB,
  textColor,
});

/** Hangs the children under their parents. */
export function mergeCategories(parents: NavigationCategory[], children: NavigationCategory[]) {
  for (const parent of parents) {
    parent.categories = children.filter(({ parentId }) => parentId === parent.title);
  }
  return parents;
}

const placeOf = ({ position }: NavigationCategory) => Number.parseInt(String(position), 10);

function sortByPosition(a: NavigationCategory, b: NavigationCategory): number {
  // A position that isn't a number leaves the entry where it stands.
  if (a.position && b.position) return placeOf(a) - placeOf(b) || 0;
  return a.displayName && b.displayName ? a.displayName.localeCompare(b.displayName) : 0;
}

/** The first level with the two others below it. */
export function getCategoriesFromNavigation(navigation: CmsNavigation, keys?: CmsInstanceKeys) {
  const level = (name: keyof CmsNavigation) =>
    cmsNavigationEntries(navigation, name, keys)
      .map((entry) => convertCategory(entry, entry.Identifier ?? ''))
      .sort(sortByPosition);
  return mergeCategories(level('L1'), mergeCategories(level('L2'), level('L3')));
}

/** The highest category with the id. */
export function findSubcategory(id: string, list: NavigationCategory[]): NavigationCategory | undefined {
  if (list.length === 0) return undefined;
  return (
    list.find((category) => category.id === id) ??
    findSubcategory(
      id,
      list.flatMap(({ categories = [] }) => categories),
    )
  );
}

export const normalizeCategory = ({
  displayName = '',
  categories = [],
  ...category
}: NavigationCategory): CmsCategory => ({
  ...category,
  title: displayName,
  categories: categories.map(normalizeCategory),
});
