import { readdir } from 'node:fs/promises';
import { settings } from '../settings.ts';
import { numberFor } from './number-for.ts';
import { typeIdOf } from './scripts.ts';

/** A component of a page and what is in it. The type ends with a version. Addresses of pictures leave out the host. */
export interface Part {
  type: string;
  props?: object | null;
  /** The app draws it by itself, so that nobody asks for a script. */
  byApp?: boolean;
  parts?: Part[];
}

export interface Page {
  /** Where the app shows it. A page without one only stands inside others. */
  path?: string;
  name: string;
  /** What `/demo` says of it, beside a link to it. */
  about?: string;
  /** Where that link leads, if the path has parameters. */
  example?: string;
  /** What the root component sets: `scroll`, `safeArea`, `contentContainerStyle`. */
  root?: object | null;
  parts: Part[] | ((pages: readonly Page[]) => Part[]);
  /** Components that hang on nothing, as editors leave them behind. */
  lost?: Part[];
}

export type PublishedPage = Page & { id: string };

async function readPages(folder: string): Promise<PublishedPage[]> {
  const place = new URL(`./${folder}/`, import.meta.url);
  const files = (await readdir(place)).sort();
  return Promise.all(
    files.map(async (file) => {
      const { page }: { page: Page } = await import(new URL(file, place).href);
      return { id: page.path ? String(numberFor(page.path)) : file.replace('.ts', ''), ...page };
    }),
  );
}

/**
 * Each file of `pages/` exports one as `page`, and so do those of `adapters/`, which show shops on other platforms. The
 * published sets take the place of others with their path.
 */
export async function allPages(sets: readonly string[] = settings.published): Promise<PublishedPage[]> {
  const folders = ['pages', ...(settings.adapters ? ['adapters'] : []), ...sets.map((set) => `sets/${set}`)];
  const pages = (await Promise.all(folders.map(readPages))).flat();
  return [...new Map(pages.map((page) => [page.id, page])).values()];
}

/** The page as the service tells it: a list, in which each component names the one around it. */
export function toComponents({ root = {}, parts, lost = [] }: Page, pages: readonly Page[]) {
  let last = 0;
  const list = (part: Part, parent_id: number | null): object[] => {
    const { type, props = {}, byApp, parts: inner = [] } = part;
    const type_id = byApp ? undefined : typeIdOf(type);
    last += 1;
    const id = last;
    const component = { id, name: type, type, type_id, version: 1, props, parent_id };
    return [component, ...inner.flatMap((one) => list(one, id))];
  };
  const nobody = -1;
  const own = typeof parts === 'function' ? parts(pages) : parts;
  // A page gets its root with the first component.
  if (own.length === 0) return [];
  return [
    ...list({ type: 'RootComponentV1', props: root }, null),
    ...own.flatMap((part) => list(part, null)),
    ...lost.flatMap((part) => list(part, nobody)),
  ];
}
