/*
 * Answers questions about categories and products, in the small part of the platform's query
 * language that the patterns below describe. A product search turns its filters into tests, has
 * `searchStyles` find and sort the styles, keeps those that pass, and cuts a page from them.
 * Categories come from `filledCategories`, whose order also decides their order hints. Whatever
 * isn't understood is refused with a 400 that names it, instead of being ignored.
 */
import type { Category } from '@commercetools/platform-sdk';
import { Hono } from 'hono';
import { type CategoryId, categoryOf, isCategoryId } from '../../shop/categories.ts';
import { search } from '../../shop/search.ts';
import { categoryHandle, filledCategories, shelves, stylesIn } from '../../shop/shelves.ts';
import type { Style } from '../../shop/styles.ts';
import { ApiError, answer, found, pageOf } from './answers.ts';
import { english, resource, site } from './documents.ts';
import { findStyle, toProduct } from './products.ts';

function toCategory(id: CategoryId): Category {
  const { name, about, parent } = categoryOf(id);
  // This place picks the picture and the order hint. At place 7 with 3 products the picture is
  // that of index 1, and the hint is "0.07"; the two fixed decimals keep the hints in order when
  // they are compared as text.
  const place = filledCategories.indexOf(id);
  const products = shelves.filter(({ categories }) => categories.has(id));
  // The same best seller can't stand for them all.
  const image = products[place % products.length]?.image ?? '';
  return {
    ...resource(id),
    name: english(name),
    slug: english(categoryHandle(id)),
    ...(about && { description: english(about), metaDescription: english(about) }),
    ...(parent && parent !== 'root' && { parent: { typeId: 'category', id: parent } }),
    ancestors: [],
    orderHint: (place / 100).toFixed(2),
    assets: [{ id, name: english(name), sources: [{ uri: image, dimensions: { w: 1000, h: 1250 } }] }],
  };
}

const misunderstood = (text: string) => new ApiError(400, 'InvalidInput', `Malformed parameter: ${text}`);

/**
 * A quoted text in which a backslash escapes the next character, so that an escaped quote doesn't
 * end it. The three patterns below are anchored at both ends: a filter with anything before or
 * after the known form doesn't match.
 */
const literal = String.raw`"(?:[^"\\]|\\.)*"`;
const inCategory = new RegExp(`^categories\\.id: subtree\\(${literal}\\)$`);
const withIds = new RegExp(`^id:${literal}(?:,${literal})*$`);
const withParent = new RegExp(`^parent\\(id=${literal}\\)$`);

/**
 * The matches still have their quotes, which lets `JSON.parse` remove them and resolve the
 * escapes. Text without a literal gives an empty list.
 */
const literalsIn = (text: string): string[] =>
  text.match(new RegExp(literal, 'g'))?.map((one) => JSON.parse(one)) ?? [];

/**
 * Categories of the first level have the parent 'root' here, which the platform's language
 * expresses as having none. A missing condition arrives as an empty string and is refused.
 */
function parentOf(where: string): string {
  if (where === 'parent is not defined') return 'root';
  if (withParent.test(where)) return literalsIn(where)[0] ?? '';
  throw misunderstood(where);
}

/** The products that pass a filter of the shop's language. */
function filtered(filter: string): (style: Style) => boolean {
  const literals = literalsIn(filter);
  if (inCategory.test(filter)) {
    // Worked out once for a filter, not again for each style that it tests. The test compares by
    // identity, so `stylesIn` has to return the same style objects here as in `searchStyles`.
    const inside = stylesIn(shelves.filter(({ categories }) => categories.has(literals[0] ?? '')));
    return (style) => inside.includes(style);
  }
  if (withIds.test(filter)) return ({ id }) => literals.includes(id);
  throw misunderstood(filter);
}

const sortings: Record<string, string | undefined> = {
  'price asc': 'price-low-to-high',
  'price desc': 'price-high-to-low',
};

function searchStyles(keyword?: string, sort?: string): Style[] {
  // No sort at all is fine and leaves the order to `search`; an unknown one is an error.
  if (sort && !sortings[sort]) throw misunderstood(sort);
  const { hits } = search({ site, keyword, refinements: new Map(), sort: sort && sortings[sort] });
  // The search may hit products that aren't on the shelves; they go before the rest is gathered
  // into styles.
  return stylesIn(hits.filter((product) => shelves.includes(product)));
}

const known = [
  'markMatchingVariants',
  'filter',
  'sort',
  'text.en-US',
  'limit',
  'offset',
  'priceCurrency',
  'priceCountry',
];

export const catalogueApi = new Hono()
  .get('/categories', (c) => {
    const { where, sort, ...page } = c.req.query();
    if (sort !== 'orderHint') throw misunderstood(`${sort}`);
    const parent = parentOf(where ?? '');
    // Nothing is sorted here: filtering keeps the order of `filledCategories`, and the order hints
    // grow along it. That is why the route insists on `orderHint`.
    const children = filledCategories.filter((id) => categoryOf(id).parent === parent);
    return answer(c, pageOf(children.map(toCategory), page));
  })
  .get('/categories/:id', (c) => {
    const id = c.req.param('id');
    // A category that exists but isn't among the filled ones is a 404 too, as the list doesn't
    // show it either.
    const isThere = isCategoryId(id) && filledCategories.includes(id);
    return answer(c, toCategory(found(isThere ? id : undefined, 'category')));
  })
  .get('/product-projections/search', (c) => {
    const query = c.req.query();
    const unknown = Object.keys(query).find((name) => !known.includes(name));
    if (unknown) throw misunderstood(unknown);
    // The parameter may be repeated, and a style must pass all of the filters; without one, every
    // style passes.
    const filters = (c.req.queries('filter') ?? []).map(filtered);
    const styles = searchStyles(query['text.en-US'], query.sort);
    // The page is cut after filtering, so the total counts the styles that passed.
    const { results, ...page } = pageOf(
      styles.filter((style) => filters.every((passes) => passes(style))),
      query,
    );
    return answer(c, { ...page, results: results.map((style) => toProduct(style, query)), facets: {} });
  })
  .get('/product-projections/:id', (c) =>
    answer(c, toProduct(found(findStyle(c.req.param('id')), 'product'), c.req.query())),
  );
