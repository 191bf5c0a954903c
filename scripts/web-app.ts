import { createHash } from 'node:crypto';
import { glob, readFile, stat, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import { run } from './processes.ts';
import { completePage } from './start-page.ts';

export const webRoot = 'dist/web';
const stamp = join(webRoot, 'sources.txt');

/** What the web app is made from. */
const sources = [
  '{src,framework,platform,public,app-icon}/**/*',
  'index.ts',
  '.env*',
  'app.config.ts',
  'metro.config.cjs',
  'package-lock.json',
  'scripts/{web-app,join-chunks,landings,minifier,start-page}.ts',
  'scripts/drawings/*',
];

/** Changes whenever a source or a setting of the build does. */
async function fingerprint(): Promise<string> {
  const files: string[] = [];
  for await (const file of glob(sources)) files.push(file);
  const lines = await Promise.all(
    files.sort().map(async (file) => {
      const { mtimeMs, size } = await stat(file);
      return `${file} ${mtimeMs} ${size}`;
    }),
  );
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  return createHash('sha256')
    .update(JSON.stringify([lines, settings.sort()]))
    .digest('hex');
}

/** Puts beside each text what the server sends to browsers that take it compressed, which all do. */
async function compressTexts(folder: string): Promise<void> {
  const texts = await Array.fromAsync(glob(join(folder, '**/*.{html,js,json}')));
  const compress = promisify(brotliCompress);
  await Promise.all(texts.map(async (file) => writeFile(`${file}.br`, await compress(await readFile(file)))));
}

/** Builds the web app in a folder, which is emptied first. */
export async function exportWebApp(folder: string): Promise<void> {
  await run('expo', ['export', '--platform', 'web', '--output-dir', folder]);
  await completePage(folder);
  await compressTexts(folder);
}

/** Builds the web app unless the one that is there is made from the same sources. */
export async function buildWebApp(): Promise<void> {
  const current = await fingerprint();
  const built = await readFile(stamp, 'utf8').catch(() => undefined);
  if (built === current) return;
  await exportWebApp(webRoot);
  await writeFile(stamp, current);
}
