import { cachedUrl } from '@framework/downloads/cached-url';
import { type BuilderProperty, endpoints } from '@framework/downloads/endpoints';
import type { NetworkOptions } from '@framework/network';
import { nullAsAbsent } from '@framework/null-as-absent';
import { allowedHeaders } from '@platform/request-headers';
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

/** As the HTTP library has them: what has no value is left out, and so is the type of a body, as there is none. */
const headersFor = ({ headers = {} }: NetworkOptions) =>
  allowedHeaders(
    Object.fromEntries(
      Object.entries(headers)
        .filter(([name, value]) => value != null && value !== false && !/^content-type$/i.test(name))
        .map(([name, value]) => [name, String(value)]),
    ),
  );

/** In milliseconds. */
const PATIENCE = 3000;

/**
 * The first screen of the app waits for this list, so it doesn't wait long, and it goes without the HTTP library, which
 * would make the start larger by a twelfth.
 */
export async function loadPublishedScreens(
  { baseURL, ...remote }: NetworkOptions & { baseURL: string },
  property: BuilderProperty,
): Promise<PublishedScreen[]> {
  const giveUp = new AbortController();
  const timer = setTimeout(() => giveUp.abort(), PATIENCE);
  try {
    const url = baseURL.replace(/\/$/, '') + cachedUrl(endpoints.publishedScreens(property), 'routes');
    const headers = { ...headersFor(remote), ...tokenHeaders() };
    const response = await fetch(url, { headers, signal: giveUp.signal });
    if (!response.ok) throw new Error(`The builder answers with ${response.status}`);
    const entries: ScreenEntry[] = await response.json();
    return nullAsAbsent(entries)
      .map(toPublishedScreen)
      .filter(({ path }) => path === undefined || typeof path === 'string');
  } finally {
    clearTimeout(timer);
  }
}
