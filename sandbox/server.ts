import { once } from 'node:events';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { phoneHost } from './callers.ts';
import { createSandbox } from './sandbox.ts';

/** Starts the sandbox on this machine; port 0 takes a free one. */
export async function startServer({ port = 0, webRoot }: { port?: number; webRoot?: string } = {}) {
  const hostname = phoneHost ? '0.0.0.0' : '127.0.0.1';
  const server = serve({ fetch: createSandbox(webRoot).fetch, port, hostname }) as Server;
  // A client that is busy, such as a test that still compiles, must not come back to a closed connection.
  server.keepAliveTimeout = 2 * 60 * 1000;
  if (!server.listening) await once(server, 'listening');
  const { port: taken } = server.address() as AddressInfo;
  return {
    url: `http://localhost:${taken}`,
    close: () => {
      server.closeAllConnections();
      server.close();
    },
  };
}
