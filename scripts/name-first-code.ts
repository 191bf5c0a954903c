import { readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { LATE_MODULES } from './join-chunks.ts';

const httpLibrary = 'node_modules/axios/index.js';

/** Pages that people come to from outside, with the modules that the app imports there before anything can be seen. */
const landings: Array<[path: RegExp, modules: string[]]> = [
  [/^\/$/, ['src/portals/discover.portal.tsx']],
  [/^\/shop$/, ['src/portals/shop.portal.tsx', 'framework/engagement/feed/views.ts', httpLibrary]],
  [/^\/shop\/product\/[^/]+$/, ['src/portals/product-details.portal.tsx', httpLibrary]],
];

/**
 * Lets the page ask for the code of its first screen beside the first chunk, which would ask for it only once it runs. It
 * comes with a low priority, so as not to keep that chunk waiting.
 */
export async function nameFirstCode(webRoot: string): Promise<void> {
  const tableFile = join(webRoot, LATE_MODULES);
  const pageFile = join(webRoot, 'index.html');
  const files: Record<string, string[]> = JSON.parse(await readFile(tableFile, 'utf8'));
  const filesOf = (module: string) => {
    const path = Object.keys(files).find((one) => one.replaceAll('\\', '/').endsWith(`/${module}`));
    if (!path) throw new Error(`${module} is not imported late any more`);
    return files[path] ?? [];
  };
  const table = landings.map(
    ([path, modules]) => `[${path},${JSON.stringify([...new Set(modules.flatMap(filesOf))])}]`,
  );
  const script = `<script>
    for (const [path, files] of [${table}])
      if (path.test(location.pathname))
        for (const file of files)
          document.head.append(
            Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', fetchPriority: 'low', href: '/' + file }),
          );
  </script>`;
  const page = await readFile(pageFile, 'utf8');
  await writeFile(
    pageFile,
    page.replace('</body>', () => `${script}\n</body>`),
  );
  await rm(tableFile);
}
