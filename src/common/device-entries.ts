import { getItem, removeItem, setItem } from '@platform/storage';
import { logError } from './log-error';

/** Small facts that the app keeps on the device until it is removed. Anyone can read them: no secrets here. */
export const AsyncStorageKeys = {
  /** Id of the shopper's store. */
  PreferredStore: 'pstore',
  PickingUpPerson: 'ppperson',
  /** What was typed into the create-account form before it was left, without the passwords. */
  PreviousJoinNowFormState: 'joinNow',
  Onboarded: 'onboarded',
  AfterFirstTimeLocationPermission: 'afterFirstTimeLocationPermission',
  AskLocationPermissionAgain: 'askLocationPermissionAgain',
  AppBootCountdown: 'appBootCountdown',
  AppRateShowed: 'appRateShowed',
  FeedsNotify: 'FEEDS_NOTIFY',
  LoggedIn: 'loggedIn',
  LoggedInName: 'loggedInName',
} as const;

/** App starts until the shopper is asked for the location again. */
const BOOTS_BEFORE_ASKING_AGAIN = 5;
const NEVER_ASK_AGAIN = -1;

function toStoredText(value: unknown): string {
  if (typeof value === 'string') return value;
  if (typeof value === 'object' || typeof value === 'number' || typeof value === 'boolean') {
    return JSON.stringify(value);
  }
  throw new Error('Unsupported value. add normilizer to asyncstorage');
}

export async function setStorageValue(key: string, value: unknown): Promise<void> {
  const text = toStoredText(value);
  try {
    await setItem(key, text);
  } catch (error) {
    console.error(error);
  }
}

export const getStorageValue = async (key: string) => (await getItem(key)) || undefined;

/** False when the store failed. */
export async function deleteStorageValue(key: string): Promise<boolean> {
  try {
    await removeItem(key);
    return true;
  } catch (error) {
    console.error(error);
    return false;
  }
}

const getFlag = async (key: string) => Boolean(JSON.parse((await getStorageValue(key)) ?? 'false'));

/** Whether the entry holds the text; nothing when it can't be read. */
async function holds(key: string, text: string): Promise<boolean | undefined> {
  try {
    return (await getItem(key)) === text;
  } catch (error) {
    logError(error);
    return undefined;
  }
}

export const setOnboarded = (text: string) => setItem(AsyncStorageKeys.Onboarded, text).catch(logError);
export const getOnboarded = async () => (await holds(AsyncStorageKeys.Onboarded, 'Y')) ?? false;

export const checkLoggedIn = () => getFlag(AsyncStorageKeys.LoggedIn);
export const getLoggedInName = async () => (await getStorageValue(AsyncStorageKeys.LoggedInName)) ?? '';

export const checkIsAppRateShowed = () => getFlag(AsyncStorageKeys.AppRateShowed);

export const setAfterFirstTimeLocationPermission = () =>
  setItem(AsyncStorageKeys.AfterFirstTimeLocationPermission, 'true').catch(logError);
export const getAfterFirstTimeLocationPermission = () =>
  holds(AsyncStorageKeys.AfterFirstTimeLocationPermission, 'true');

export const setAskLocationPermissionAgain = (answer: 'true' | 'false') =>
  setStorageValue(AsyncStorageKeys.AskLocationPermissionAgain, answer);
export const getAskLocationPermissionAgain = () => holds(AsyncStorageKeys.AskLocationPermissionAgain, 'true');

export const getAppBootCountdown = async () =>
  Number((await getStorageValue(AsyncStorageKeys.AppBootCountdown)) ?? BOOTS_BEFORE_ASKING_AGAIN);
export const setAppBootCountdown = (boots: number) =>
  setStorageValue(AsyncStorageKeys.AppBootCountdown, boots);
export const resetAppBootCountdown = (neverAgain = false) =>
  setAppBootCountdown(neverAgain ? NEVER_ASK_AGAIN : BOOTS_BEFORE_ASKING_AGAIN);
