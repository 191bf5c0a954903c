import { Hono } from 'hono';
import type { Service } from '../service.ts';
import { picturesOf } from '../shop/product-pictures.ts';
import { colourGroups } from '../shop/products.ts';
import { reviewsOf } from '../shop/reviews.ts';

const MOST = 10;

/** Shoppers send a picture of the whole outfit, whichever colour they have of it. */
function photosOf(productId: string): string[] {
  const style = colourGroups.find(({ id }) => productId.startsWith(id))?.style;
  if (!style || !reviewsOf(style).some(({ hasPhoto }) => hasPhoto)) return [];
  return colourGroups
    .filter((group) => group.style === style)
    .flatMap((group) => picturesOf(group).find((path) => path.includes('outfit')) ?? []);
}

/** Photos that shoppers have sent of what they wear. The second of each product is a film. */
export const customerPhotos: Service = {
  name: 'customer-photos',
  paths: ['/customer-photos'],
  app: new Hono().get('/customer-photos/v1/media/:source', (c) => {
    const { filter = '', limit = MOST } = c.req.query();
    const { origin } = new URL(c.req.url);
    const [, productId = ''] = /productId:([^,]*)/.exec(filter) ?? [];
    const items = photosOf(productId)
      .slice(0, Number(limit))
      .map((path, index) => {
        const mediumSquare = { link: `${origin}${path}?sw=550` };
        return {
          media: index === 1 ? { type: 'video', poster: { mediumSquare } } : { type: 'photo', mediumSquare },
        };
      });
    return c.json({ data: { items } });
  }),
};
