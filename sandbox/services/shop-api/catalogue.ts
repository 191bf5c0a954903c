/*
 * Answers requests that read categories, products, search results, suggestions, promotions and
 * content, and mounts the stores under `/stores`. The handlers take ids or a query from the URL,
 * have the shop modules look them up and shape the result into the field names of the API. Lookups
 * of products and searches also get a `Shelf`, the site and origin of the request. An unknown
 * single resource ends in a 404, while lists leave unknown ids out.
 */
import { type Context, Hono } from 'hono';
import { type CategoryId, categoryOf, childrenOf, isCategoryId } from '../../shop/categories.ts';
import { contents } from '../../shop/contents.ts';
import { productDocument, type Shelf } from '../../shop/product-document.ts';
import { findPromotion } from '../../shop/promotions.ts';
import { completing } from '../../shop/recommendations.ts';
import { searchDocument } from '../../shop/search-document.ts';
import { suggest } from '../../shop/suggestions.ts';
import { answer, answerList, refusal } from './answers.ts';
import { storesApi } from './stores.ts';
import type { ShopEnv } from './tokens.ts';

const shelfOf = (c: Context<ShopEnv>): Shelf => ({ site: c.var.site, origin: new URL(c.req.url).origin });

/** A segment names one resource, or several as "(a,b)"; categories come without the brackets. */
const idsIn = (segment: string) => segment.replace(/^\(|\)$/g, '').split(',');

/**
 * Calls itself for the children with `levels` lowered by one. With 1, a category lists its
 * children, whose own `categories` are undefined and so missing from the JSON; with 0 it stands
 * alone.
 */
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

/** What everybody may read of the shop. */
export const catalogueApi = new Hono<ShopEnv>()
  .get('/categories/:ids', (c) => {
    // Text that isn't a number becomes NaN, which is not above 0 and so gives no children.
    const levels = Number(c.req.query('levels') ?? 1);
    const categories = idsIn(c.req.param('ids'))
      .filter(isCategoryId)
      .map((id) => categoryDocument(id, levels));
    const [first, second] = categories;
    if (!first) {
      throw refusal(404, 'CategoryNotFoundException', `There is no category '${c.req.param('ids')}'.`);
    }
    // The shape depends on how many categories were found, not on how many were asked for: if only
    // one of two ids is known, it is answered alone and not as a list.
    return second ? answerList(c, categories) : answer(c, first);
  })
  .get('/products/:ids', (c) => {
    const segment = c.req.param('ids');
    const products = idsIn(segment).flatMap((id) => productDocument(id, shelfOf(c)) ?? []);
    // For products the brackets decide: `(a)` gives a list even for one id, and an empty one
    // rather than a 404 if that id is unknown.
    if (segment.startsWith('(')) return answerList(c, products);
    const [product] = products;
    if (!product) throw refusal(404, 'ProductNotFoundException', `There is no product '${segment}'.`);
    return answer(c, product);
  })
  .get('/products/:id/recommendations', (c) => {
    const products = completing(c.req.param('id'));
    return answerList(
      c,
      products.map(({ id }) => ({ recommended_item_id: id })),
      'recommendations',
    );
  })
  .get('/product_search', (c) => answer(c, searchDocument(new URL(c.req.url), shelfOf(c))))
  .get('/search_suggestion', (c) => {
    const query = c.req.query('q') ?? '';
    const { ranges, categories, products } = suggest(query, c.var.site);
    return answer(c, {
      query,
      brand_suggestions: { brands: ranges },
      category_suggestions: { categories: categories.map((id) => ({ id, name: categoryOf(id).name })) },
      product_suggestions: {
        products: products.map(({ id, name }) => ({ product_id: id, product_name: name })),
      },
    });
  })
  .get('/promotions/:id', (c) => {
    const id = c.req.param('id');
    const promotion = findPromotion(id);
    if (!promotion) throw refusal(404, 'PromotionNotFoundException', `There is no promotion '${id}'.`);
    const { name, callout, details } = promotion;
    return answer(c, { id, name, callout_msg: callout, details });
  })
  .get('/content/:ids', (c) => {
    const found = idsIn(c.req.param('ids')).flatMap((id) => {
      const content = contents.get(id);
      return content ? { id, name: content.name, page_title: content.name, c_body: content.body } : [];
    });
    // Content comes as a list even when the path names a single id.
    return answerList(c, found);
  })
  .route('/stores', storesApi);
