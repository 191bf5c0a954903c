import { createHash } from 'node:crypto';
import { isModule, landings } from './landings.ts';

/** A file of scripts, as the bundler hands it over. */
interface Chunk {
  type: string;
  filename: string;
  source: string;
  metadata: {
    isAsync: boolean;
    /** Files that the page loads before this one. */
    requires: string[];
    /** On the first chunk alone: the files of each module that is imported late. */
    entryChunks?: Record<string, string[]>;
  };
}

/** Tells the build which files each module needs that is imported late, by its path. */
export const LATE_MODULES = 'late-modules.json';

interface Bundle {
  artifacts: Chunk[];
}

/** Chunks that become one file, with the late modules that need any of them. */
interface Group {
  chunks: [Chunk, ...Chunk[]];
  users: Set<string>;
  size: number;
}

/** What a request costs a visitor, in characters of code that would have come in the same time. */
const REQUEST = 8_000;

/** What most visits load: the pages that people come to, and what follows them. */
const firstModules = [
  ...landings.flatMap(([, modules]) => modules),
  'framework/builder/embedded/BravixContent.tsx',
  'framework/builder/start-domains.ts',
  'src/start/launch.ts',
];

/** One of those counts as much as six others. */
const weigh = (users: Set<string>): number =>
  [...users].reduce((sum, path) => sum + (firstModules.some((module) => isModule(path, module)) ? 6 : 1), 0);

/** The requests that it saves to join two groups, less the code that comes to those who don't need it. */
function gain(one: Group, other: Group): number {
  const shared = weigh(one.users.intersection(other.users));
  const waste = one.size * (weigh(other.users) - shared) + other.size * (weigh(one.users) - shared);
  return REQUEST * shared - waste;
}

function group(chunks: Chunk[], entryChunks: Record<string, string[]>): Group[] {
  const groups: Group[] = [];
  const single = chunks.map((chunk): Group => {
    const users = Object.keys(entryChunks).filter((entry) => entryChunks[entry]?.includes(chunk.filename));
    return { chunks: [chunk], users: new Set(users), size: chunk.source.length };
  });
  // What most modules need comes first, for the rest to join it.
  for (const next of single.sort((a, b) => b.users.size - a.users.size || b.size - a.size)) {
    const gains = groups.map((one) => gain(one, next));
    const best = groups[gains.indexOf(Math.max(...gains))];
    if (best && gain(best, next) > 0) {
      best.chunks.push(...next.chunks);
      best.users = best.users.union(next.users);
      best.size += next.size;
    } else groups.push(next);
  }
  return groups;
}

/** The last line of a chunk tells the page that all of it is there. */
const lastLine = /\n.*__expo_chunk_completion__.*$/;

function joinSources([first, ...others]: [Chunk, ...Chunk[]]): string {
  if (others.length === 0) return first.source;
  const [end] = lastLine.exec(first.source) ?? [];
  if (!end || others.some(({ source }) => !source.endsWith(end))) throw new Error('A chunk ends differently');
  return [first, ...others].map(({ source }) => source.slice(0, -end.length)).join('\n') + end;
}

const digest = (data: unknown) => createHash('md5').update(JSON.stringify(data)).digest('hex');

/** How the code lists the files of a module that is imported late. */
const list = /\["\/_expo\/[^\]]*\]/g;

/**
 * Makes one file of chunks that are mostly needed together. The bundler cuts one for each set of modules that share code,
 * which makes hundreds: each costs a request, and small ones hardly get smaller when they are compressed.
 */
export function joinChunks(bundle: Bundle): Bundle {
  const start = bundle.artifacts.filter(({ metadata }) => !metadata.isAsync);
  const late = bundle.artifacts.filter(({ metadata }) => metadata.isAsync);
  const entryChunks = start.find(({ metadata }) => metadata.entryChunks)?.metadata.entryChunks;
  if (!entryChunks) throw new Error('The bundler doesn’t tell which chunks are needed together');
  const files = [
    ...start.map((chunk): Group['chunks'] => [chunk]),
    ...group(late, entryChunks).map(({ chunks }) => chunks),
  ];

  // A browser keeps a file for as long as it has the same name. The names in it change when others are joined anew, so
  // the names of all files change with every build that differs, as the numbers of modules in them do.
  const build = digest(files.map((chunks) => chunks.map(({ filename }) => filename)));
  const names = new Map(
    files.flatMap((chunks) => {
      const [{ filename }] = chunks;
      const name = filename.replace(/[0-9a-f]{32}(?=\.js$)/, digest([build, filename]));
      return chunks.map((chunk) => [chunk.filename, name]);
    }),
  );
  const rename = (filenames: string[]) => [
    ...new Set(
      filenames.map((filename) => {
        const name = names.get(filename);
        if (!name) throw new Error(`The bundler has made no ${filename}`);
        return name;
      }),
    ),
  ];
  const renameList = (text: string) => {
    const urls: string[] = JSON.parse(text);
    return JSON.stringify(rename(urls.map((url) => url.slice(1))).map((name) => `/${name}`));
  };

  const joined = files.map((chunks): Chunk => {
    const [{ filename, metadata, ...chunk }] = chunks;
    const source = joinSources(chunks);
    if (source.replaceAll(list, '').includes('"/_expo/'))
      throw new Error(`${filename} lists files differently`);
    return {
      ...chunk,
      filename: String(names.get(filename)),
      source: source.replaceAll(list, renameList),
      metadata: { ...metadata, requires: metadata.isAsync ? [] : rename(metadata.requires) },
    };
  });
  const modules = Object.entries(entryChunks).map(([path, filenames]) => [path, rename(filenames)]);
  const table: Chunk = {
    type: 'json',
    filename: LATE_MODULES,
    source: JSON.stringify(Object.fromEntries(modules)),
    metadata: { isAsync: true, requires: [] },
  };
  return { ...bundle, artifacts: [...joined, table] };
}
