import type { HttpBindings } from '@hono/node-server';
import { type Context, Hono } from 'hono';
import { compress } from 'hono/compress';
import { cors } from 'hono/cors';
import { isFromHere } from './callers.ts';
import { controls } from './control.ts';
import { withFaults } from './faults.ts';
import { logRequest } from './request-log.ts';
import type { Service } from './service.ts';
import { addressLookup } from './services/address-lookup.ts';
import { algolia } from './services/algolia.ts';
import { builder } from './services/builder.ts';
import { cms } from './services/cms/cms.ts';
import { commercetools } from './services/commercetools/commercetools.ts';
import { contentful } from './services/contentful.ts';
import { contentstack } from './services/contentstack.ts';
import { customerPhotos } from './services/customer-photos.ts';
import { demoApi } from './services/demo-api.ts';
import { engagement } from './services/engagement.ts';
import { feedEvents } from './services/feed-events.ts';
import { feedback } from './services/feedback.ts';
import { geoIp } from './services/geo-ip.ts';
import { hits } from './services/hits.ts';
import { photoNetwork } from './services/photo-network.ts';
import { pictures } from './services/pictures.ts';
import { places } from './services/places.ts';
import { powerReviews } from './services/power-reviews.ts';
import { products } from './services/products.ts';
import { recommendations } from './services/recommendations.ts';
import { reviews } from './services/reviews.ts';
import { sdkServices } from './services/sdk.ts';
import { shopApi } from './services/shop-api/shop-api.ts';
import { shopify } from './services/shopify/shopify.ts';
import { storefront } from './services/storefront/storefront.ts';
import { tiles } from './services/tiles.ts';
import { turnto } from './services/turnto.ts';
import { updates } from './services/updates.ts';
import { videos } from './services/videos.ts';
import { webPages } from './services/web-pages.ts';
import { webFiles } from './web-files.ts';

/**
 * The order counts: the first service with a matching path gets the request, so of two with
 * overlapping paths the earlier one wins.
 */
export const services: readonly Service[] = [
  ...sdkServices,
  shopApi,
  shopify,
  commercetools,
  storefront,
  algolia,
  reviews,
  powerReviews,
  turnto,
  contentful,
  contentstack,
  recommendations,
  cms,
  geoIp,
  builder,
  customerPhotos,
  photoNetwork,
  pictures,
  feedback,
  addressLookup,
  places,
  tiles,
  engagement,
  feedEvents,
  hits,
  videos,
  webPages,
  products,
  updates,
  demoApi,
];

/**
 * A string matches whole path segments: '/tiles' covers '/tiles' and '/tiles/1', but not
 * '/tilesets'. A regular expression is tested as it is and has to bring its own anchors.
 */
const isBelow = (path: string, start: string | RegExp) =>
  start instanceof RegExp ? start.test(path) : path === start || path.startsWith(`${start}/`);

const serviceFor = (path: string) =>
  services.find(({ paths }) => paths.some((start) => isBelow(path, start)));

/**
 * The middleware asks this to decide between answering and passing on. The controls need a check
 * of their own, as they are not in the list of services.
 */
export const isOutsideService = (path: string) =>
  path.startsWith('/_sandbox/') || serviceFor(path) !== undefined;

/**
 * Partial, because the Node objects exist only behind the Node server; a request made in memory,
 * as in the tests, has none.
 */
type NodeContext = Context<{ Bindings: Partial<HttpBindings> }>;

/** Every outside service of the app on one origin and, given its folder, the built web app beside them. */
export function createSandbox(webRoot?: string) {
  const app = new Hono<{ Bindings: Partial<HttpBindings> }>();
  const files = webRoot ? webFiles(webRoot) : undefined;
  app.use(compress());
  // Stands before the controls and the log, so a refused call gets its 403 without leaving an
  // entry.
  app.use(async (c, next) => (isFromHere(c.req.raw) ? next() : c.text('Forbidden', 403)));
  // Mounted ahead of CORS and the catch-all, so a control request answered here gets no CORS
  // headers from below, is not logged and meets no fault.
  app.route('/', controls(services));
  // Phones, and the app on another port of this machine, call the services as well.
  app.use(
    cors({ origin: (origin) => origin, credentials: true, exposeHeaders: ['authorization', 'x-set-cookie'] }),
  );
  app.all('*', async (c: NodeContext) => {
    const { pathname, search } = new URL(c.req.url);
    const service = serviceFor(pathname);
    // Awaited before handling, so the entry is already listed, without a status, while the answer
    // is pending. Requests for web files have no service and are not logged.
    const entry = service && (await logRequest(service.name, c.req.raw));
    const handle = () => {
      // A copy, for a fault may have it handled again.
      if (service) return service.app.fetch(c.req.raw.clone());
      return files?.fetch(c.req.raw) ?? c.notFound();
    };
    // Faults see the method, path and query as one text, such as 'GET /shop?page=2', and decide
    // whether and when handle runs.
    const response = await withFaults(`${c.req.method} ${pathname}${search}`, handle, entry);
    // No response means a broken connection, which the log records as 0.
    if (entry) entry.status = response?.status ?? 0;
    if (response) return response;
    // Cuts the connection, so that the client sees a network failure rather than an HTTP answer.
    // Without a Node response to destroy, the caller gets the empty body below.
    c.env.outgoing?.destroy();
    return c.body(null);
  });
  return app;
}
