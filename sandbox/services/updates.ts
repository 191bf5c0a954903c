/*
 * Lists deployments and their releases to callers that send an API token. The releases are fixed
 * and built once at start, mostly for the version in `package.json`, so raising that version moves
 * them along.
 */
import { readFileSync } from 'node:fs';
import { Hono } from 'hono';
import type { Service } from '../service.ts';

const { version }: { version: string } = JSON.parse(
  readFileSync(new URL('../../package.json', import.meta.url), 'utf8'),
);

/**
 * Each name must also be a key of `releases`, since that is what the path is looked up by.
 */
const lanes = [
  { name: 'Production', key: 'production' },
  { name: 'Staging', key: 'staging' },
];

/**
 * The number gives label, upload day, address, hash and size, so a higher number is also a later
 * upload. A single digit repeated gives a hash of 64 characters. `special` comes last and so
 * replaces any of the defaults.
 */
const release = (number: number, description: string, special: object = {}) => ({
  label: `v${number}`,
  description,
  upload_time: Date.UTC(2026, 11, number, 9, 30),
  is_disabled: false,
  is_mandatory: false,
  target_binary_range: version,
  blob_url: `https://updates.solvane.example/v${number}`,
  package_hash: `${number}`.repeat(64),
  size: 3_000_000 + number,
  ...special,
});

/** The oldest first. */
const releases = new Map([
  [
    'Staging',
    [
      release(1, 'For the version before', { target_binary_range: '1.1.0' }),
      release(2, 'Larger pictures on product pages'),
      release(3, 'Stops at the checkout', { is_disabled: true }),
      release(4, 'A faster search', { is_mandatory: true }),
    ],
  ],
  [
    'Production',
    [
      release(1, 'For the version before', { target_binary_range: '1.1.0' }),
      release(5, 'Larger pictures on product pages', {
        original_deployment: 'Staging',
        original_label: 'v2',
      }),
    ],
  ],
]);

/** Keeps the releases of an app's code that phones can load over the air. */
export const updates: Service = {
  name: 'updates',
  paths: ['/v0.1/apps'],
  app: new Hono()
    .basePath('/v0.1/apps/:app/deployments')
    .use(async (c, next) => (c.req.header('X-API-Token') ? next() : c.json({ message: 'Unauthorized' }, 401)))
    .get('/', (c) => c.json(lanes))
    .get('/:lane/releases', (c) => {
      const found = releases.get(c.req.param('lane'));
      return found ? c.json(found) : c.json({ message: 'No such deployment' }, 404);
    }),
};
