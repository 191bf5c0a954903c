import { type CategoryId, categoryIds } from './categories.ts';
import { cuts } from './cuts.ts';
import { listing } from './listing.ts';
import { type ColourGroup, colourGroups } from './products.ts';
import { ranges } from './ranges.ts';
import type { Style } from './styles.ts';

/** What the shop also sells on other platforms, best sellers first: no gift cards, and sets only in their parts. */
export const shelves = listing.filter(
  ({ group, isSet }) => !isSet && !group.style.isForBench && group.style.cut !== 'giftCard',
);

/** Each style once, in the order of its best colour. */
export const stylesIn = (products: typeof shelves): Style[] => [
  ...new Set(products.map(({ group }) => group.style)),
];

export const groupsOf = (style: Style): ColourGroup[] =>
  colourGroups.filter((group) => group.style === style);

export const filledCategories = categoryIds.filter(
  (id) => id !== 'root' && id !== 'bench' && shelves.some(({ categories }) => categories.has(id)),
);

export const describe = ({ cut, range }: Style) => `${cuts[cut].about} ${ranges[range].about}`;

// Names in addresses have no underscore.

export const categoryHandle = (id: CategoryId) => id.replaceAll('_', '-');

export const handleOf = ({ id, name }: Style) => `${name}-${id}`.toLowerCase().replace(/[^a-z0-9]+/g, '-');

/** As shoppers read it. */
export const sizeName = (size: string) => (size === 'One Sz' ? 'One Size' : size);
