import { colours } from './colours.ts';
import { picturesOf } from './product-pictures.ts';
import { type ColourGroup, colourGroups, type Variant } from './products.ts';
import type { Site } from './sites.ts';

export { type Site, sites } from './sites.ts';

/** What can lie in a bag: one size of one colour, or a gift card of one amount. */
export interface Sku {
  id: string;
  name: string;
  masterId: string;
  groupId: string;
  /** As shoppers read them. */
  colour?: string;
  size?: string;
  stock: () => number;
  /** What it costs now, and what it cost before it was reduced. Both are 0 for a gift card of any amount. */
  price: (site: Site) => number;
  listPrice: (site: Site) => number;
  /** A path on the shop's own host. */
  image: string;
}

const skuOf = (group: ColourGroup, { id, size, stock, price, listPrice }: Variant): Sku => ({
  id,
  name: group.style.name,
  masterId: group.style.id,
  groupId: group.id,
  colour: colours[group.colour].name,
  size,
  stock,
  price,
  listPrice,
  image: picturesOf(group)[0] ?? '',
});

const skus = new Map(
  colourGroups.flatMap((group) => group.variants.map((variant) => [variant.id, skuOf(group, variant)])),
);

export const findSku = (id: string): Sku | undefined => skus.get(id);
