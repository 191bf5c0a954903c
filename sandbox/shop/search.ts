import { colours } from './colours.ts';
import { allSizes } from './cuts.ts';
import { type Listed, listing, wordsOf } from './listing.ts';
import { colourWord, type Site } from './sites.ts';
import { correct } from './spelling.ts';

export interface Search {
  site: Site;
  keyword?: string;
  /** By attribute; any of an attribute's values will do. */
  refinements: ReadonlyMap<string, readonly string[]>;
  sort?: string;
}

export const sortings = [
  { id: 'best-sellers', label: 'Best Sellers' },
  { id: 'price-low-to-high', label: 'Price Low To High' },
  { id: 'price-high-to-low', label: 'Price High To Low' },
] as const;

/** The attributes that shoppers filter by, with their values in the order of the filter list. */
const facets = [
  {
    id: 'c_color',
    label: colourWord,
    read: (product: Listed) => product.colours,
    values: [...new Set(Object.values(colours).map(({ family }) => family))],
  },
  {
    id: 'c_size',
    label: () => 'Size',
    read: (product: Listed) => product.sizes,
    values: allSizes,
  },
];

function isWithin(range: string, price: number): boolean {
  const [from = 0, to = Number.POSITIVE_INFINITY] = range.match(/\d+(\.\d+)?/g)?.map(Number) ?? [];
  return price >= from && price <= to;
}

function hasAny(product: Listed, attribute: string, values: readonly string[], site: Site): boolean {
  if (attribute === 'cgid') return values.some((id) => product.categories.has(id));
  if (attribute === 'priceRange') return values.some((range) => isWithin(range, product.price(site)));
  // Links of the storefront write the colour as the British do.
  const facet = facets.find(({ id }) => id === attribute.replace('colour', 'color'));
  return values.some((value) => facet?.read(product).includes(value));
}

/** Whether each word of a keyword begins one of the given words. A plural finds the singular, a slip what was meant. */
export function areIn(words: readonly string[], keyword: string): boolean {
  const wanted = wordsOf(keyword).map((word) => correct(word.replace(/(?<=..)s$/, '')));
  return wanted.length > 0 && wanted.every((start) => words.some((word) => word.startsWith(start)));
}

/** A keyword may be the id of a category, a style, a colour group or a size as well. */
const isFoundBy = (keyword: string, { id, categories, words }: Listed) =>
  categories.has(keyword) ||
  `${id}_`.startsWith(`${keyword}_`) ||
  keyword.startsWith(`${id}_`) ||
  areIn(words, keyword);

export function search({ site, keyword, refinements, sort }: Search) {
  // The bench is there for those who ask for it by name.
  const shelves = listing.filter(({ categories }) =>
    categories.has('bench') ? refinements.get('cgid')?.includes('bench') : true,
  );
  const found = keyword ? shelves.filter((product) => isFoundBy(keyword, product)) : shelves;
  const refined = (except?: string) =>
    [...refinements]
      .filter(([attribute]) => attribute !== except)
      .reduce(
        (products, [attribute, values]) =>
          products.filter((product) => hasAny(product, attribute, values, site)),
        found,
      );

  const hits = refined();
  if (sort === 'price-low-to-high') hits.sort((one, other) => one.price(site) - other.price(site));
  if (sort === 'price-high-to-low') hits.sort((one, other) => other.price(site) - one.price(site));

  return {
    hits,
    /** What a shopper may still choose: for each facet as if none of its own values were chosen. */
    facets: facets.map(({ id, label, read, values }) => {
      const offered = refined(id).flatMap(read);
      const counts = values.map((value) => ({
        value,
        count: offered.filter((one) => one === value).length,
      }));
      return { id, label: label(site), values: counts.filter(({ count }) => count > 0) };
    }),
  };
}
