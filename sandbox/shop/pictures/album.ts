import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type Picture, paint } from './painters.ts';

/** Pictures are kept for the next start, until anything changes in the shop or in how it is drawn. */
const shop = join(import.meta.dirname, '..');
const version = createHash('sha1');
for (const file of readdirSync(shop, { recursive: true, encoding: 'utf8' }).sort()) {
  if (file.endsWith('.ts')) version.update(readFileSync(join(shop, file)));
}
const folder = join(shop, '../../node_modules/.cache/shop-pictures', version.digest('hex').slice(0, 12));

async function take(address: string, pixels: number): Promise<Picture | undefined> {
  const file = join(folder, `${address.replace('/', '-')}-${pixels}.jpg`);
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return new Uint8Array(kept);
  const picture = await paint(address, pixels);
  if (picture) {
    await mkdir(folder, { recursive: true });
    // Another sandbox may be reading: the file appears when it is complete.
    await writeFile(`${file}.${process.pid}`, picture);
    await rename(`${file}.${process.pid}`, file);
  }
  return picture;
}

const album = new Map<string, Promise<Picture | undefined>>();

/** The JPEG at an address such as "products/SB101_BLK_1_front", if there is one. */
export function pictureAt(address: string, pixels: number): Promise<Picture | undefined> {
  const key = `${address} ${pixels}`;
  const picture = album.get(key) ?? take(address, pixels);
  album.set(key, picture);
  return picture;
}
