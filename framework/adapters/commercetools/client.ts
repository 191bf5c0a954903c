/*
 * Builds and sends the requests to a project's API, signed for either the app or the shopper. The
 * headers are asked of their owner anew for each request, and if that fails, nothing is sent.
 */
import { path, type Query, queryString } from '@framework/adapters/paths';
import type { NetworkResponse, TLNetwork } from '@framework/network';
import type { Authorization } from './tokens';

interface Owner {
  getHeaders(): Promise<Authorization>;
}

interface Parts {
  query?: Query;
  body?: object;
  /** Whether the request is the shopper's own, and not the app's. */
  shopper?: boolean;
}

/** Sends requests to one project. */
export class ProjectClient {
  constructor(
    private readonly network: TLNetwork,
    private readonly project: { apiHost?: string; projectKey?: string },
    private readonly owners: { app: Owner; shopper: Owner },
  ) {}

  async send<Body>(
    method: 'get' | 'post' | 'delete',
    address: string,
    { query, body, shopper }: Parts = {},
  ): Promise<NetworkResponse<Body>> {
    const { apiHost, projectKey = '' } = this.project;
    const headers = await this.owners[shopper ? 'shopper' : 'app'].getHeaders();
    // The address is appended as it comes, so it has to begin with a slash and bring its ids
    // already escaped.
    const url = path`/${projectKey}` + address + queryString(query);
    return this.network.request({ method, baseURL: apiHost, url, headers, data: body });
  }
}
