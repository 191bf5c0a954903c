import { Hono } from 'hono';
import type { Service } from '../service.ts';
import { searchPlaces } from '../shop/places.ts';

/** Tells where a place is that is known by its postal code or its name. */
export const places: Service = {
  name: 'places',
  paths: ['/places/v1'],
  app: new Hono().get('/places/v1/geocode/forward', (c) => {
    if (!c.req.header('Authorization')) return c.json({ message: 'Unauthorized' }, 401);
    const countries = c.req.query('country')?.toLowerCase().split(',') ?? [];
    const found = searchPlaces(c.req.query('query') ?? '', countries);
    return c.json({
      addresses: found.map(({ city, state, latitude, longitude }) => ({
        city,
        stateCode: state,
        latitude,
        longitude,
      })),
    });
  }),
};
