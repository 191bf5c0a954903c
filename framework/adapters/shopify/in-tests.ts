import type { LoggedRequest } from '@sandbox/request-log';
import type { ShopifyDataSourceConfig } from './config';
import type { ShopifyDataSource } from './data-source';

let devices = 0;

/** A shop of the sandbox, in one of the two versions of its API, as a device sees it that knows nobody yet. */
export function shopAt({ url }: { url: string }, version = '2021-10'): ShopifyDataSourceConfig {
  devices += 1;
  return {
    domain: `${url}/shopify/api/${version}/graphql.json?device=${devices}`,
    storefrontAccessToken: 'test',
    retryTimeout: 1,
  };
}

/** What the shop was asked, by the names of the operations. */
export const operationsIn = (requests: readonly LoggedRequest[]): string[] =>
  requests.flatMap(({ body }) => (body as { operationName?: string }).operationName ?? []);

/** One size of the first product that a keyword finds. */
export async function findVariant(shop: Pick<ShopifyDataSource, 'search'>, keyword: string): Promise<string> {
  const { products } = await shop.search(keyword);
  return products[0]?.variants?.[0]?.id ?? '';
}
