import CookieManager from '@preeternal/react-native-cookie-manager';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./all-cookies'), typeof import('./all-cookies.ios')>;

/** Those of its own requests, and those of its web views. */
export const getAllCookies = async () => [
  ...(await CookieManager.getAllAsArray({ iosCookieStore: 'foundation' })),
  ...(await CookieManager.getAllAsArray({ iosCookieStore: 'webKit' })),
];
