import { getItem, setItem } from '@platform/storage';
import { logError } from '@src/common/log-error';

const NAMESPACE = 'ecommerce-template';

type Entry = 'basketId' | 'couponCodes' | 'chosenGifts';

/** By these a guest's bag is found again when its session has ended, maybe while the app was closed. */
export class RNCache {
  private static instance?: RNCache;
  static getInstance = (): RNCache => {
    RNCache.instance ??= new RNCache();
    return RNCache.instance;
  };

  /** Nobody has to wait for it, and a device that stores nothing is no reason to fail. */
  set = (entry: Entry, text = ''): void => {
    setItem(`${NAMESPACE}/${entry}`, text).catch(logError);
  };

  get = async (entry: Entry): Promise<string | undefined> =>
    (await getItem(`${NAMESPACE}/${entry}`).catch(logError)) || undefined;
}
