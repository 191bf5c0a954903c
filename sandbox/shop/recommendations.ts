import type { CategoryId } from './categories.ts';
import { cuts } from './cuts.ts';
import { findListed, type Listed, listing } from './listing.ts';

const candidates = listing.filter(({ isSet, group }) => !isSet && !group.style.isForBench);

const styleOf = ({ group }: Listed) => group.style.id;
const kindOf = ({ group }: Listed) => cuts[group.style.cut].category;

/** The first of each, so that a row doesn't show one garment in all its colours. */
function oneOfEach(products: readonly Listed[], label: (product: Listed) => string): Listed[] {
  const seen = new Set<string>();
  return products.filter((product) => !seen.has(label(product)) && seen.add(label(product)));
}

export const oneOfEachStyle = (products: readonly Listed[]): Listed[] => oneOfEach(products, styleOf);

export const bestOf = (category: CategoryId): Listed[] =>
  oneOfEachStyle(candidates.filter(({ categories }) => categories.has(category)));

/** Other styles of its kind. */
export function similarTo(id: string): Listed[] {
  const own = findListed(id, candidates);
  if (!own) return [];
  return oneOfEachStyle(
    candidates.filter((product) => kindOf(product) === kindOf(own) && styleOf(product) !== styleOf(own)),
  );
}

/** What goes with it: one garment of each other kind in its range, of its colour if there is one. */
export function completing(id: string): Listed[] {
  const own = findListed(id, candidates);
  if (!own) return [];
  const { style, colour } = own.group;
  const range = candidates.filter(
    (product) => product.group.style.range === style.range && kindOf(product) !== kindOf(own),
  );
  const inItsColour = range.filter(({ group }) => group.colour === colour);
  return oneOfEach([...inItsColour, ...range], kindOf);
}
