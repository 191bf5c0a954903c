import { loadOnce } from '@framework/load-once';
import { TLNetwork } from '@framework/network';

interface DownloadOptions {
  headers?: Record<string, string>;
  /** For a whole address elsewhere, which must not hear what the service is told with each request. */
  isolatedNetwork?: boolean;
  /** Asks again for what is there, and keeps nothing: for what changes while the app runs, or is needed once. */
  isFresh?: boolean;
}

/** Asks a service for each of its documents once. What failed is asked for again. */
export class DownloadManager {
  private readonly isolatedNetwork = new TLNetwork();
  private readonly downloads = new Map<string, () => Promise<unknown>>();

  constructor(readonly network: TLNetwork) {}

  queueDownload = <Body>(url: string, options: DownloadOptions = {}): Promise<Body> => {
    const { isolatedNetwork = false, isFresh = false, ...request } = options;
    const network = isolatedNetwork ? this.isolatedNetwork : this.network;
    const download = async () => (await network.get<Body>(url, request)).data;
    if (isFresh) return download();
    const load = this.downloads.get(url) ?? loadOnce(download);
    this.downloads.set(url, load);
    return load() as Promise<Body>;
  };
}
