import { loadOnce } from '@framework/load-once';
import { TLNetwork } from '@framework/network';

export interface DownloadOptions {
  headers?: Record<string, string>;
  /** For a whole address elsewhere, which must not hear what the service is told with each request. */
  isolatedNetwork?: boolean;
  /** Asks again for what is there, and keeps nothing: for what changes while the app runs, or is needed once. */
  isFresh?: boolean;
  /** Anything else is a failure, not an empty list, and isn't kept. Some services write `null` for none. */
  isList?: boolean;
}

/** Asks a service for each of its documents once. What failed is asked for again. */
export class DownloadManager {
  private readonly isolatedNetwork = new TLNetwork();
  private readonly downloads = new Map<string, () => Promise<unknown>>();

  constructor(readonly network: TLNetwork) {}

  queueDownload = <Body>(url: string, options: DownloadOptions = {}): Promise<Body> => {
    const { isolatedNetwork = false, isFresh = false, isList = false, ...request } = options;
    const network = isolatedNetwork ? this.isolatedNetwork : this.network;
    const download = async () => {
      const { data } = await network.get<Body>(url, request);
      // The service has no texts. One is a web page in its place: its maintenance, or a hotel's sign-in.
      const isWebPage = !isolatedNetwork && typeof data === 'string';
      if (isWebPage || (isList && data !== null && !Array.isArray(data)))
        throw new Error(`There is no such document at ${url}`);
      return data;
    };
    if (isFresh) return download();
    const load = this.downloads.get(url) ?? loadOnce(download);
    this.downloads.set(url, load);
    return load() as Promise<Body>;
  };
}
