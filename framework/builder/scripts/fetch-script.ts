import { cachedUrl } from '@framework/downloads/cached-url';
import type { DownloadManager } from '@framework/downloads/download-manager';
import { checkScript, type Purpose } from './signature';

/** A script of the builder. Only what may be run for this purpose arrives. */
export async function fetchScript(
  downloads: DownloadManager,
  link: string,
  purpose: Purpose,
): Promise<string> {
  const url = cachedUrl(link, 'components');
  const script = await downloads.queueDownload<string>(url, { isolatedNetwork: true, isFresh: true });
  await checkScript(script, purpose, link);
  return script;
}
