import { cachedUrl } from '@framework/downloads/cached-url';
import { type BuilderProperty, endpoints } from '@framework/downloads/endpoints';
import { loadOnce } from '@framework/load-once';
import type { NetworkOptions } from '@framework/network';
import { nullAsAbsent } from '@framework/null-as-absent';
import type { ScreenEntry, Snapshot } from './documents';
import { tokenHeaders } from './token-headers';

export interface PublishedScreen extends Snapshot {
  id: number;
}

function toPublishedScreen(entry: ScreenEntry): PublishedScreen {
  const { id, published_screen_history_snapshot: published, screen_history_snapshots: snapshots } = entry;
  if (published) return { ...published, id };
  if (!snapshots) return { ...entry.screen_history_snapshot, id };
  const [latest] = snapshots;
  if (!latest) throw new Error(`Failed to load screen${id}, no snapshot`);
  return { ...latest, id };
}

/** In milliseconds. */
const PATIENCE = 3000;

/** What editors have published, asked for once. */
export function publishedScreens(
  { baseURL, headers }: NetworkOptions & { baseURL: string },
  property: BuilderProperty,
) {
  /** Goes without the HTTP library, which would make the start larger by a twelfth, and sends what that would. */
  const load = loadOnce(async (): Promise<PublishedScreen[]> => {
    const url = baseURL.replace(/\/$/, '') + cachedUrl(endpoints.publishedScreens(property), 'routes');
    const sent = Object.entries({ ...headers, ...tokenHeaders() }).filter(
      // There is no body that has a type. A record holds the headers of one kind of request.
      ([name, value]) => value !== undefined && typeof value !== 'object' && !/^content-type$/i.test(name),
    );
    const response = await fetch(url, { headers: Object.fromEntries(sent) });
    if (!response.ok) throw new Error(`The builder answers with ${response.status}`);
    const entries: ScreenEntry[] = await response.json();
    return nullAsAbsent(entries)
      .map(toPublishedScreen)
      .filter(({ path }) => path === undefined || typeof path === 'string');
  });
  const published = {
    load,
    /** Whether the app has started without them. */
    isLate: false,
    /** For the first screen of the app, which doesn't wait long. */
    loadInTime: () =>
      new Promise<PublishedScreen[]>((resolve, reject) => {
        const timer = setTimeout(() => {
          published.isLate = true;
          resolve([]);
        }, PATIENCE);
        load()
          .then(resolve, reject)
          .finally(() => clearTimeout(timer));
      }),
  };
  return published;
}
