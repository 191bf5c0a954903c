import { getItem, setItem } from '@platform/storage';

/** Something that was searched for. A search result that was pressed is kept with all that it carries. */
export interface SearchHistoryEntry {
  title?: string;
  query?: string;
}

const KEY = 'SEARCH_MODAL_HISTORY_KEY';
const LENGTH = 5;

const write = (entries: readonly SearchHistoryEntry[]) => setItem(KEY, JSON.stringify(entries));

/** An entry that another version of the app has stored may hold anything. */
function isEntry(stored: unknown): stored is SearchHistoryEntry {
  if (typeof stored !== 'object' || stored === null) return false;
  const { title, query }: { title?: unknown; query?: unknown } = stored;
  return [title, query].every((text) => text === undefined || typeof text === 'string');
}

/** Every change reads, alters and writes the whole list, so each waits for the one before. */
let lastTurn: Promise<unknown> = Promise.resolve();
function inTurn<Result>(task: () => Promise<Result>): Promise<Result> {
  const turn = lastTurn.then(task);
  lastTurn = turn.catch(() => {});
  return turn;
}

async function readStored(): Promise<SearchHistoryEntry[]> {
  const text = await getItem(KEY);
  if (!text) return [];
  try {
    const stored: unknown = JSON.parse(text);
    if (Array.isArray(stored)) return stored.filter(isEntry).slice(0, LENGTH);
  } catch {
    // Not JSON, and so no history either.
  }
  await write([]);
  return [];
}

/** The searches kept on the device, newest first. */
export const read = (): Promise<SearchHistoryEntry[]> => inTurn(readStored);

/** Puts an entry first, in place of one with the same title, and gives the new list. */
export const add = (
  entry: SearchHistoryEntry,
  { skipUntitled = false } = {},
): Promise<SearchHistoryEntry[]> =>
  inTurn(async () => {
    const stored = await readStored();
    if (skipUntitled && !entry.title) return stored;
    const entries = [entry, ...stored.filter(({ title }) => title !== entry.title)].slice(0, LENGTH);
    await write(entries);
    return entries;
  });

export const clear = (): Promise<void> => inTurn(() => write([]));
