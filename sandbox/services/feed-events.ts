import { Hono } from 'hono';
import type { Service } from '../service.ts';

/** Counts what readers do in the feed. */
export const feedEvents: Service = {
  name: 'feed-events',
  paths: ['/api/event'],
  app: new Hono().post('/api/event', (c) => c.body(null, 202)),
};
