/*
 * Reads nothing from the request and sends one constant document, in which the city and the
 * continent carry their names by language, under the key "en".
 */
import { Hono } from 'hono';
import type { Service } from '../service.ts';

const english = (name: string) => ({ names: { en: name } });

/** Tells where an internet address is: all callers are in Sydney. */
export const geoIp: Service = {
  name: 'geoip',
  paths: ['/quarn'],
  app: new Hono().get('/quarn/v2/geoip/', (c) =>
    c.json({
      location: { latitude: -33.8688, longitude: 151.2093, time_zone: 'Australia/Sydney' },
      postal: { code: '2000' },
      city: english('Sydney'),
      subdivisions: [{ iso_code: 'NSW' }],
      country: { iso_code: 'AU' },
      continent: english('Oceania'),
    }),
  ),
};
