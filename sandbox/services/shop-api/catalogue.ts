import { type Context, Hono } from 'hono';
import { type CategoryId, categoryOf, childrenOf, isCategoryId } from '../../shop/categories.ts';
import { contents } from '../../shop/contents.ts';
import type { Listed } from '../../shop/listing.ts';
import { productDocument, type Shelf } from '../../shop/product-document.ts';
import { findPromotion } from '../../shop/promotions.ts';
import { similarTo } from '../../shop/recommendations.ts';
import { search, sortings } from '../../shop/search.ts';
import { sites } from '../../shop/sites.ts';
import { placeOfPostalCode, type Store, stores, storesAround } from '../../shop/stores.ts';
import { suggest } from '../../shop/suggestions.ts';
import { answer, answerList, refusal } from './answers.ts';
import { authorized, type ShopEnv } from './tokens.ts';

const shelfOf = (c: Context<ShopEnv>): Shelf => ({ site: c.get('site'), origin: new URL(c.req.url).origin });

/** A segment names one resource, or a list as "(a,b)". */
const listedIds = (segment = '') => segment.match(/^\((.*)\)$/)?.[1]?.split(',');

function categoryDocument(id: CategoryId, levels: number): object {
  const { name, about, parent, isHidden } = categoryOf(id);
  return {
    id,
    name,
    page_title: `${name} | Solvane`,
    page_description: about,
    parent_category_id: parent,
    c_showInMenu: !isHidden,
    categories: levels > 0 ? childrenOf(id).map((child) => categoryDocument(child, levels - 1)) : undefined,
  };
}

const hitDocument = ({ id, name, image, isSet, price }: Listed, { site, origin }: Shelf) => ({
  product_id: id,
  product_name: name,
  currency: sites[site].currency,
  price: price(site),
  image: { link: origin + image, dis_base_link: origin + image, alt: name },
  product_type: isSet ? { set: true } : { variation_group: true },
});

const storeDocument = ({ hours, state, postalCode, country, address, ...store }: Store) => ({
  ...store,
  address1: address,
  state_code: state,
  postal_code: postalCode,
  country_code: country,
  store_hours: hours.join('<br />'),
});

/** Refinements come as refine_1, refine_2 and so on, each "attribute=value|value". */
function readRefinements(query: Record<string, string>): Map<string, string[]> {
  const refinements = Object.keys(query).filter((name) => name.startsWith('refine'));
  return new Map(
    refinements.map((name) => {
      const [attribute = '', values = ''] = query[name]?.split(/=(.*)/s) ?? [];
      return [attribute, values.split('|').filter(Boolean)];
    }),
  );
}

function searchDocument(url: URL, shelf: Shelf) {
  const query = Object.fromEntries(url.searchParams);
  const { q, sort = sortings[0].id } = query;
  const refinements = readRefinements(query);
  const { hits, facets } = search({ site: shelf.site, keyword: q, refinements, sort });
  const count = Number(query.count) || 25;
  const start = Number(query.start) || 0;
  const page = hits.slice(start, start + count);
  const pageFrom = (from: number) => {
    const address = new URL(url);
    address.searchParams.set('start', String(from));
    return address.href;
  };
  return {
    count: page.length,
    start,
    total: hits.length,
    query: q ?? '',
    hits: page.map((product) => hitDocument(product, shelf)),
    sorting_options: sortings,
    selected_sorting_option: sort,
    refinements: facets.map(({ id, label, values }) => ({
      attribute_id: id,
      label,
      values: values.map(({ value, count }) => ({ value, label: value, hit_count: count })),
    })),
    selected_refinements: Object.fromEntries(
      [...refinements].map(([attribute, values]) => [attribute, values.join('|')]),
    ),
    next: start + count < hits.length ? pageFrom(start + count) : undefined,
    previous: start > 0 ? pageFrom(Math.max(0, start - count)) : undefined,
  };
}

/** What everybody may read of the shop, and where its stores are. */
export const catalogueApi = new Hono<ShopEnv>()
  .get('/categories/:ids', (c) => {
    const levels = Number(c.req.query('levels') ?? 1);
    const ids = c.req
      .param('ids')
      .replace(/^\(|\)$/g, '')
      .split(',');
    const [first, ...others] = ids.filter(isCategoryId).map((id) => categoryDocument(id, levels));
    if (!first) throw refusal(404, 'CategoryNotFoundException', `No category "${c.req.param('ids')}".`);
    return others.length > 0 ? answerList(c, [first, ...others]) : answer(c, first);
  })
  .get('/products/:id', (c) => {
    const segment = c.req.param('id');
    const ids = listedIds(segment);
    if (ids)
      return answerList(
        c,
        ids.flatMap((id) => productDocument(id, shelfOf(c)) ?? []),
      );
    const product = productDocument(segment, shelfOf(c));
    if (!product) throw refusal(404, 'ProductNotFoundException', `No product "${segment}".`);
    return answer(c, product);
  })
  .get('/products/:id/recommendations', (c) => {
    const products = similarTo(c.req.param('id')).slice(0, 12);
    return answer(c, {
      id: c.req.param('id'),
      recommendations: products.map(({ id }) => ({ recommended_item_id: id })),
    });
  })
  .get('/product_search', (c) => answer(c, searchDocument(new URL(c.req.url), shelfOf(c))))
  .get('/search_suggestion', (c) => {
    const q = c.req.query('q') ?? '';
    const { ranges, categories, products } = suggest(q, c.get('site'));
    return answer(c, {
      query: q,
      brand_suggestions: { brands: ranges },
      category_suggestions: { categories: categories.map((id) => ({ id, name: categoryOf(id).name })) },
      product_suggestions: {
        products: products.map(({ id, name }) => ({ product_id: id, product_name: name })),
      },
    });
  })
  .get('/promotions/:id', (c) => {
    const promotion = findPromotion(c.req.param('id'));
    if (!promotion) throw refusal(404, 'PromotionNotFoundException', `No promotion "${c.req.param('id')}".`);
    const { callout, ...others } = promotion;
    return answer(c, { id: c.req.param('id'), callout_msg: callout, ...others });
  })
  .get('/content/:ids', (c) => {
    const ids = listedIds(c.req.param('ids')) ?? [c.req.param('ids')];
    return answerList(
      c,
      ids.flatMap((id) => {
        const content = contents[id];
        return content ? [{ id, name: content.name, page_title: content.name, c_body: content.body }] : [];
      }),
    );
  })
  .get('/stores', authorized, (c) => {
    const { latitude, longitude, postal_code, max_distance, distance_unit } = c.req.query();
    const place =
      latitude && longitude
        ? { latitude: Number(latitude), longitude: Number(longitude) }
        : placeOfPostalCode(c.get('site'), postal_code ?? '');
    const kilometres = distance_unit === 'mi' ? 1.609344 : 1;
    const found = place ? storesAround(c.get('site'), place) : [];
    const stores = found
      .map((store) => ({ ...store, distance: store.distance / kilometres }))
      .filter(({ distance }) => distance <= (Number(max_distance) || Number.POSITIVE_INFINITY));
    return answerList(
      c,
      stores.map((store) => ({ ...storeDocument(store), distance_unit: distance_unit ?? 'km' })),
    );
  })
  .get('/stores/:id', authorized, (c) => {
    const store = stores.find(({ id }) => id === c.req.param('id'));
    if (!store) throw refusal(404, 'StoreNotFoundException', `No store "${c.req.param('id')}".`);
    return answer(c, storeDocument(store));
  });
