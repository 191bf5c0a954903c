import type { IncomingMessage, ServerResponse } from 'node:http';
import { getRequestListener } from '@hono/node-server';
import { createSandbox, isOutsideService } from './sandbox.ts';

type Middleware = (request: IncomingMessage, response: ServerResponse, next: () => void) => void;

/** The sandbox inside another server, so that the app of the developer has its services on one origin. */
export function sandboxMiddleware(): Middleware {
  const answer = getRequestListener(createSandbox().fetch);
  return (request, response, next) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    if (isOutsideService(pathname)) void answer(request, response);
    else next();
  };
}
