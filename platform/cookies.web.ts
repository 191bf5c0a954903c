import type { SamePort } from './port';

export type Port = SamePort<typeof import('./cookies'), typeof import('./cookies.web')>;

/** A page sees and sets the cookies of its own address only. */
const isOwnAddress = (url: string) => new URL(url, location.href).origin === location.origin;

const ownCookies = () =>
  document.cookie
    .split('; ')
    .filter(Boolean)
    .map((pair) => {
      const [name = '', ...value] = pair.split('=');
      return { name, value: value.join('=') };
    });

export const getCookies = async (url: string) => (isOwnAddress(url) ? ownCookies() : []);

export async function setFromResponse(url: string, setCookieHeader: string) {
  // biome-ignore lint/suspicious/noDocumentCookie: the newer cookie store takes no header text
  if (isOwnAddress(url)) document.cookie = setCookieHeader;
}

export async function clearAll() {
  for (const { name } of ownCookies()) {
    // biome-ignore lint/suspicious/noDocumentCookie: the newer cookie store isn't in every browser
    document.cookie = `${name}=; Path=/; Max-Age=0`;
  }
}
