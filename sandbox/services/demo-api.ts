import { Hono } from 'hono';
import type { Service } from '../service.ts';

let visits = 0;

/** What a page of the editors can ask without any code of the app. */
export const demoApi: Service = {
  name: 'demo-api',
  paths: ['/demo-api'],
  reset() {
    visits = 0;
  },
  app: new Hono()
    .get('/demo-api/visits', (c) => {
      visits += 1;
      return c.json({ visits });
    })
    .post('/demo-api/sign-up', async (c) =>
      c.json({ received: await c.req.text(), type: c.req.header('content-type') }),
    ),
};
