/*
 * Hands an app the screens that its editors built, with the scripts, theme and font that go with
 * them. Pages come from `allPages`, and `toComponents` turns one of them into the answer for a
 * screen; scripts are looked up by file name in `scriptFiles`. The routers nest: `screens` sits in
 * `properties`, which sits in `app`, and the service mounts `app` at the root and under two
 * prefixes. Links in the answers lead to the root, so that mount is needed even by apps that ask
 * with a prefix.
 */
import { readFile } from 'node:fs/promises';
import { type Context, Hono } from 'hono';
import { integrations } from '../builder/integrations.ts';
import { allPages, type PublishedPage, toComponents } from '../builder/page.ts';
import { fileNameFor, framework, scriptFiles } from '../builder/scripts.ts';
import { theme } from '../builder/theme.ts';
import type { Service } from '../service.ts';
import { withHost } from '../with-host.ts';

/** A face that the app doesn't bring along. */
const italic = new URL(
  import.meta.resolve('@expo-google-fonts/montserrat/500Medium_Italic/Montserrat_500Medium_Italic.ttf'),
);

/**
 * A path with a leading slash replaces the whole path of the request: asked under `/tessel/v1`,
 * `/bundles/files/a.js` still becomes a link right below the host.
 */
const linkTo = (c: Context, path: string) => new URL(path, c.req.url).href;
/**
 * Without a name the answer is an empty object, not a link to nothing.
 */
const linkToScript = (c: Context, name?: string) =>
  name ? { link: linkTo(c, `/bundles/files/${name}`) } : {};

/** Screens from older times have their last state under other names. */
const listEntry = (page: PublishedPage, index: number) => {
  const { name, path } = page;
  // The list gives ids as numbers, while the pages themselves keep them as strings, which is what
  // the lookups by `:screen` compare.
  const id = Number(page.id);
  const snapshot = { name, path };
  // The place in the list picks the form, so the second and third entries have the older ones
  // whichever pages they are. The list route drops pages without a path first, and the places are
  // counted after that.
  if (index === 1) return { id, screen_history_snapshot: snapshot };
  if (index === 2) return { id, screen_history_snapshots: [snapshot] };
  return { id, published_screen_history_snapshot: snapshot };
};

/** The editors' drafts have the changes that they will publish next. */
const pagesFor = (c: Context) =>
  c.req.path.includes('/screen-status-options/') ? allPages(['changed']) : allPages();

const screens = new Hono()
  .get('/published-screens', async (c) =>
    c.json((await pagesFor(c)).filter(({ path }) => path).map(listEntry)),
  )
  .get('/:list{published-screens|screens}/:screen/components', async (c) => {
    const pages = await pagesFor(c);
    const page = pages.find(({ id }) => id === c.req.param('screen'));
    if (!page) return c.json({ message: 'No such screen' }, 404);
    const origin = new URL(c.req.url).origin;
    // `withHost` works as the replacer of `JSON.stringify`, so it sees the values while the text
    // is written and the page itself needs no copy.
    return c.body(JSON.stringify(toComponents(page, pages), withHost(origin)), 200, {
      'Content-Type': 'application/json',
    });
  })
  .get('/frameworks/:platform', (c) => c.json([linkToScript(c, framework)]));

/**
 * The same screen routes are mounted twice, plainly and below an option; `pagesFor` tells the two
 * apart by the request's path.
 */
const properties = new Hono()
  .route('/', screens)
  .route('/screen-status-options/:option', screens)
  .get('/integrations', (c) => c.json(integrations(c.req.param('property') ?? '', new URL(c.req.url).origin)))
  .get('/active-theme', (c) => c.json(theme))
  .get('/breakpoints', (c) => c.json([{ min_width: 0 }, { min_width: 440 }, { min_width: 700 }]))
  .get('/fonts', (c) =>
    c.json([
      {
        name: 'Magazine-Italic',
        format: 'ttf',
        link: linkTo(c, '/bundles/files/italic.ttf'),
        stylesheet: '',
      },
    ]),
  );

/**
 * Hono tries routes in the order of their registration, so `italic.ttf` has to come before
 * `/bundles/files/:name`, which would look for it among the scripts and answer 404.
 */
const app = new Hono()
  .route('/properties/:property', properties)
  .get('/screens/configOptionValues/:screen', async (c) => {
    const page = (await allPages()).find(({ id }) => id === c.req.param('screen'));
    // For an unknown screen the name is undefined, and JSON leaves it out: the value is then an
    // empty object.
    return c.json([{ name: 'analytics', value: { screen_name: page?.name } }]);
  })
  .get('/bundles/components/:type/:platform', (c) =>
    c.json(linkToScript(c, fileNameFor(Number(c.req.param('type'))))),
  )
  .get('/bundles/files/italic.ttf', async (c) =>
    c.body(await readFile(italic), 200, { 'Content-Type': 'font/ttf', 'Cache-Control': 'max-age=86400' }),
  )
  .get('/bundles/files/:name', (c) => {
    const script = scriptFiles.get(c.req.param('name'));
    if (!script) return c.notFound();
    return c.body(script, 200, { 'Content-Type': 'text/javascript', 'Cache-Control': 'max-age=31536000' });
  });

/** Keeps the screens that an app's editors have put together themselves. */
export const builder: Service = {
  name: 'builder',
  // At "localhost" apps ask without a prefix.
  paths: ['/tessel/v1', '/v1', '/properties', '/screens', '/bundles'],
  app: new Hono().route('/', app).route('/v1', app).route('/tessel/v1', app),
};
