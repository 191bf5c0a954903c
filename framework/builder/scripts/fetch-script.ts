import { cachedUrl } from '@framework/downloads/cached-url';
import type { DownloadManager } from '@framework/downloads/download-manager';
import { checkScript } from './signature';

/** A script of the builder. Only what may be run arrives. */
export async function fetchScript(downloads: DownloadManager, link: string): Promise<string> {
  const url = cachedUrl(link, 'components');
  const script = await downloads.queueDownload<string>(url, { isolatedNetwork: true, isFresh: true });
  await checkScript(script, link);
  return script;
}
