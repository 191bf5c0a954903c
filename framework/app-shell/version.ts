import { getRunningUpdate } from '@platform/updates';
import type { AppConfig } from './app-config';
import { envName } from './environment';

/** What runs: the version, the label of the over-the-air update if one does, and the environment. */
export async function getVersion({ version = '' }: AppConfig): Promise<string> {
  // A device that can't tell its update still has a version.
  const update = await getRunningUpdate().catch(() => undefined);
  return [version, ...(update ? [update.label] : []), `env:${envName}`].join('\n');
}
