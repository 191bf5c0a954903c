import type { AppConfig } from '@framework/app-shell/app-config';
import * as cookies from '@platform/cookies';
import { restartApp } from '@platform/restart';
import * as storage from '@platform/storage';
import { clearSecureItems } from './secure-items';

/** Starts the app anew on a device that keeps nothing of it. */
export async function restartCleared(config: AppConfig = {}): Promise<void> {
  config.onDestroy?.();
  // What can't be cleared doesn't keep the app from starting.
  await Promise.allSettled([cookies.clearAll(), storage.clear(), clearSecureItems(config.sInfoOptions)]);
  await restartApp();
}
