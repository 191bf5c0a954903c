import { requestReview } from '@platform/review-prompt';
import { env } from '@src/environment';
import { AsyncStorageKeys, checkIsAppRateShowed, setStorageValue } from './device-entries';
import { logError } from './log-error';

async function requestReviewOnce() {
  const shown = await requestReview(env.app.appReviewPromptConfig);
  if (shown) await setStorageValue(AsyncStorageKeys.AppRateShowed, true);
}

/** Asks for a review once in the life of the installation, without waiting for the shopper's answer. */
export async function showRateApp(): Promise<void> {
  try {
    if (await checkIsAppRateShowed()) return;
    requestReviewOnce().catch(logError);
  } catch (error) {
    logError(error);
  }
}
