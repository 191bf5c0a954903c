/*
 * Turns an id into the product document of a shop API. Every style, colour and size is entered in
 * one map when the module loads, each with the colours and variants it stands for; a lookup there
 * leads to one common description, and ids not found are tried as sets, whose parts are described
 * the same way. Prices depend on the site asked for. Stock is asked anew for each document, so two
 * documents for one id may differ.
 */
import { categoryOf } from './categories.ts';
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
  type Variant,
} from './products.ts';
import { promotions } from './promotions.ts';
import { ranges } from './ranges.ts';
import { averageOf, reviewsOf } from './reviews.ts';
import { colourWord, type Site, sites } from './sites.ts';
import { type Style, styles } from './styles.ts';

/** Which site a document is for, and the host that its pictures stand on. */
export interface Shelf {
  site: Site;
  origin: string;
}

/** What an id stands for: a whole style, one colour of it or one size of that. */
interface Subject {
  /**
   * Becomes the one key of the document's type, as in { variant: true }.
   */
  kind: 'master' | 'variation_group' | 'variant';
  /** All colours of the style. */
  groups: readonly ColourGroup[];
  /** Its own colour; of a style, the first. */
  group: ColourGroup;
  /**
   * Just those that the id covers: all of a style, those of one colour, or a single one. Price and
   * inventory are worked out from these alone.
   */
  variants: readonly Variant[];
}

function subjectsOf(style: Style): Array<[id: string, Subject]> {
  // Compares the objects themselves, so a colour group has to refer to the very style in the list,
  // not to a copy.
  const groups = colourGroups.filter((group) => group.style === style);
  return groups.flatMap((group, index) => {
    const { variants } = group;
    const all = groups.flatMap((one) => one.variants);
    const subjects: Array<[string, Subject]> = [
      [group.id, { kind: 'variation_group', groups, group, variants }],
      ...variants.map((variant): [string, Subject] => [
        variant.id,
        { kind: 'variant', groups, group, variants: [variant] },
      ]),
    ];
    // Only the first colour brings the entry for the style, so it is made once. A style without
    // colours gets no entry.
    return index ? subjects : [[style.id, { kind: 'master', groups, group, variants: all }], ...subjects];
  });
}

const subjects = new Map(styles.flatMap(subjectsOf));

const list = (items: readonly string[]) => `<ul>${items.map((item) => `<li>${item}</li>`).join('')}</ul>`;

/** What else a description may hold: links of every kind, and a table. */
const more = `<div><p>Not sure? <a href="/returns-exchanges.html">Returns are free</a>, our
<a href="https://www.solvane.example/fit-guide.html">fit guide</a> helps, and so does
<a href="mailto:care@solvane.example">our team</a>.</p>
<table><tr><th>Size</th><th>Inseam</th></tr><tr><td>S</td><td>60 cm</td></tr><tr><td>M</td><td>61 cm</td></tr></table></div>`;

function descriptionOf({ id, range, cut }: Style): string {
  const { about, fabric, care } = ranges[range];
  return [
    `<div><p>${cuts[cut].about} ${about}</p></div>`,
    `<span>Features</span>${list(cuts[cut].features)}`,
    `<span>Fabric and care</span>${list([fabric, care])}`,
    ...(id === 'LG402' ? [more] : []),
  ].join('\n');
}

/**
 * Needs at least one variant, or the list price would be Infinity. Sales at 50 and 60 give a
 * range, which carries no list price. If all sell at 50, the type is sales, and a list price of 80
 * is added because it is higher; one of 50 is left out.
 */
export function pricesOf(variants: readonly Variant[], site: Site) {
  const { currency } = sites[site];
  const money = (value: number) => ({ value, currency });
  const [lowest, highest] = priceRange(variants, site);
  const listPrice = Math.min(...variants.map((variant) => variant.listPrice(site)));
  return {
    currency,
    price: lowest,
    // The price book is called this in every country.
    prices: { 'usd-list-prices': listPrice },
    c_price:
      lowest < highest
        ? { type: 'range', min: { sales: money(lowest) }, max: { sales: money(highest) } }
        : { type: 'sales', sales: money(lowest), ...(listPrice > lowest && { list: money(listPrice) }) },
  };
}

/** What can be ordered at once is what lies there of one size. */
function inventoryOf(id: string, variants: readonly Variant[]) {
  // The largest, not the sum: sizes with 0, 3 and 5 in stock give a level of 5.
  const stock = Math.max(...variants.map((variant) => variant.stock()));
  return { id, stock_level: stock, orderable: stock > 0, backorderable: false, preorderable: false };
}

const isInStock = ({ stock }: Variant) => stock() > 0;

function sizesOf(variants: readonly Variant[]) {
  // A style repeats its sizes in each colour; the set keeps one of each, in the order first met.
  const sizes = [...new Set(variants.map(({ size }) => size))];
  return sizes.map((size) => ({
    value: size,
    name: size === 'One Sz' ? 'One Size' : size,
    orderable: variants.some((variant) => variant.size === size && isInStock(variant)),
  }));
}

