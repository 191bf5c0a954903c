import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type Picture, paint } from './painters.ts';

/** Pictures are kept for the next start, until anything changes in the shop or in how it is drawn. */
const shop = join(import.meta.dirname, '..');
const hash = createHash('sha1');
for (const file of readdirSync(shop, { recursive: true, encoding: 'utf8' }).sort()) {
  if (file.endsWith('.ts')) hash.update(readFileSync(join(shop, file)));
}
const version = hash.digest('hex').slice(0, 12);

const cache = join(shop, '../../node_modules/.cache/shop-pictures');
mkdirSync(join(cache, version), { recursive: true });
for (const former of readdirSync(cache)) {
  if (former !== version) rmSync(join(cache, former), { recursive: true, force: true });
}

/** Another sandbox may be reading: the file appears when it is complete. */
async function keep(picture: Picture, file: string) {
  await writeFile(`${file}.${process.pid}`, picture);
  await rename(`${file}.${process.pid}`, file);
}

async function take(address: string, pixels: number): Promise<Picture | undefined> {
  const file = join(cache, version, `${address.replace('/', '-')}-${pixels}.jpg`);
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return new Uint8Array(kept);
  const picture = await paint(address, pixels);
  // A newer sandbox may have cleared the folder away. The picture is as good without it.
  if (picture) await keep(picture, file).catch(() => undefined);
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
