/*
 * Starts the marketing SDK once from the settings, or not at all when they are incomplete, and
 * gives it the user's id and the app's version.
 */
import * as marketing from '@platform/marketing-sdk';
import { version } from '@src/common/constants';
import { env } from '@src/environment';
import { isLeanplumConfig } from './leanplum-config';

const { leanplum } = env.app;

export async function startLeanplum(): Promise<void> {
  if (!isLeanplumConfig(leanplum)) return;
  marketing.setAppIdForProduction(leanplum.appId, leanplum.prodKey);
  marketing.setAppVersion(version);
  // The keys and version are set before the start.
  if (!(await marketing.hasStarted())) marketing.start();
}

export function setLeanplumUserId(userId: string): void {
  marketing.setUserId(userId);
  marketing.setUserAttributes({ appVersion: version });
}
