import { isAvailableAsync, requestReview as showReviewDialog } from 'expo-store-review';
import { Linking } from 'react-native';
import { storePage } from './store-page';

export interface StoreIds {
  appleAppID: string;
  googlePackageName: string;
  /** Where to leave a review when the app is in no store. */
  fallbackPlatformURL: string;
}

/** Asks for a review in the app or, where that can't be done, on its store page; true when one was shown. */
export async function requestReview(ids: StoreIds): Promise<boolean> {
  if (await isAvailableAsync()) {
    await showReviewDialog();
    return true;
  }
  const page = storePage(ids) || ids.fallbackPlatformURL;
  if (page) await Linking.openURL(page);
  return Boolean(page);
}
