import { Hono } from 'hono';
import type { Service } from '../service.ts';

/**
 * The SDKs that have native parts on phones. In a browser the app reports each call of one here, as
 * `POST /_sdk/<service>` with `{call, args}`, so that a test can read it in the request log.
 */
const sdk = (name: string): Service => ({
  name,
  paths: [`/_sdk/${name}`],
  app: new Hono().post('*', (c) => c.body(null, 204)),
});

export const sdkServices = ['analytics', 'marketing', 'social', 'geolocation', 'crashes'].map(sdk);