function imageGroupsOf(group: ColourGroup, origin: string) {
  // Looked up by the colour's id, even when the document is for a style or a size. The images then
  // keep their texts, but their links are empty.
  const { hasLostPictures } = exceptionsOf(group.id);
  const images = picturesOf(group).map((path) => {
    const address = hasLostPictures ? '' : origin + path;
    const alt = `${group.style.name}, ${colours[group.colour].name}`;
    return { link: address, dis_base_link: address, alt, title: alt };
  });
  return [
    { view_type: 'large', images },
    { view_type: 'hi-res', images },
  ];
}

/**
 * For a style, the group is its first colour, so the pictures and the single colour fields show
 * that one.
 */
function describe(id: string, { kind, groups, group, variants }: Subject, { site, origin }: Shelf) {
  const { style, colour } = group;
  const reviews = reviewsOf(style);
  const { category } = cuts[style.cut];
  const [own] = variants;
  // What is listed beside the product depends on its kind. A single size still offers all sizes of
  // its colour, so that another can be chosen, and the variants cover every colour only for a
  // style. The price under master is the lowest of the whole style, whichever id was asked for.
  // The average rating is rounded to one decimal and made a number again, so 4.67 becomes 4.7 and
  // 5.0 becomes 5.
  return {
    id,
    name: style.name,
    brand: 'Solvane',
    type: { [kind]: true },
    ...pricesOf(variants, site),
    long_description: descriptionOf(style),
    primary_category_id: category,
    min_order_quantity: 1,
    step_quantity: 1,
    image_groups: imageGroupsOf(group, origin),
    inventory: inventoryOf(id, variants),
    master: {
      master_id: style.id,
      orderable: groups.some((one) => one.variants.some(isInStock)),
      price: priceRange(
        groups.flatMap((one) => one.variants),
        site,
      )[0],
    },
    product_promotions: exceptionsOf(id).promotions?.map((promotion) => ({
      promotion_id: promotion,
      callout_msg: promotions[promotion].callout,
    })),
    variation_attributes: [
      {
        id: 'color',
        name: colourWord(site),
        values: groups.map((one) => ({
          value: one.colour,
          name: colours[one.colour].name,
          orderable: one.variants.some(isInStock),
        })),
      },
      { id: 'size', name: 'Size', values: sizesOf(kind === 'variant' ? group.variants : variants) },
    ],
    variation_groups: groups.map((one) => ({
      product_id: one.id,
      orderable: one.variants.some(isInStock),
      variation_values: { color: one.colour },
    })),
    variation_values:
      kind === 'master' ? undefined : { color: colour, ...(kind === 'variant' && { size: own?.size }) },
    variants: groups
      .filter((one) => kind === 'master' || one === group)
      .flatMap((one) =>
        one.variants.map((variant) => ({
          product_id: variant.id,
          price: variant.price(site),
          orderable: isInStock(variant),
          variation_values: { color: one.colour, size: variant.size },
        })),
      ),
    c_styleCode: style.id,
    c_color: colour,
    c_colourCode: colour,
    c_colourProductCode: group.id,
    c_hexColor: colours[colour].hex,
    c_hexColors: Object.fromEntries(groups.map((one) => [one.colour, colours[one.colour].hex])),
    c_productSubTypeName: categoryOf(category).kind,
    c_productSpecification: ranges[style.range].fabric,
    c_bvAverageRating: Number(averageOf(reviews.map(({ rating }) => rating)).toFixed(1)),
    c_bvReviewCount: reviews.length,
  };
}

/**
 * Parts are colour groups, so the call back into productDocument describes each as a colour and
 * goes no deeper. The pictures are those of the first part; a set without parts has none.
 */
function describeSet(set: ProductSet, shelf: Shelf) {
  const { id, name, parts } = set;
  return {
    id,
    name,
    brand: 'Solvane',
    type: { set: true },
    currency: sites[shelf.site].currency,
    price: setPrice(set, shelf.site),
    long_description: '<div><p>Made for each other. Choose the size of each piece on its own.</p></div>',
    primary_category_id: 'clothing-tops',
    image_groups: parts.slice(0, 1).flatMap((first) => imageGroupsOf(first, shelf.origin)),
    inventory: inventoryOf(
      id,
      parts.flatMap(({ variants }) => variants),
    ),
    set_products: parts.map((part) => productDocument(part.id, shelf)),
    c_productSubTypeName: 'A Set',
  };
}

/** A product as the shop API tells it, whatever its id stands for: a style, a colour, a size or a set. */
export function productDocument(id: string, shelf: Shelf): object | undefined {
  // Styles, colours and sizes come before sets, so an id used for both would never reach the set.
  const subject = subjects.get(id);
  if (subject) return describe(id, subject, shelf);
  const set = productSets.find((one) => one.id === id);
  // An id that stands for nothing gives undefined, which the caller has to handle.
  return set && describeSet(set, shelf);
}
