import { getItem, removeItem, setItem } from '@platform/storage';
import { logError } from '@src/common/log-error';
import { getCurrentRegion } from '@src/environment/regions';

const entries = ['basketId', 'couponCodes', 'chosenGifts'] as const;

type Entry = (typeof entries)[number];

/** Each country has a site with bags of its own. As with the shop, a change of the device's counts from the next start. */
const site = getCurrentRegion();

const keyOf = (entry: Entry) => `ecommerce-template/${site}/${entry}`;

/** Where earlier versions of the app kept it for all countries. It is read until there is a new one. */
const formerKeyOf = (entry: Entry) => `ecommerce-template/${entry}`;

const read = (key: string) => getItem(key).catch(logError);
const forget = (key: string) => removeItem(key).catch(logError);

/** By these a guest's bag is found again when its session has ended, maybe while the app was closed. */
export class RNCache {
  private static instance?: RNCache;
  static getInstance = (): RNCache => {
    RNCache.instance ??= new RNCache();
    return RNCache.instance;
  };

  /** Nobody has to wait for it, and a device that stores nothing is no reason to fail. */
  set = (entry: Entry, text = ''): void => {
    setItem(keyOf(entry), text).catch(logError);
    void forget(formerKeyOf(entry));
  };

  get = async (entry: Entry): Promise<string | undefined> => (await this.peek(entry)) || undefined;

  /** Tells an empty text from none. */
  peek = async (entry: Entry): Promise<string | undefined> =>
    (await read(keyOf(entry))) ?? (await read(formerKeyOf(entry))) ?? undefined;

  getAll = async (): Promise<Partial<Record<Entry, string>>> => {
    const texts = await Promise.all(entries.map(async (entry) => [entry, await this.peek(entry)] as const));
    return Object.fromEntries(texts.filter(([, text]) => text !== undefined));
  };

  remove = async (entry: Entry): Promise<void> => {
    await Promise.all([keyOf(entry), formerKeyOf(entry)].map(forget));
  };

  clearAll = async (): Promise<void> => {
    await Promise.all(entries.map(this.remove));
  };
}

/** The bag's id as it is by now, for those who may hold a former one. */
export const getLatestBasketId = async (known: string): Promise<string> =>
  (await RNCache.getInstance().get('basketId')) ?? known;
