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
  const end = url.search(/[?#]/);
  const address = end < 0 ? url : url.slice(0, end);
  const rest = end < 0 ? '' : url.slice(end);
  const [scheme = '', ...pieces] = address.split('//');
  if (pieces.length === 0) return url;
  const path = pieces.join('/');
  return `/${scheme.includes('http') ? path.split('/').slice(1).join('/') : path}${rest}`;
}

export function parseLocation(url: string, state?: Props): Location {
  const [, path = '', search = '', hash = ''] = /^([^?#]*)(\?[^#]*)?(#.*)?$/s.exec(getPath(url)) ?? [];
  const pathname = path && !path.startsWith('/') ? `/${path}` : path;
  return { pathname, search, hash, state };
}

export const stringifyLocation = ({ pathname, search, hash }: Location): string =>
  `${pathname}${search}${hash}`;

export const parseQuery = (search: string): Record<string, string> =>
  Object.fromEntries(new URLSearchParams(search));
