/*
 * Serves address lookups in two steps: `/find` turns typed text into one-line suggestions, and
 * `/retrieve` turns a suggestion's id into separate fields. Both read the same places, so the id
 * has to pass between them unchanged. The middleware is registered ahead of the two routes and
 * ends a request without a Basic header with 401.
 */
import { Hono } from 'hono';
import type { Service } from '../service.ts';
import { findAddress, searchAddresses } from '../shop/places.ts';

/** Completes and checks the addresses that shoppers type. */
export const addressLookup: Service = {
  name: 'address-lookup',
  paths: ['/harmony/rest/v2/address'],
  app: new Hono()
    .basePath('/harmony/rest/v2/address')
    .use(async (c, next) =>
      c.req.header('Authorization')?.startsWith('Basic ') ? next() : c.json({ message: 'Unauthorized' }, 401),
    )
    .get('/find', (c) => {
      const found = searchAddresses(c.req.query('country') ?? '', c.req.query('fullAddress') ?? '');
      const payload = found.slice(0, 10).map(({ id, number, street, street2, city, state, postalCode }) => {
        // The filter drops an absent second line, so that no empty part stands between two commas.
        const lines = [`${number} ${street}`, street2, `${city} ${state} ${postalCode}`];
        return { id, fullAddress: lines.filter(Boolean).join(', ') };
      });
      return c.json({ payload });
    })
    .get('/retrieve', (c) => {
      const address = findAddress(c.req.query('id') ?? '');
      // An unknown id is an empty list with status 200, not a 404.
      if (!address) return c.json({ payload: [] });
      const { number, street, street2, city, state, postalCode, country } = address;
      return c.json({
        payload: [
          {
            streetNumber: number,
            street,
            street2,
            // New Zealand's register knows no suburbs.
            ...(country === 'NZ' ? { city } : { locality: city }),
            province: state,
            postcode: postalCode,
          },
        ],
      });
    }),
};
