import type { HttpClient } from '@framework/adapters/http-client';
import type { DataSourceMiddleware } from '@framework/commerce';
import type { ShopperStorage } from './persistent-storage';

/** Settings of the builder are texts, so that a list may come as one, with commas. */
type Names = string | readonly string[];

export interface ShopifyDataSourceConfig {
  /** The whole address of the shop's Storefront API, which names the version. */
  domain: string;
  storefrontAccessToken?: string;
  /** What the token may read beyond the catalogue: values of `AccessScopeMap`. */
  extraAccessScopes?: Names;
  /** What listings tell of their products: `ProductIndexExpansions`. */
  productIndexExpansion?: Names;
  productsExpansion?: Names;
  /** What the list of a customer's orders tells: `OrderListExpansions`. */
  orderListExpansion?: Names;
  middleware?: DataSourceMiddleware;
  persistentStorage?: ShopperStorage;
  /** A customer's token with less time left than this, in milliseconds, is renewed. */
  tokenRefreshWindow?: number;
  /** Sends the shop's access token by itself. */
  networkClient?: HttpClient;
  /** Cards are not charged. Settings of the builder are texts. */
  testPayment?: boolean | 'true' | 'false';
  /** How long to wait before asking again for a new order, in milliseconds. */
  retryTimeout?: number;

  // Only for the wallets of phones.
  googlePayPublicKey?: string;
  iosMerchantIdentifier?: string;
  /** The screen on which a shopper with Google Pay chooses the delivery. */
  googlePayScreenName?: string;
  /** The currency of orders that name none. */
  storeCurrencyCode?: string;
}

/** Only texts are checked against the known names: what the app's own code lists is taken as it is. */
export const parseConfigOption = (known: readonly string[], names: Names = []): ReadonlySet<string> =>
  new Set(
    typeof names === 'string'
      ? names
          .split(',')
          .map((name) => name.trim())
          .filter((name) => known.includes(name))
      : names,
  );
