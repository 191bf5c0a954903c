import { readFile } from 'node:fs/promises';
import { Hono } from 'hono';
import type { Service } from '../service.ts';

/** Where each app that embeds the screen puts what it knows of its shopper. */
const outlets = [
  'feeds-mybag-portal',
  'feeds-pushbanner-portal',
  'feeds-wishlist-portal',
  'feeds-recommended-portal',
  'feeds-myorders-portal',
  'feeds-completethelook-portal',
  'feeds-recentlyviewed-portal',
];

const component = (type: string, type_id: number, props: object) => ({ type, type_id, version: 22, props });

/** A screen with nothing but outlets. The root comes first. */
const screenOf = (names: string[]) =>
  [
    component('RootComponentV22', 1276, { safeArea: false, scroll: false }),
    ...names.map((name) => component('PortalOutletV22', 1301, { name })),
  ].map((one, index) => ({ ...one, id: index + 1, name: one.type, parent_id: null }));

/** The components of each published screen. */
const screens = new Map([
  ['for-you', screenOf(outlets)],
  ['gallery', screenOf(['example', 'unknown'])],
]);

/** A face that the app doesn't bring along. */
const italic = new URL(
  import.meta.resolve('@expo-google-fonts/montserrat/500Medium_Italic/Montserrat_500Medium_Italic.ttf'),
);

/** Keeps the screens that an app's editors have put together themselves. */
export const builder: Service = {
  name: 'builder',
  paths: ['/tessel/v1'],
  app: new Hono()
    .basePath('/tessel/v1/properties/:property')
    .get('/published-screens/:screen/components', (c) => {
      const components = screens.get(c.req.param('screen'));
      return components ? c.json(components) : c.json({ message: 'No such screen' }, 404);
    })
    .get('/fonts', (c) =>
      c.json([{ name: 'Magazine-Italic', format: 'ttf', link: `${c.req.url}/italic.ttf`, stylesheet: '' }]),
    )
    .get('/fonts/italic.ttf', async (c) =>
      c.body(await readFile(italic), 200, { 'Content-Type': 'font/ttf', 'Cache-Control': 'max-age=86400' }),
    ),
};
