/*
 * Makes a picture grid whose tiles lead to categories of the shop. `categoryGrid` drops the ids
 * that have no entry in `pictures`, then `tileOf` looks up the name and children of each one left.
 * The tiles keep the order of the ids, and the type of `pictures` demands an entry for each new
 * category unless it is excluded there.
 */
import { type CategoryId, categoryOf, childrenOf } from '../shop/categories.ts';
import type { Block } from './post.ts';

/** What stands for each category of the menu. */
const pictures: Record<Exclude<CategoryId, 'root' | 'bench'>, string> = {
  clothing: 'stories/breeze',
  'clothing-sports_bras': 'products/SB101_SGE_1_front',
  'clothing-tanks': 'products/TK205_CLY_1_front',
  'clothing-tops': 'products/TP309_OAT_1_front',
  'clothing-tights_and_leggings': 'products/LG401_PLM_1_front',
  'clothing-pants': 'products/PT504_MOC_1_front',
  'clothing-shorts': 'products/SH605_CRL_1_front',
  'clothing-jackets': 'products/JK705_FRN_1_front',
  accessories: 'products/AC803_BNE_1_front',
  'accessories-headwear': 'products/AC801_SGE_1_front',
  'accessories-socks': 'products/AC802_BLS_1_front',
  'accessories-bottles': 'products/AC803_TEA_1_front',
  'accessories-mats': 'products/AC804_PLM_1_front',
  'accessories-bags': 'products/AC805_OAT_1_front',
  collection: 'stories/summit',
  'collection-new_arrivals': 'products/TP303_CRL_1_front',
  'collection-best_sellers': 'products/LG402_INK_1_front',
  'collection-sale': 'products/LG410_SKY_1_front',
  'collection-halo': 'stories/halo',
  'collection-contour': 'stories/contour',
  'collection-tempo': 'stories/tempo',
  'collection-ridge': 'stories/ridge',
  'collection-drift': 'stories/drift',
  'collection-gift_card': 'products/PHYGC_GLD_1_front',
};

/**
 * As a type guard it lets `filter` narrow the ids to those `tileOf` accepts; `root` and `bench`
 * fall out here without an error.
 */
const isInMenu = (id: CategoryId): id is keyof typeof pictures => id in pictures;

/**
 * A category with others below it gets "All" before its name, since its tile leads to the whole of
 * it: one named "Clothing" with children reads "All Clothing", without them just "Clothing".
 */
function tileOf(id: keyof typeof pictures) {
  const { name } = categoryOf(id);
  return {
    source: { uri: `/images/${pictures[id]}.jpg?sw=400` },
    ratio: 0.8,
    link: `/shop/pindex/${id}`,
    showText: true,
    header: { value: childrenOf(id).length > 0 ? `All ${name}` : name },
  };
}

/** Ways into categories. */
export const categoryGrid = (numColumns: number, ids: CategoryId[]): Block => ({
  private_type: 'ImageGrid',
  containerStyle: { marginTop: 16 },
  options: {
    numColumns,
    spaceBetweenHorizontal: 10,
    spaceBetweenVertical: 20,
    textPadding: { paddingTop: 8 },
  },
  headerStyle: { fontFamily: 'Gotham-Medium', fontSize: numColumns > 2 ? 13 : 16, color: '#333132' },
  items: ids.filter(isInMenu).map(tileOf),
});
