import { readFile, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { start } from './drawings/app-icons.ts';
import { svg } from './drawings/drawing.ts';
import { LATE_MODULES } from './join-chunks.ts';
import { isModule, landings } from './landings.ts';

/** The files that each landing needs. The app would ask for them only once it runs. */
async function findFirstCode(tableFile: string) {
  const files: Record<string, string[]> = JSON.parse(await readFile(tableFile, 'utf8'));
  const filesOf = (module: string) => {
    const path = Object.keys(files).find((one) => isModule(one, module));
    if (!path) throw new Error(`${module} is not imported late any more`);
    return files[path] ?? [];
  };
  return landings.map(([condition, modules]) => ({
    condition,
    files: [...new Set(modules.flatMap(filesOf))],
  }));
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
  const firstCode = await findFirstCode(tableFile);
  await rm(tableFile);

  const page = await readFile(pageFile, 'utf8');
  const [runtime, app] = Array.from(page.matchAll(startScript), ([, file]) => file);
  if (!runtime || !app) throw new Error('The page starts the app differently');
  const choice = firstCode
    .map(({ condition, files }) => `${condition} ? ${JSON.stringify(files)} :`)
    .join('\n        ');
  // They run in this order. A browser that lets the app keep nothing refuses the storage.
  const scripts = `<script>${await readFile(join(webRoot, runtime), 'utf8')}</script>
  <script>
    {
      const path = location.pathname;
      let first = [];
      try {
        first = ${choice} first;
      } catch {}
      for (const file of [...first, '${app}'])
        document.head.append(Object.assign(document.createElement('script'), { src: '/' + file, async: false }));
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
