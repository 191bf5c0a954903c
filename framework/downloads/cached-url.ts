import { env } from '@framework/app-shell/environment';

export type DownloadKind = 'breakpoints' | 'components' | 'fonts' | 'routes' | 'screens' | 'theme';

const started = Date.now();

/** Whether a build keeps downloads of a kind from one run to the next. */
export function isCached(kind: DownloadKind): boolean {
  const settings = [env?.caching?.[kind], env?.app?.caching?.[kind]];
  return !settings.includes(false) && (settings.includes(true) || !env?.disableCaching);
}

/** Where downloads of this kind aren't kept, each run has addresses of its own. */
export const cachedUrl = (url: string, kind: DownloadKind): string =>
  isCached(kind) ? url : `${url}${url.includes('?') ? '&' : '?'}c=${started}`;
