import { once } from 'node:events';
import { createSecureServer } from 'node:http2';
import type { AddressInfo } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { type HttpBindings, serve } from '@hono/node-server';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import type { Browser, Page, Request } from 'playwright-core';
import { wasHere } from '../journeys/browser.ts';
import { PHONE } from '../journeys/shopper.ts';
import { createSandbox } from '../sandbox/sandbox.ts';
import { makeCertificate } from './certificate.ts';
import { webRoot } from './web-app.ts';

/** How often in a row a page has nothing to do before it counts as at rest. */
const CALM = 5;

/**
 * The built app and its services as phones meet them, over HTTP/2 and compressed. Answers can be held back, to be let
 * go together.
 */
async function startServer() {
  const sandbox = createSandbox(webRoot);
  const held: Array<() => void> = [];
  let isHolding = false;
  const app = new Hono<{ Bindings: HttpBindings }>().use(compress()).all('*', async (c) => {
    const answer = await sandbox.fetch(c.req.raw, c.env);
    // Nobody can look into a page while another is awaited in its place.
    const isPage = c.req.header('sec-fetch-dest') === 'document';
    if (isHolding && !isPage) await new Promise<void>((letGo) => held.push(letGo));
    return answer;
  });
  const server = serve({
    fetch: app.fetch,
    port: 0,
    hostname: '127.0.0.1',
    createServer: createSecureServer,
    serverOptions: { ...makeCertificate(), allowHTTP1: true, settings: { maxConcurrentStreams: 1000 } },
  });
  if (!server.listening) await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  return {
    url: `https://localhost:${port}`,
    hold: () => {
      isHolding = true;
    },
    countHeld: () => held.length,
    /** Tells whether there was anything to let go. */
    release: () => {
      const answers = held.splice(0);
      for (const letGo of answers) letGo();
      return answers.length > 0;
    },
    close: () => server.close(),
  };
}

/** Gives what waits until a page can do nothing more without an answer that is held back. */
function followRequests(page: Page, countHeld: () => number) {
  const awaited = new Set<Request>();
  page.on('request', (request) => awaited.add(request));
  page.on('requestfinished', (request) => awaited.delete(request));
  page.on('requestfailed', (request) => awaited.delete(request));
  return async () => {
    for (let calm = 0; calm < CALM; ) {
      await page.evaluate(
        () => new Promise((resolve) => window.setTimeout(() => requestIdleCallback(resolve), 20)),
      );
      // Browsers ask once for what is wanted twice at a time.
      const addresses = new Set([...awaited].map((request) => request.url()));
      calm = addresses.size <= countHeld() ? calm + 1 : 0;
    }
  };
}

export type DistantShop = Awaited<ReturnType<typeof openDistantShop>>;

/** A new shopper in a shop that nobody has changed. */
export async function openDistantShop(browser: Browser) {
  const server = await startServer();
  const context = await browser.newContext({
    baseURL: server.url,
    ignoreHTTPSErrors: true,
    viewport: PHONE,
    locale: 'en-AU',
    storageState: wasHere(server.url),
  });
  // What the services remember is one for all servers.
  await context.request.post('/_sandbox/reset');
  const page = await context.newPage();
  // Only who has been there can be known to the shop.
  await page.goto('/_sandbox/requests');
  const rest = followRequests(page, server.countHeld);
  return {
    page,
    session: await context.newCDPSession(page),
    hold: server.hold,
    release: server.release,
    rest,
    /** Shoppers look before they press. What the app does meanwhile is over then. */
    look: async () => {
      await setTimeout(2000);
      await rest();
    },
    close: async () => {
      await context.close();
      server.close();
    },
  };
}
