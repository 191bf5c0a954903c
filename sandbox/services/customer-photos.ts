import { type Context, Hono } from 'hono';
import type { Service } from '../service.ts';
import { picturesOf } from '../shop/product-pictures.ts';
import { type ColourGroup, colourGroups } from '../shop/products.ts';
import { reviewsOf } from '../shop/reviews.ts';
import { isNetworkToken } from './photo-network.ts';

const MOST = 10;

const outfitOf = (group: ColourGroup) => picturesOf(group).find((path) => path.includes('outfit')) ?? [];

/** Shoppers send a picture of the whole outfit, whichever colour they have of it. */
function photosOf(productId: string): string[] {
  const style = colourGroups.find(({ id }) => productId.startsWith(id))?.style;
  if (!style || !reviewsOf(style).some(({ hasPhoto }) => hasPhoto)) return [];
  return colourGroups.filter((group) => group.style === style).flatMap(outfitOf);
}

const outfits = colourGroups.flatMap(outfitOf);

/** What the shopper has put on each network, and who may see it there. */
const albums = {
  instagram: { photos: outfits.slice(0, 14), isToken: isNetworkToken },
  /** Its SDK lets nobody in here. The one that plays it has this token. */
  facebook: { photos: outfits.slice(14, 28), isToken: (token?: string) => token === 'sandbox' },
};

/** A page of an album. Every third item is a film. */
const albumPage = (network: keyof typeof albums) => (c: Context) => {
  const { accessToken, limit = MOST, after = 0 } = c.req.query();
  const { photos, isToken } = albums[network];
  if (!isToken(accessToken)) return c.json({ message: 'Invalid token' }, 401);
  const { origin } = new URL(c.req.url);
  const end = Number(after) + Number(limit);
  const items = photos.slice(Number(after), end).map((path, index) => ({
    type: index % 3 === 1 ? 'video' : 'photo',
    link: `${origin}${path}?sw=550`,
  }));
  const cursors = end < photos.length ? { after: String(end) } : {};
  return c.json({ data: { items }, paging: { cursors } });
};

/** Photos that shoppers have sent of what they wear. The second of each product is a film. */
export const customerPhotos: Service = {
  name: 'customer-photos',
  paths: ['/customer-photos'],
  app: new Hono()
    .basePath('/customer-photos/v1')
    .get('/media/:source', (c) => {
      const { filter = '', limit = MOST } = c.req.query();
      const { origin } = new URL(c.req.url);
      const [, productId = ''] = /productId:([^,]*)/.exec(filter) ?? [];
      const items = photosOf(productId)
        .slice(0, Number(limit))
        .map((path, index) => {
          const mediumSquare = { link: `${origin}${path}?sw=550` };
          return {
            media:
              index === 1 ? { type: 'video', poster: { mediumSquare } } : { type: 'photo', mediumSquare },
          };
        });
      return c.json({ data: { items } });
    })
    .get('/instagram/media', albumPage('instagram'))
    .get('/facebook/media', albumPage('facebook'))
    .post('/upload/:source', async (c) => {
      const parts = [...(await c.req.formData()).values()];
      const images = parts.flatMap((part) => (part instanceof File ? { id: `photo-${part.name}` } : []));
      return c.json({ data: { images }, errors: [] });
    })
    .post('/upload/:source/submit', (c) => c.json({})),
};
