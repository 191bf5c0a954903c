/*
 * Sends requests to a sandbox made once for both tests and judges the image route by its answers
 * alone.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { loadImage } from '@napi-rs/canvas';
import { createSandbox } from '../sandbox.ts';

const sandbox = createSandbox();

test('a picture comes in the width that is asked for', async () => {
  const response = await sandbox.request('/images/products/LG402_SGE_1_front.jpg?sw=120');
  // Decoding the bytes measures the picture itself, so a wrong scale shows even when the status is
  // right.
  const { width, height } = await loadImage(await response.arrayBuffer());
  assert.deepEqual([width, height], [120, 180]);
});

test('there is no picture of what the shop does not have', async () => {
  for (const path of ['products/LG402_GLD_1_front', 'categories/hats', 'elsewhere/LG402_SGE_1_front']) {
    assert.equal((await sandbox.request(`/images/${path}.jpg`)).status, 404, path);
  }
});
