import { once } from 'node:events';
import { createSecureServer } from 'node:http2';
import type { AddressInfo } from 'node:net';
import { type HttpBindings, serve } from '@hono/node-server';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { createSandbox } from '../sandbox/sandbox.ts';
import { makeCertificate } from './certificate.ts';
import { webRoot } from './web-app.ts';

/**
 * The built app and its services as phones meet them, over HTTP/2 and compressed. Answers can be held back, to be let
 * go together.
 */
export async function startDistantServer() {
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
