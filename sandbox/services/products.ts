/*
 * Looks a product up in the listing by its exact id and sends its name, its price as formatted
 * text and one picture. An unknown id gets 404.
 */
import { Hono } from 'hono';
import type { Service } from '../service.ts';
import { exceptionsOf } from '../shop/exceptions.ts';
import { listing } from '../shop/listing.ts';
import { moneyOn } from '../shop/sites.ts';

const money = moneyOn('SVAU');

/** Tells the magazine what its products look like, and what they cost in Australia. */
export const products: Service = {
  name: 'products',
  paths: ['/product-service'],
  app: new Hono().get('/product-service/:id', (c) => {
    const product = listing.find(({ id }) => id === c.req.param('id'));
    if (!product) return c.notFound();
    const { id, name, price, image } = product;
    // The address is absolute and keeps the origin the request came to, so the picture is fetched
    // from the same host.
    const url = `${new URL(c.req.url).origin}${image}?sw=600`;
    const galleryImage = [{ format: 'Regular_Mobile', url }];
    // For a product that has lost its pictures the gallery is undefined, and JSON leaves the whole
    // field out.
    return c.json({
      name,
      price: { formattedValue: money(price('SVAU')) },
      galleryImageList: exceptionsOf(id).hasLostPictures ? undefined : { galleryImage },
    });
  }),
};
