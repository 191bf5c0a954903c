/**
 * Describes the shop's menu as a flat table in which each category names its parent, and gives the
 * functions that read it. The ids are the keys of that table, and the type of an id is derived
 * from them, so a new entry is known everywhere at once. Text from outside passes `isCategoryId`
 * before it is used as an id. The tree is not stored: children are found by searching the table
 * for their parent.
 */
export interface Category {
  name: string;
  /**
   * Missing only at the root. The type takes any text, so a misspelt id still compiles, but
   * `childrenOf` then finds the category under none of the known ones.
   */
  parent?: string;
  /** One of a kind, as the product page names it. */
  kind?: string;
  about?: string;
  /**
   * Either true or left out, never false.
   */
  isHidden?: true;
}

/** Children stand in the order of the menu. */
const categories = {
  root: { name: 'Solvane' },
  clothing: { name: 'Clothing', parent: 'root', about: 'Everything you move in.' },
  'clothing-sports_bras': {
    name: 'Sports Bras',
    parent: 'clothing',
    kind: 'A Sports Bra',
    about: 'From light support for slow flows to no bounce at all.',
  },
  'clothing-tanks': { name: 'Tanks', parent: 'clothing', kind: 'A Tank', about: 'Free shoulders, all year.' },
  'clothing-tops': {
    name: 'Tops',
    parent: 'clothing',
    kind: 'A Top',
    about: 'Tees, long sleeves and layers.',
  },
  'clothing-tights_and_leggings': {
    name: 'Tights & Leggings',
    parent: 'clothing',
    kind: 'A Legging',
    about: 'Five lengths, one promise: they stay up and never turn sheer.',
  },
  'clothing-pants': { name: 'Pants', parent: 'clothing', kind: 'A Pant', about: 'Joggers and wide legs.' },
  'clothing-shorts': {
    name: 'Shorts',
    parent: 'clothing',
    kind: 'A Short',
    about: 'For bike, track and sofa.',
  },
  'clothing-jackets': {
    name: 'Jackets & Hoodies',
    parent: 'clothing',
    kind: 'A Jacket',
    about: 'For the way there and the way back.',
  },
  accessories: { name: 'Accessories', parent: 'root', about: 'The rest of your kit.' },
  'accessories-headwear': { name: 'Headwear', parent: 'accessories', kind: 'A Cap' },
  'accessories-socks': { name: 'Socks', parent: 'accessories', kind: 'A Sock' },
  'accessories-bottles': { name: 'Bottles', parent: 'accessories', kind: 'A Bottle' },
  'accessories-mats': { name: 'Yoga Mats', parent: 'accessories', kind: 'A Mat' },
  'accessories-bags': { name: 'Bags', parent: 'accessories', kind: 'A Bag' },
  collection: { name: 'Collections', parent: 'root', about: 'Clothes that belong together.' },
  'collection-new_arrivals': { name: 'New Arrivals', parent: 'collection' },
  'collection-best_sellers': { name: 'Best Sellers', parent: 'collection' },
  'collection-sale': { name: 'Sale', parent: 'collection' },
  'collection-halo': { name: 'Halo', parent: 'collection' },
  'collection-contour': { name: 'Contour', parent: 'collection' },
  'collection-tempo': { name: 'Tempo', parent: 'collection' },
  'collection-ridge': { name: 'Ridge', parent: 'collection' },
  'collection-drift': { name: 'Drift', parent: 'collection' },
  'collection-gift_card': { name: 'Gift Cards', parent: 'collection', kind: 'A Gift Card' },
  /** Every style in every colour, for measuring long listings. */
  bench: { name: 'Bench', parent: 'root', isHidden: true },
} satisfies Record<string, Category>;

/**
 * `satisfies` checks the entries without widening the table's type, so this stays a union of the
 * exact keys.
 */
export type CategoryId = keyof typeof categories;

/**
 * Looks at own keys only, so an inherited name such as `toString` is no category.
 */
export const isCategoryId = (text: string): text is CategoryId => Object.hasOwn(categories, text);

/**
 * Typed as the general `Category`, so that optional fields can be read from entries that lack
 * them.
 */
export const categoryOf = (id: CategoryId): Category => categories[id];

/**
 * The filter drops nothing. It is there to narrow plain strings to ids, and it keeps the order of
 * the table.
 */
export const categoryIds = Object.keys(categories).filter(isCategoryId);

/**
 * Direct children only: the root gives `clothing`, `accessories`, `collection` and `bench`. Hidden
 * ones are included, so a caller that builds a menu has to look at `isHidden` itself.
 */
export const childrenOf = (id: CategoryId): CategoryId[] =>
  categoryIds.filter((child) => categoryOf(child).parent === id);
