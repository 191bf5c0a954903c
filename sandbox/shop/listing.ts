import { type CategoryId, categoryOf, isCategoryId } from './categories.ts';
import { chance } from './chance.ts';
import { colours } from './colours.ts';
import { cuts } from './cuts.ts';
import { exceptionsOf } from './exceptions.ts';
import { picturesOf } from './product-pictures.ts';
import {
  type ColourGroup,
  colourGroups,
  type ProductSet,
  priceRange,
  productSets,
  setPrice,
} from './products.ts';
import { ranges } from './ranges.ts';
import type { Site } from './sites.ts';

/** A product as listings and searches see it: a colour group or a set. */
export interface Listed {
  id: string;
  name: string;
  /** A path on the shop's own host. */
  image: string;
  isSet: boolean;
  /** Of a set, its first part. */
  group: ColourGroup;
  categories: ReadonlySet<string>;
  price: (site: Site) => number;
  colours: readonly string[];
  sizes: readonly string[];
  /** Lower-case words by which it is found. */
  words: readonly string[];
  /** From 0, the best seller, to 1. */
  rank: number;
}

export const wordsOf = (text: string): string[] => text.toLowerCase().match(/[a-z0-9/]+/g) ?? [];

function withParents(id: CategoryId): CategoryId[] {
  const { parent } = categoryOf(id);
  return parent && isCategoryId(parent) ? [id, ...withParents(parent)] : [id];
}

function categoriesOf({ id, style, colour }: ColourGroup, rank: number): CategoryId[] {
  if (style.isForBench) return ['bench'];
  const collections = [
    `collection-${style.range}`,
    style.colours.length > 2 && colour === style.colours.at(-1) && 'collection-new_arrivals',
    rank < 0.2 && 'collection-best_sellers',
    exceptionsOf(id).reducedTo && 'collection-sale',
  ];
  const names = [cuts[style.cut].category, 'collection', ...collections.map(String)];
  return names.filter(isCategoryId).flatMap(withParents);
}

function listGroup(group: ColourGroup): Listed {
  const { id, style, colour, variants } = group;
  const isGiftCard = style.cut === 'giftCard';
  const rank = isGiftCard ? 1 : chance(id);
  const { name, family } = colours[colour];
  const category = categoryOf(cuts[style.cut].category).name;
  return {
    id,
    name: style.name,
    image: picturesOf(group)[0] ?? '',
    isSet: false,
    group,
    categories: new Set(categoriesOf(group, rank)),
    price: (site) => priceRange(variants, site)[0],
    colours: isGiftCard ? [] : [family],
    sizes: isGiftCard ? [] : variants.filter(({ stock }) => stock() > 0).map(({ size }) => size),
    words: wordsOf([style.name, name, family, category, ranges[style.range].name].join(' ')),
    rank,
  };
}

/** A set stands among the tops, as its first part does among its own kind. */
const listSet = (set: ProductSet): Listed[] =>
  set.parts.slice(0, 1).map((first) => ({
    ...listGroup(first),
    id: set.id,
    name: set.name,
    image: picturesOf(first).find((path) => path.includes('outfit')) ?? '',
    isSet: true,
    categories: new Set(withParents('clothing-tops')),
    price: (site) => setPrice(set, site),
    words: wordsOf(`${set.name} sets`),
  }));

/** Everything on the shelves, best sellers first. */
export const listing: readonly Listed[] = [
  ...colourGroups.map(listGroup),
  ...productSets.flatMap(listSet),
].sort((one, other) => one.rank - other.rank);

/** The product that an id stands for: a colour, one of its sizes or its whole style. */
export const findListed = (id: string, among = listing) =>
  among.find((product) => `${id}_`.startsWith(`${product.id}_`) || product.id.startsWith(`${id}_`));
