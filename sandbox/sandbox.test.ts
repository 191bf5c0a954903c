/*
 * Checks the sandbox in memory through its request method, without opening a port. The first test
 * covers who may call it, the second which files and fallbacks it serves from a folder with a
 * built web app.
 */
import assert from 'node:assert/strict';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { createSandbox } from './sandbox.ts';

const controls = '/_sandbox/requests';
const service = '/images/products/LG402_SGE_1_front.jpg?sw=1';

test('the sandbox answers this machine, and its controls only their own page', async () => {
  const sandbox = createSandbox();
  // An undefined origin sends no Origin header at all, while 'null' is sent as that literal text.
  // The same caller on port 8081 gets 200 from a service but 403 from the controls, which want the
  // very same origin.
  const cases: Array<[url: string, origin: string | undefined, status: number]> = [
    [`http://localhost:8888${controls}`, undefined, 200],
    [`http://localhost:8888${controls}`, 'http://localhost:8888', 200],
    [`http://localhost:8888${controls}`, 'http://localhost:8081', 403],
    [`http://localhost:8888${service}`, 'http://localhost:8081', 200],
    [`http://10.0.2.2:8888${service}`, 'http://10.0.2.2:8888/s/SVAU', 200],
    [`http://localhost:8888${service}`, 'https://elsewhere.example', 403],
    [`http://localhost:8888${service}`, 'null', 403],
    [`http://elsewhere.example:8888${service}`, undefined, 403],
    [`http://elsewhere.example:8888${controls}`, 'http://elsewhere.example:8888', 403],
  ];
  for (const [url, origin, status] of cases) {
    const response = await sandbox.request(url, { headers: origin ? { origin } : {} });
    assert.equal(response.status, status, `${url} from ${origin}`);
  }
});

test("a path without a file is the app's, but a missing script is missing", async (t) => {
  const root = await mkdtemp(join(tmpdir(), 'solvane-web-'));
  // Registered before anything is written, so the folder also goes away when an assertion fails.
  t.after(() => rm(root, { recursive: true }));
  await writeFile(join(root, 'index.html'), 'the app');
  await writeFile(join(root, 'metadata.json'), '{}');
  const sandbox = createSandbox(root);
  const read = async (path: string) => (await sandbox.request(path)).text();
  // These are routes of the app although they look awkward: '100%' is no valid percent escape, and
  // 'v1.5' has a dot like a file name. Each must still get the index page.
  for (const path of ['/', '/shop', '/shop/pindex/tank.?fromSearch=true', '/shop/100%', '/shop/v1.5']) {
    assert.equal(await read(path), 'the app', path);
  }
  assert.equal(await read('/metadata.json'), '{}');
  // Falling back to the index page here would hand HTML to something that expects a script or a
  // picture.
  for (const path of ['/_expo/static/js/web/index-1.js', '/assets/heart.png']) {
    assert.equal((await sandbox.request(path)).status, 404, path);
  }
  // Plain text instead of real Brotli data, so that the body tells which of the two files was
  // sent.
  await writeFile(join(root, 'index.html.br'), 'the app, compressed');
  const response = await sandbox.request('/shop', { headers: { 'Accept-Encoding': 'gzip, br' } });
  assert.equal(response.headers.get('Content-Encoding'), 'br');
  assert.equal(response.headers.get('Content-Security-Policy'), "frame-ancestors 'self'");
  assert.equal(await response.text(), 'the app, compressed');
});
