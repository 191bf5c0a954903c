import { Hono } from 'hono';
import type { Service } from '../../service.ts';
import { home, targets } from './home.ts';
import { navigation } from './navigation.ts';

/**
 * The published content, one document for each property ("property/1" or, just as well, "property1") and each kind
 * of reader. Only that of the second property tells where its banners belong.
 */
export const cms: Service = {
  name: 'cms',
  paths: ['/prod'],
  app: new Hono().get('/prod/:property{property/?[0-9]+}/cms/:document{[1-4]\\.json}', (c) => {
    const { origin } = new URL(c.req.url);
    const content = { navigation: navigation(origin), home: home(origin) };
    const isTargeted = /\D2$/.test(c.req.param('property'));
    return c.json(isTargeted ? { ...content, _Targets: targets } : content);
  }),
};
