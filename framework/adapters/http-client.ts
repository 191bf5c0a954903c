import { TLNetwork } from '@framework/network';
import { loadHttpLibrary } from '@framework/network/network';

interface Answer {
  status: number;
  /** As bytes, or read already. */
  data: unknown;
}

/**
 * All that a backend needs of an HTTP client. Another retailer's app may bring one that can do nothing else. Each request
 * has to end by itself: changes of a bag wait for one another.
 */
export interface HttpClient {
  request(request: {
    /** The whole address. */
    url: string;
    method: string;
    /** By names in lower case. */
    headers: Record<string, string>;
    data?: string;
  }): Promise<Answer>;
}

/** Some clients fail when a service refuses something. What it has answered is at the error then. */
function answerOf(failure: unknown): Answer {
  const { response } = Object(failure);
  if (response) return response;
  throw failure;
}

const isBytes = (data: unknown): data is ArrayBuffer => Object(data).byteLength !== undefined;

/** Lets any client be used like the framework's own. */
export function toNetwork(client: HttpClient): TLNetwork {
  if (client instanceof TLNetwork) return client;
  return new TLNetwork({
    async adapter(config) {
      const headers = Object.entries(config.headers.toJSON(true));
      const { status, data } = await client
        .request({
          url: await TLNetwork.getUriFromConfig(config),
          method: String(config.method).toUpperCase(),
          headers: Object.fromEntries(headers.map(([name, value]) => [name.toLowerCase(), String(value)])),
          data: config.data,
        })
        .catch(answerOf);
      const body = isBytes(data) ? new TextDecoder().decode(data) : data;
      const response = { status, data: body, statusText: '', headers: {}, config };
      if (config.validateStatus?.(status) ?? true) return response;
      const { AxiosError } = await loadHttpLibrary();
      throw new AxiosError(
        `Request failed with status code ${status}`,
        undefined,
        config,
        undefined,
        response,
      );
    },
  });
}
