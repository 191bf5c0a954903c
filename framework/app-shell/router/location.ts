import type { Props } from '@platform/navigation';

export interface Location {
  pathname: string;
  search: string;
  hash: string;
  /** The data that was passed to `open`. */
  state?: Props;
}

/** The path part of a URL: after the host for the web's schemes, after "//" for the app's own. */
export function getPath(url: string): string {
  const [, scheme, address = '', rest = ''] = /^(?:([a-z][a-z\d+.-]*):\/\/)?([^?#]*)(.*)$/is.exec(url) ?? [];
  const path = scheme?.includes('http') ? address.replace(/^[^/]*/, '') : address;
  return (scheme ? `/${path}` : path).replace(/\/{2,}/g, '/') + rest;
}

export function parseLocation(url: string, state?: Props): Location {
  // A "?" or "#" with nothing behind it is no part of an address.
  const [, path = '', search = '', hash = ''] = /^([^?#]*)(\?[^#]+)?\??(#.+)?#?$/s.exec(getPath(url)) ?? [];
  // "shop" and "/shop/" are the same place as "/shop", but "/" is not the empty path.
  const pathname = path && `/${path.replace(/^\/|\/$/g, '')}`;
  return { pathname, search, hash, state };
}

export const stringifyLocation = ({ pathname, search, hash }: Location): string =>
  `${pathname}${search}${hash}`;

/** What a browser's history may keep of the data that a screen is opened with. */
export const publicPart = (data?: Props, privateData: readonly string[] = []): Props | undefined =>
  data && Object.fromEntries(Object.entries(data).filter(([name]) => !privateData.includes(name)));

/** What is named several times, such as the products of a list, stands there joined by commas. */
export function parseQuery(search: string): Record<string, string> {
  const entries = new URLSearchParams(search);
  return Object.fromEntries([...entries.keys()].map((name) => [name, entries.getAll(name).join(',')]));
}
