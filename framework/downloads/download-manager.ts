import { loadOnce } from '@framework/load-once';
import { TLNetwork } from '@framework/network';

interface DownloadOptions {
  /** For a whole address elsewhere, which must not hear what the service is told with each request. */
  isolatedNetwork?: boolean;
}

/** Asks a service for each of its documents once. What failed is asked for again. */
export class DownloadManager {
  private readonly isolatedNetwork = new TLNetwork();
  private readonly downloads = new Map<string, () => Promise<unknown>>();

  constructor(readonly network: TLNetwork) {}

  queueDownload = <Body>(url: string, { isolatedNetwork = false }: DownloadOptions = {}): Promise<Body> => {
    const network = isolatedNetwork ? this.isolatedNetwork : this.network;
    const load = this.downloads.get(url) ?? loadOnce(async () => (await network.get(url)).data);
    this.downloads.set(url, load);
    return load() as Promise<Body>;
  };
}
