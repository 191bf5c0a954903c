/*
 * Presents the shop's styles, colour groups and categories as products, variants and collections.
 * A style is one product, and the variants of all its colours are listed together below it.
 * Lookups and listings first pick styles or groups, and documents are built from those at the end.
 * Products, variants and collections refer to each other, so some of these links are functions
 * that build their target only when asked.
 */
import { cents } from '../../buying/prices.ts';
import { type CategoryId, categoryOf, isCategoryId } from '../../shop/categories.ts';
import { colours } from '../../shop/colours.ts';
import { cuts } from '../../shop/cuts.ts';
import { picturesOf } from '../../shop/product-pictures.ts';
import { type ColourGroup, colourGroups, type Variant } from '../../shop/products.ts';
import { ranges } from '../../shop/ranges.ts';
import { search } from '../../shop/search.ts';
import {
  categoryHandle,
  describe,
  filledCategories,
  groupsOf,
  handleOf,
  shelves,
  sizeName,
  stylesIn,
} from '../../shop/shelves.ts';
import { type Style, styles } from '../../shop/styles.ts';
import { amountOf, imageOf, listOf, metafields, moneyOf, nodeOf, pageOf, readId, site } from './documents.ts';

/**
 * One fixed time for all dates, so that answers don't differ from run to run.
 */
const opening = '2026-03-01T09:00:00Z';

const variantsOf = (style: Style) =>
  groupsOf(style).flatMap((group) => group.variants.map((variant) => variantDocument(group, variant)));

/**
 * Without a path the group's first picture is taken, or an empty path if it has none.
 */
const pictureOf = (group: ColourGroup, path = picturesOf(group)[0] ?? '') =>
  imageOf(path, `${group.style.name}, ${colours[group.colour].name}`);

function variantDocument(group: ColourGroup, { id, size, stock, price, listPrice }: Variant) {
  // Both prices are compared in cents. The former price is shown only if it is higher: 6000 before
  // and 4000 now give a comparison price, equal prices give null.
  const [now, before] = [cents(price(site)), cents(listPrice(site))];
  return {
    ...nodeOf('ProductVariant', id),
    title: `${colours[group.colour].name} / ${sizeName(size)}`,
    sku: id,
    available: stock() > 0,
    availableForSale: stock() > 0,
    currentlyNotInStock: stock() === 0,
    quantityAvailable: stock(),
    price: amountOf(now),
    priceV2: moneyOf(now),
    compareAtPrice: before > now ? amountOf(before) : null,
    compareAtPriceV2: before > now ? moneyOf(before) : null,
    image: pictureOf(group),
    metafields,
    // Must stay a function: a product builds its variants at once, so building the product here
    // too would never end.
    product: () => productDocument(group.style),
    requiresShipping: true,
    selectedOptions: [
      { name: 'Color', value: colours[group.colour].name },
      { name: 'Size', value: sizeName(size) },
    ],
    storeAvailability: listOf([]),
    weight: 0.2,
    weightUnit: 'KILOGRAMS',
  };
}

/**
 * Needs at least one price, since the minimum of an empty list is Infinity.
 */
const rangeOf = (prices: readonly number[]) => ({
  minVariantPrice: moneyOf(Math.min(...prices)),
  maxVariantPrice: moneyOf(Math.max(...prices)),
});

const pricesOf = (style: Style) =>
  groupsOf(style).flatMap(({ variants }) => variants.map(({ price }) => cents(price(site))));

function productDocument(style: Style): object {
  const groups = groupsOf(style);
  const variants = groups.flatMap((group) => group.variants);
  const stock = variants.reduce((sum, variant) => sum + variant.stock(), 0);
  const description = describe(style);
  // The first colour shows all its pictures and the others one each: three colours with four
  // pictures apiece make 4 + 1 + 1 = 6.
  const [first, ...others] = groups.map((group) => picturesOf(group).map((path) => pictureOf(group, path)));
  return {
    ...nodeOf('Product', style.id),
    title: style.name,
    handle: handleOf(style),
    vendor: 'Solvane',
    productType: categoryOf(cuts[style.cut].category).name,
    description,
    descriptionHtml: `<p>${description}</p>`,
    tags: [ranges[style.range].name],
    seo: { title: null, description: null },
    createdAt: opening,
    publishedAt: opening,
    updatedAt: opening,
    onlineStoreUrl: null,
    availableForSale: stock > 0,
    totalInventory: stock,
    images: listOf([...(first ?? []), ...others.flatMap((pictures) => pictures.slice(0, 1))]),
    media: listOf([]),
    metafields,
    options: [
      {
        ...nodeOf('ProductOption', `${style.id}-color`),
        name: 'Color',
        values: groups.map(({ colour }) => colours[colour].name),
      },
      {
        ...nodeOf('ProductOption', `${style.id}-size`),
        name: 'Size',
        values: cuts[style.cut].sizes.map(sizeName),
      },
    ],
    priceRange: rangeOf(pricesOf(style)),
    compareAtPriceRange: rangeOf(variants.map(({ listPrice }) => cents(listPrice(site)))),
    variants: listOf(variantsOf(style)),
    collections: listOf(
      filledCategories
        .filter((id) => shelves.some(({ group, categories }) => group.style === style && categories.has(id)))
        .map(collectionDocument),
    ),
  };
}

