/*
 * Picks a function by the recommender's name in the path, calls it with the id of the product in
 * the body, and sends what it returns as short records. A request without a client id is refused
 * before the name is looked up.
 */
import { Hono } from 'hono';
import type { Service } from '../service.ts';
import type { Listed } from '../shop/listing.ts';
import { bestOf, completing, similarTo } from '../shop/recommendations.ts';

/**
 * The two carousels ignore the product id; the other three start from it. A name that is not a key
 * here is answered with 404.
 */
const recommenders = new Map<string, (productId: string) => Listed[]>([
  ['homepage-carousel', () => bestOf('collection-best_sellers')],
  ['homepage-carousel-new-arrivals', () => bestOf('collection-new_arrivals')],
  ['product-to-product', similarTo],
  ['product-to-product-two', similarTo],
  ['complete-the-set', completing],
]);

/** Suggests products for a place in the app, and for the product that is looked at there. */
export const recommendations: Service = {
  name: 'recommendations',
  paths: ['/v3/personalization/recs'],
  app: new Hono().post('/v3/personalization/recs/:site/:recommender', async (c) => {
    if (!c.req.header('x-cq-client-id')) return c.json({ message: 'No client id' }, 401);
    const recommend = recommenders.get(c.req.param('recommender'));
    if (!recommend) return c.json({ message: 'No such recommender' }, 404);
    const { products } = await c.req.json<{ products?: Array<{ id: string }> }>();
    const { origin } = new URL(c.req.url);
    // The first product of the body is the one that counts, and without one the id is an empty
    // string. At most twelve suggestions are sent.
    const recs = recommend(products?.[0]?.id ?? '').slice(0, 12);
    return c.json({
      recs: recs.map(({ id, name, image }) => ({ id, product_name: name, image_url: origin + image })),
    });
  }),
};
