/*
 * Checks the drawn map against the stores' coordinates: it asks the sandbox for the tile under
 * each store, paints it and reads one pixel.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { createSandbox } from '../sandbox.ts';
import { stores } from '../shop/stores.ts';

const sandbox = createSandbox();
const ZOOM = 14;

/** The colour that the map has at a place. */
async function colourAt(latitude: number, longitude: number): Promise<string> {
  // In tiles from the left edge: the whole part names the tile, and the fraction, times 256, is
  // the pixel within it.
  const x = (longitude / 360 + 0.5) * 2 ** ZOOM;
  const y = (0.5 - Math.asinh(Math.tan((latitude * Math.PI) / 180)) / (2 * Math.PI)) * 2 ** ZOOM;
  const tile = await sandbox.request(`/tiles/${ZOOM}/${Math.floor(x)}/${Math.floor(y)}.svg`);
  const canvas = createCanvas(256, 256).getContext('2d');
  canvas.drawImage(await loadImage(await tile.arrayBuffer()), 0, 0);
  return canvas.getImageData((x % 1) * 256, (y % 1) * 256, 1, 1).data.join();
}

test('every store stands on the land of the map', async () => {
  // A place in open water gives the colour that no store may have.
  const sea = await colourAt(-40, 160);
  for (const { name, latitude, longitude } of stores) {
    assert.notEqual(await colourAt(latitude, longitude), sea, name);
  }
});
