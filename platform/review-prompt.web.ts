import { openUrl } from './links';
import type { SamePort } from './port';
import type { StoreIds } from './store-page';

export type Port = SamePort<typeof import('./review-prompt'), typeof import('./review-prompt.web')>;

export async function requestReview({ fallbackPlatformURL }: StoreIds) {
  if (fallbackPlatformURL) await openUrl(fallbackPlatformURL);
  return Boolean(fallbackPlatformURL);
}
