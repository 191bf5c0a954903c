/*
 * Draws a row for each way to view or clear the cookies, the key-value storage and the secure
 * items. Views put their result into one state, which DataWindow shows until closing sets it back
 * to undefined. Cookie and secure values are replaced by MASK before they reach that state, while
 * AsyncStorage pairs go in as read.
 */
import { alert } from '@platform/alert';
import { getAllCookies } from '@platform/all-cookies';
import * as cookies from '@platform/cookies';
import * as storage from '@platform/storage';
import { useState } from 'react';
import { DataWindow } from './DataWindow';
import type { DevMenuHost } from './host';
import { MASK } from './secrets';
import { clearSecureItems, listSecureItems } from './secure-items';
import { TouchableRow } from './TouchableRow';

/**
 * Success is told only after the clearing has been awaited. A failure ends in an alert as well, so
 * the promise given to the row does not reject.
 */
async function clear(name: string, clearAll: () => Promise<void>) {
  try {
    await clearAll();
    alert(`${name} cleared.`);
  } catch (error) {
    alert(`${name} clear failed. Error: ${error}`);
  }
}

/**
 * The handler returns undefined, which is how viewAsyncStorage notices that a read has failed.
 */
const failToGet = (what: string) => (error: unknown) =>
  console.log(`cannot get ${what} from AsyncStorage`, error);

const readPair = async (key: string) => [key, await storage.getItem(key)];

/** Shows what the device keeps of the app, and clears it. No secret is shown. */
export function CookieManger({ clearedItems }: Pick<DevMenuHost, 'clearedItems'>) {
  const [data, showData] = useState<unknown>();

  const viewCookies = async () => {
    try {
      const all = await getAllCookies();
      // An empty list is truthy and opens the window with []; only a missing one brings the alert.
      if (all) showData(all.map((cookie) => ({ ...cookie, value: MASK })));
      else alert('View Cookie is iOS only.');
    } catch (error) {
      alert(`Cookie View failed. Error: ${error}`);
    }
  };
  const viewAsyncStorage = async () => {
    const keys = await storage.keys().catch(failToGet('all keys'));
    // Failed keys skip this step. One failing read drops all pairs, and the window stays closed.
    const pairs = keys && (await Promise.all(keys.map(readPair)).catch(failToGet('multi values')));
    if (pairs) showData(pairs);
  };
  const clearSensitiveInfo = async () => {
    try {
      const keys = await clearSecureItems(clearedItems);
      alert(keys ? `Cleared: ${keys}` : 'Nothing to be cleared.');
    } catch (error) {
      console.log('cannot clear sensitive info', error);
    }
  };
  const viewSensitiveInfo = async () => {
    try {
      const keys = await listSecureItems();
      showData(Object.fromEntries(keys.map((key) => [key, MASK])));
    } catch (error) {
      console.warn('cannot view sensitive info', error);
    }
  };

  const actions = {
    'Cookies - Clear': () => clear('Cookie', cookies.clearAll),
    'Cookies - View (iOS only)': viewCookies,
    'AsyncStorage - Clear': () => clear('AsyncStorage', storage.clear),
    'AsyncStorage - View': viewAsyncStorage,
    'Sensitive Info - Clear': clearSensitiveInfo,
    'Sensitive Info - View': viewSensitiveInfo,
  };
  return (
    <>
      {Object.entries(actions).map(([name, run]) => (
        <TouchableRow key={name} onPress={run}>
          {name}
        </TouchableRow>
      ))}
      <DataWindow data={data} onClose={() => showData(undefined)} />
    </>
  );
}
