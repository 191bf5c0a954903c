import type { CommerceCategory } from '@framework/commerce/records';

type CachedCategory = Omit<CommerceCategory, 'categories'>;

/** The categories that the menu has shown, so that a listing opened from it knows its title at once. */
const cache = new Map<string, CachedCategory>();

export function setCachedCategory(id: string | undefined, category: CommerceCategory): void {
  const { categories: _, ...cached } = category;
  if (id) cache.set(id, cached);
}

/** An empty record for a category that hasn't been shown. */
export const getCachedCategory = (id = ''): CachedCategory => cache.get(id) ?? { id: '', title: '' };

export const isCategoryCacheEmpty = () => cache.size === 0;
