import { isAvailableAsync, requestReview as showReviewDialog } from 'expo-store-review';
import { Linking } from 'react-native';
import { type StoreIds, storePage } from './store-page';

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
