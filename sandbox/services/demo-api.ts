import { Hono } from 'hono';
import type { Service } from '../service.ts';

/** By the question. */
const visits = new Map<string, number>();

/** What a page of the editors can ask without any code of the app. */
export const demoApi: Service = {
  name: 'demo-api',
  paths: ['/demo-api'],
  reset: () => visits.clear(),
  app: new Hono()
    .get('/demo-api/visits', (c) => {
      const { search } = new URL(c.req.url);
      const count = (visits.get(search) ?? 0) + 1;
      visits.set(search, count);
      return c.json({ visits: count });
    })
    .post('/demo-api/sign-up', async (c) =>
      c.json({ received: await c.req.text(), type: c.req.header('content-type') }),
    ),
};
