/*
 * Serves the routes under `/_sandbox` that read and clear the request log, plan faults, change
 * settings and put everything back. The state lives in the imported modules and the services, so a
 * change here takes effect for the whole process.
 */
import { Hono } from 'hono';
import { isFromOwnPage } from './callers.ts';
import { addFault, clearFaults, type Fault } from './faults.ts';
import { clearRequests, requests } from './request-log.ts';
import type { Service } from './service.ts';
import { resetSettings, settings } from './settings.ts';

/** The sandbox's own controls, for tests and curious developers. */
export function controls(services: readonly Service[]) {
  const app = new Hono().basePath('/_sandbox');
  // Must stay above the routes, as Hono runs handlers in the order they were added.
  app.use(async (c, next) => (isFromOwnPage(c.req.raw) ? next() : c.text('Forbidden', 403)));
  app.get('/requests', (c) => c.json(requests));
  app.delete('/requests', (c) => {
    clearRequests();
    return c.body(null, 204);
  });
  app.post('/faults', async (c) => {
    addFault(await c.req.json<Fault>());
    return c.body(null, 204);
  });
  app.delete('/faults', (c) => {
    clearFaults();
    return c.body(null, 204);
  });
  // Merges: fields that aren't sent keep their values, and the answer holds all settings.
  app.post('/settings', async (c) => c.json(Object.assign(settings, await c.req.json())));
  app.post('/reset', (c) => {
    for (const service of services) service.reset?.();
    resetSettings();
    clearFaults();
    clearRequests();
    return c.body(null, 204);
  });
  return app;
}
