import { getItem, keys, removeItem, setItem } from '@platform/storage';

const FIVE_MINUTES = 300_000;
const EXPIRY = '/expiresAt';
const isOfAddress = /^https?:.*\/expiresAt$/;

async function isFresh(url: string): Promise<boolean> {
  return Number(await getItem(url + EXPIRY)) > Date.now();
}

/** A browser gives the whole app 5 MB. */
async function removeExpired(): Promise<void> {
  const urls = (await keys())
    .filter((key) => isOfAddress.test(key))
    .map((key) => key.slice(0, -EXPIRY.length));
  const remove = async (url: string) => {
    if (await isFresh(url)) return;
    await removeItem(url);
    await removeItem(url + EXPIRY);
  };
  await Promise.all(urls.map(remove));
}

async function keep(url: string, data: unknown, expiry: number): Promise<void> {
  await removeExpired();
  await setItem(url, JSON.stringify({ data }));
  await setItem(url + EXPIRY, String(expiry));
}

/** The answer that is kept on the device for five minutes under its address, or a new one. */
export async function throughKept(url: string, request: () => Promise<unknown>): Promise<unknown> {
  const expiry = Date.now() + FIVE_MINUTES;
  const kept = await getItem(url);
  if (kept && (await isFresh(url))) return JSON.parse(kept).data;
  const data = await request();
  // Nobody waits for it: what isn't kept is asked for again.
  keep(url, data, expiry).catch(() => {});
  return data;
}
