import type { CommerceProductIndex, CommerceProductQuery } from '@framework/commerce/records';
import { commerceDataSource } from '@src/data/shop/instances';
import { PRODUCT_TYPE } from '@src/widgets/refine/filters/selection-to-apply';

interface ClothesType {
  name: string;
  categoryId: string;
  /** How many pictures of it would fill the height of the window. */
  picturesInWindow: number;
}

/** One half of an outfit: what the shopper can choose it from. */
export interface OutfitRow {
  title: string;
  /** A visit begins with the first. */
  types: readonly [ClothesType, ...ClothesType[]];
  pictureFit: 'contain' | 'cover';
  /** Whether clothes that are sold together count as a piece. */
  hasSets: boolean;
}

export const tops: OutfitRow = {
  title: 'Tops',
  types: [
    { name: 'Sports Bras', categoryId: 'clothing-sports_bras', picturesInWindow: 5 },
    { name: 'Tanks', categoryId: 'clothing-tanks', picturesInWindow: 4.5 },
    { name: 'Tops', categoryId: 'clothing-tops', picturesInWindow: 5 },
  ],
  pictureFit: 'contain',
  hasSets: false,
};

export const bottoms: OutfitRow = {
  title: 'Bottoms',
  types: [
    { name: 'Tights and Leggings', categoryId: 'clothing-tights_and_leggings', picturesInWindow: 2.8 },
    { name: 'Pants', categoryId: 'clothing-pants', picturesInWindow: 2.8 },
    { name: 'Shorts', categoryId: 'clothing-shorts', picturesInWindow: 4.2 },
  ],
  pictureFit: 'cover',
  hasSets: true,
};

type Refinements = CommerceProductQuery['refinements'];

export const typeIn = ({ types }: OutfitRow, refinements: Refinements = {}): ClothesType =>
  types.find(({ name }) => [refinements[PRODUCT_TYPE]].flat().includes(name)) ?? types[0];

/** The shop knows the types as categories. The shopper finds them among the filters. */
export async function fetchOutfitRow(
  row: OutfitRow,
  { refinements, page }: CommerceProductQuery = {},
): Promise<CommerceProductIndex> {
  const { name, categoryId } = typeIn(row, refinements);
  const { [PRODUCT_TYPE]: _, ...filters } = refinements ?? {};
  const listing = await commerceDataSource.fetchProductIndex({
    refinements: { ...filters, cgid: [categoryId] },
    page,
  });
  const types = {
    id: PRODUCT_TYPE,
    title: 'Product Type',
    values: row.types.map((type) => ({ value: type.name, title: type.name, count: 0 })),
  };
  const others = listing.refinements?.filter(({ id }) => id !== PRODUCT_TYPE) ?? [];
  return {
    ...listing,
    refinements: [types, ...others],
    selectedRefinements: { ...listing.selectedRefinements, [PRODUCT_TYPE]: [name] },
  };
}
