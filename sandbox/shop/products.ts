import { settings } from '../settings.ts';
import { chance } from './chance.ts';
import type { ColourCode } from './colours.ts';
import { cutOf } from './cuts.ts';
import { exceptionsOf } from './exceptions.ts';
import { priceOn, type Site } from './sites.ts';
import { type Style, styles } from './styles.ts';

/** One size of one colour: what lies in a bag. */
export interface Variant {
  id: string;
  size: string;
  stock: () => number;
  price: (site: Site) => number;
  listPrice: (site: Site) => number;
}

/** One colour of a style: what a listing shows. */
export interface ColourGroup {
  id: string;
  style: Style;
  colour: ColourCode;
  variants: readonly Variant[];
}

function variantOf(style: Style, colour: ColourCode, size: string): Variant {
  const id = `${style.id}_${colour}_${size}`.replaceAll(' ', '_');
  const { stock: seeded = 6 + Math.floor(chance(id) * 40), reducedTo } = exceptionsOf(id);
  const stock = () => settings.stock[id] ?? seeded;
  if (style.cut === 'giftCard') {
    // The amount that a shopper chose freely comes with the order.
    const amount = () => Number(size) || 0;
    return { id, size, stock, price: amount, listPrice: amount };
  }
  const surcharge = cutOf(style.cut).surcharges?.[size] ?? 0;
  return {
    id,
    size,
    stock,
    price: (site) => priceOn(site, (reducedTo ?? style.price) + surcharge),
    listPrice: (site) => priceOn(site, style.price + surcharge),
  };
}

const groupsOf = (style: Style): ColourGroup[] =>
  style.colours.map((colour) => ({
    id: `${style.id}_${colour}`,
    style,
    colour,
    variants: cutOf(style.cut).sizes.map((size) => variantOf(style, colour, size)),
  }));

export const colourGroups: readonly ColourGroup[] = styles.flatMap(groupsOf);

/** Other services know a product by its colour, or by the style that all its colours share. */
export const findGroup = (id: string): ColourGroup | undefined =>
  colourGroups.find((group) => group.id === id) ?? colourGroups.find(({ style }) => style.id === id);

/** Garments that are shown together and bought one by one. */
export interface ProductSet {
  id: string;
  name: string;
  parts: readonly ColourGroup[];
}

const setOf = (id: string, name: string, ...partIds: string[]): ProductSet => ({
  id,
  name,
  parts: colourGroups.filter((group) => partIds.includes(group.id)),
});

export const productSets: readonly ProductSet[] = [
  setOf('SET901', 'Halo Studio Set', 'SB101_SGE', 'LG401_SGE'),
];

/** What all parts of a set cost together. */
export function setPrice({ parts }: ProductSet, site: Site): number {
  const cents = parts.map(({ variants }) => Math.round(priceRange(variants, site)[0] * 100));
  return cents.reduce((sum, part) => sum + part, 0) / 100;
}

/** The lowest and the highest price at which any of its sizes sells. */
export function priceRange(variants: readonly Variant[], site: Site): [lowest: number, highest: number] {
  // A gift card of any other amount has no price of its own.
  const prices = variants.flatMap(({ price }) => price(site) || []);
  return [Math.min(...prices), Math.max(...prices)];
}
