import { createHash } from 'node:crypto';
import { readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { start } from './drawings/app-icons.ts';
import { svg } from './drawings/drawing.ts';
import { LATE_MODULES } from './join-chunks.ts';

const http = 'node_modules/axios/index.js';
const feed = ['framework/engagement/feed/views.ts', http];

/**
 * Where people come to from outside, in the words of the page, with the modules that the app imports there before anything
 * can be seen. The first one counts that holds.
 */
const landings: Array<[condition: string, modules: string[]]> = [
  // Whoever comes for the first time is welcomed, and sees Home after that.
  [
    "path === '/' && !localStorage.onboarded",
    ['src/portals/discover.portal.tsx', 'src/widgets/onboarding/Welcome.tsx'],
  ],
  ["path === '/'", ['src/portals/discover.portal.tsx', ...feed]],
  ["path === '/shop'", ['src/portals/shop.portal.tsx', ...feed]],
  ['/^\\/shop\\/product\\/[^/]+$/.test(path)', ['src/portals/product-details.portal.tsx', http]],
];

const SCRIPTS = '_expo/static/js/web';

/**
 * Makes one file of the chunks that each landing needs: the app would ask for a dozen, and only once it runs. Where that
 * file is there, the loader takes its chunks for loaded.
 */
async function joinFirstCode(webRoot: string, chunks: Record<string, string[]>) {
  const chunksOf = (module: string) => {
    const path = Object.keys(chunks).find((one) => one.replaceAll('\\', '/').endsWith(`/${module}`));
    if (!path) throw new Error(`${module} is not imported late any more`);
    return chunks[path] ?? [];
  };
  return Promise.all(
    landings.map(async ([condition, modules]) => {
      const names = [...new Set(modules.flatMap(chunksOf))];
      const sources = await Promise.all(names.map((name) => readFile(join(webRoot, name), 'utf8')));
      const marks = `for (const name of ${JSON.stringify(names)})
        (globalThis.__expo_chunk_completion__ ??= new Set()).add(new URL('/' + name, document.baseURI).href);`;
      const source = [...sources, marks].join('\n');
      const file = `${SCRIPTS}/first-${createHash('md5').update(source).digest('hex')}.js`;
      await writeFile(join(webRoot, file), source);
      return { condition, file };
    }),
  );
}

const startScript = /<script src="\/([^"]+)" defer><\/script>/g;
const startPicture = /<img id="start-picture"[^>]*>/;

/**
 * Puts into the page what a visitor needs before anything else comes: the picture that stands for the app, and where its
 * code lies, with that of the screen that they have come to.
 */
export async function completePage(webRoot: string): Promise<void> {
  const tableFile = join(webRoot, LATE_MODULES);
  const pageFile = join(webRoot, 'index.html');
  const firstCode = await joinFirstCode(webRoot, JSON.parse(await readFile(tableFile, 'utf8')));
  await rm(tableFile);

  const page = await readFile(pageFile, 'utf8');
  const [runtime, app] = Array.from(page.matchAll(startScript), ([, file]) => file);
  if (!runtime || !app) throw new Error('The page starts the app differently');
  const choice = firstCode.map(({ condition, file }) => `${condition} ? '${file}' :`).join('\n        ');
  // They run in this order. A browser that lets the app keep nothing refuses the storage.
  const scripts = `<script>${await readFile(join(webRoot, runtime), 'utf8')}</script>
  <script>
    {
      const path = location.pathname;
      let first;
      try {
        first = ${choice} undefined;
      } catch {}
      for (const file of [first, '${app}'])
        if (file) document.head.append(Object.assign(document.createElement('script'), { src: '/' + file, async: false }));
    }
  </script>`;
  const picture = svg(start).replace('<svg', '<svg id="start-picture" aria-hidden="true"');
  await writeFile(
    pageFile,
    page
      .replaceAll(startScript, '')
      .replace(startPicture, picture)
      .replace('</body>', () => `${scripts}\n</body>`),
  );
}
