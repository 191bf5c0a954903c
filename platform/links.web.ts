import { Emitter } from './emitter';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./links'), typeof import('./links.web')>;

// Read at once: the page's address changes with the first screen. The bare address names none.
const initialUrl: string | undefined =
  history.state?.longUrl ?? (location.href === `${location.origin}/` ? undefined : location.href);

export const getInitialUrl = async () => initialUrl;

const ownUrls = new Emitter<string>();

/** Only the app itself opens its own links here: a page that is opened with another address is loaded anew. */
export const onUrl = ownUrls.subscribe;

const ownScheme = `${process.env.EXPO_PUBLIC_APP_SCHEME}:`;

/** The address that the browser shows for a screen is as good as its path. */
export function isOwnUrl(url: string): boolean {
  if (!URL.canParse(url, location.href)) return true;
  const { origin, protocol } = new URL(url, location.href);
  return origin === location.origin || protocol === ownScheme;
}

/** A browser doesn't tell which links it has an app for. A script is no link: it would run as a part of the page. */
const isLink = (url: string) => URL.canParse(url) && new URL(url).protocol !== 'javascript:';

export const canOpenUrl = async (url: string) => isLink(url);

export async function openUrl(url: string) {
  if (!isLink(url)) throw new Error(`A browser can't open ${url}`);
  const { protocol } = new URL(url);
  if (protocol === ownScheme) ownUrls.emit(url);
  else if (protocol.startsWith('http')) window.open(url, '_blank', 'noopener');
  else location.assign(url);
}
