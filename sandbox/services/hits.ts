import { Hono } from 'hono';
import type { Service } from '../service.ts';

/** Counts hits in the form of the Measurement Protocol. It never says what it thinks of one. */
export const hits: Service = {
  name: 'hits',
  paths: ['/collect'],
  app: new Hono().post('/collect', (c) => c.body(null, 200)),
};
