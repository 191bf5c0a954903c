import { MOBILE_USER_AGENT } from '@src/common/constants';
import { addressOf, isSameOrigin } from '@src/common/same-origin';

export interface Storefront {
  /** Address that the paths of its pages are put behind; empty where a region has none. */
  base: string;
  /** Header of pages that aren't public yet. */
  authorization?: string;
  /** The shopper's cookies there. */
  cookies?: string;
}

/** The host of an address that isn't the storefront's. */
export const foreignHost = (url: string, storefrontBase: string) =>
  isSameOrigin(url, storefrontBase) ? undefined : addressOf(url)?.host;

/**
 * How a page is asked for; nothing for an address that isn't a web page's. Links from outside end up here: what
 * only the storefront may know goes by the host that an address leads to, not by how it begins.
 */
export function pageRequest(url: string, appUserAgent: string, storefront: Storefront) {
  const address = addressOf(url);
  if (!address || !['http:', 'https:'].includes(address.protocol)) return undefined;

  const userAgent = url.includes('solvane-brochure') ? appUserAgent + MOBILE_USER_AGENT : appUserAgent;
  const headers: Record<string, string> = {};
  if (userAgent) headers['User-Agent'] = userAgent;
  if (isSameOrigin(url, storefront.base)) {
    if (storefront.cookies) headers.Cookie = storefront.cookies;
    if (storefront.authorization) headers.Authorization = storefront.authorization;
  }
  return { url: address.href, userAgent, headers };
}
