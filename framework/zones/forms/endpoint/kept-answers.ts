import { hasCustomerChanged, onCustomerChange } from '@framework/commerce/customer-changes';
import { getItem, keys, removeItem, setItem } from '@platform/storage';

const FIVE_MINUTES = 300_000;
const EXPIRY = '/expiresAt';
const isOfAddress = /^https?:.*\/expiresAt$/;

async function isFresh(url: string): Promise<boolean> {
  return Number(await getItem(url + EXPIRY)) > Date.now();
}

async function removeAnswers(isOver: (url: string) => Promise<boolean>): Promise<void> {
  const urls = (await keys())
    .filter((key) => isOfAddress.test(key))
    .map((key) => key.slice(0, -EXPIRY.length));
  const remove = async (url: string) => {
    if (!(await isOver(url))) return;
    await removeItem(url);
    await removeItem(url + EXPIRY);
  };
  await Promise.all(urls.map(remove));
}

async function keep(url: string, data: unknown, expiry: number): Promise<void> {
  // A browser gives the whole app 5 MB.
  await removeAnswers(async (other) => !(await isFresh(other)));
  await setItem(url, JSON.stringify({ data }));
  await setItem(url + EXPIRY, String(expiry));
}

/** Another one for each customer. */
let forgetting: Promise<unknown> = Promise.resolve();

// The service may know the shopper by a cookie, and has another answer for the next one.
const forget = () => {
  forgetting = removeAnswers(async () => true).catch((error) =>
    console.warn('Answers for the former customer are still on the device', error),
  );
};
onCustomerChange(forget);
if (hasCustomerChanged()) forget();

/** The answer that is kept on the device for five minutes under its address, or a new one. */
export async function throughKept(url: string, request: () => Promise<unknown>): Promise<unknown> {
  const forgotten = forgetting;
  await forgotten;
  const expiry = Date.now() + FIVE_MINUTES;
  const kept = await getItem(url);
  if (kept && (await isFresh(url))) return JSON.parse(kept).data;
  const data = await request();
  // Nobody waits for it: what isn't kept is asked for again.
  if (forgotten === forgetting) keep(url, data, expiry).catch(() => {});
  return data;
}
