import { isRecord } from '@framework/is-record';
import type { TLNetwork } from '@framework/network';
import type { StorefrontClient } from './sdk';

/** The shop has answered no question. Nothing that was asked stands in the error, for it may be a password. */
class StorefrontError extends Error {
  constructor(
    readonly status: number,
    readonly errors: unknown,
  ) {
    super(`The storefront answered with ${status}${errors ? ' and errors' : ''}`);
    this.name = 'StorefrontError';
  }
}

/** Sends documents to one address. */
export const createClient = (network: TLNetwork, url: string): StorefrontClient => ({
  async request(query, variables, headers) {
    const [, operationName] = /^(?:query|mutation) (\w+)/.exec(query) ?? [];
    const { status, data: answer } = await network.request({
      method: 'post',
      url,
      headers,
      data: { query, variables, operationName },
      validateStatus: () => true,
    });
    const { data, errors } = isRecord(answer) ? answer : {};
    if (!data || errors) throw new StorefrontError(status, errors);
    return data;
  },
});