/** Both versions name the sort keys of a collection and those of all products a little differently. */
const sortings: Record<string, (style: Style) => number | string> = {
  // A style counts with its cheapest variant.
  PRICE: (style) => Math.min(...pricesOf(style)),
  TITLE: ({ name }) => name,
  ID: ({ id }) => id,
  // The creation dates are all equal, so the position in the list of styles stands in for them.
  CREATED: (style) => styles.indexOf(style),
  CREATED_AT: (style) => styles.indexOf(style),
};

/**
 * Takes the paging arguments from `pageOf` itself, so that the two can't drift apart.
 */
type ListingPage = Parameters<typeof pageOf>[1] & { sortKey?: string };

/**
 * Sorts before it cuts the page, and builds documents only for the styles on that page. An unknown
 * or missing sort key keeps the order in which the styles came.
 */
function productPage(found: readonly Style[], { sortKey = '', ...page }: ListingPage) {
  const order = sortings[sortKey];
  // Compares with < and > because keys may be numbers or text. Ties give 0 and keep their order,
  // and `toSorted` leaves the list passed in untouched.
  const sorted = order
    ? found.toSorted((one, other) => (order(one) < order(other) ? -1 : Number(order(one) > order(other))))
    : found;
  const { edges, pageInfo } = pageOf(sorted, page);
  return { pageInfo, edges: edges.map(({ cursor, node }) => ({ cursor, node: productDocument(node) })) };
}

function collectionDocument(id: CategoryId) {
  const { name, about = '' } = categoryOf(id);
  const products = shelves.filter(({ categories }) => categories.has(id));
  return {
    ...nodeOf('Collection', id),
    title: name,
    handle: categoryHandle(id),
    description: about,
    descriptionHtml: `<p>${about}</p>`,
    image: products[0] && pictureOf(products[0].group),
    metafields,
    updatedAt: opening,
    // A function for the sake of its paging arguments, and because products list their
    // collections: building both at once would go round in circles.
    products: (page: ListingPage) => productPage(stylesIn(products), page),
  };
}

/**
 * Accepts an id or a handle, but only of filled categories; a known category outside that list
 * gives null.
 */
const findCollection = (key?: string) => {
  const id = filledCategories.find((one) => one === key || categoryHandle(one) === key);
  return id ? collectionDocument(id) : null;
};

const findProduct = (key: string) => {
  const style = stylesIn(shelves).find((one) => one.id === key || handleOf(one) === key);
  return style ? productDocument(style) : null;
};

/**
 * Searches all colour groups and not just the shelves. Cart lines use it too, both to check an id
 * before adding it and to show the merchandise.
 */
export function findVariant(key: string) {
  const group = colourGroups.find(({ variants }) => variants.some(({ id }) => id === key));
  const variant = group?.variants.find(({ id }) => id === key);
  return group && variant ? variantDocument(group, variant) : null;
}

/**
 * Keyed by the type name of a node, with lookups that take the bare key.
 */
export const catalogueNodes: Record<string, (key: string) => object | null> = {
  Product: findProduct,
  ProductVariant: findVariant,
  // The test for a category id keeps out handles, which `findCollection` would accept as well.
  Collection: (key) => (isCategoryId(key) ? findCollection(key) : null),
};

/** What everybody may ask for. */
export const catalogueFields = {
  productByHandle: ({ handle }: { handle: string }) => findProduct(handle),
  // The id wins if both are given.
  collection: ({ id, handle }: { id?: string; handle?: string }) =>
    findCollection(id ? readId(id).key : handle),
  collectionByHandle: ({ handle }: { handle: string }) => findCollection(handle),
  collections: listOf(filledCategories.map(collectionDocument)),
  products: ({ query, ...page }: ListingPage & { query?: string }) => {
    // The hits serve only as a set to filter by, so the products keep the order of the shelves and
    // not that of the search, unless a sort key is given.
    const hits = search({ site, keyword: query, refinements: new Map() }).hits;
    return productPage(stylesIn(shelves.filter((product) => hits.includes(product))), page);
  },
};
