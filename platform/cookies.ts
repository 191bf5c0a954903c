import CookieManager from '@preeternal/react-native-cookie-manager';

export interface DeviceCookie {
  name: string;
  value: string;
}

/** The cookies that a request to this address would carry. */
export const getCookies = (url: string): Promise<readonly DeviceCookie[]> => CookieManager.getAsArray(url);

/** Keeps the cookie of one "Set-Cookie" header of an answer from this address. */
export async function setFromResponse(url: string, setCookieHeader: string): Promise<void> {
  await CookieManager.setFromResponse(url, setCookieHeader);
}

/** Removes every cookie of the app, those of its web views included. */
export async function clearAll(): Promise<void> {
  await CookieManager.clearAllStores();
}
