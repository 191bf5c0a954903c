/*
 * Offers ranges, categories and products for one keyword: products come from the search itself,
 * while range and category names are matched by their words.
 */
import { type CategoryId, categoryIds, categoryOf } from './categories.ts';
import { type Listed, wordsOf } from './listing.ts';
import { ranges } from './ranges.ts';
import { oneOfEachStyle } from './recommendations.ts';
import { areIn, search } from './search.ts';
import type { Site } from './sites.ts';

interface Suggestions {
  ranges: string[];
  categories: CategoryId[];
  products: Listed[];
}

/** What the shopper may be about to type. */
export function suggest(keyword: string, site: Site): Suggestions {
  const { hits } = search({ site, keyword, refinements: new Map() });
  return {
    ranges: Object.values(ranges)
      .map(({ name }) => name)
      .filter((name) => areIn(wordsOf(name), keyword)),
    categories: categoryIds
      .filter((id) => {
        // A category without a parent is left out whatever its name, and so is a hidden one. The
        // limit of five counts what remains.
        const { name, parent, isHidden } = categoryOf(id);
        return parent && !isHidden && areIn(wordsOf(name), keyword);
      })
      .slice(0, 5),
    products: oneOfEachStyle(hits).slice(0, 8),
  };
}
