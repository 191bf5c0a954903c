import type { ProductProjection, ProductProjectionPagedSearchResponse } from '@commercetools/platform-sdk';
import { type HttpClient, toNetwork } from '@framework/adapters/http-client';
import { path, type Query } from '@framework/adapters/paths';
import { type DataSourceMiddleware, runMiddleware } from '@framework/commerce';
import { type NetworkResponse, TLNetwork } from '@framework/network';
import { ProjectClient } from './client';
import { TokenManager } from './token-manager';
import { LateTokens, lateAuth } from './tokens';

/** Settings of the builder are texts, so that a list may come as one. */
export interface CommercetoolsConfig {
  client?: HttpClient;
  authHost?: string;
  apiHost?: string;
  projectKey?: string;
  clientId?: string;
  clientSecret?: string;
  scopes?: string | readonly string[];
  middleware?: DataSourceMiddleware;
  storeCurrencyCode?: string;
  locale?: string;
  countryCode?: string;
  /** The attributes that shoppers choose a variant by. As a text, with commas. */
  variantOptions?: string | readonly string[];
}

const readNames = (names: string | readonly string[]): readonly string[] =>
  typeof names === 'string' ? names.split(',').map((name) => name.trim()) : names;

/** What the operations of every subject build on. */
export class Base {
  /** The category counts as a filter here. */
  readonly minRefinements: number = 1;
  readonly firstPage = 0;
  readonly client: ProjectClient;
  readonly tokenManager: TokenManager;
  readonly middleware: DataSourceMiddleware;
  readonly storeCurrencyCode: string;
  readonly locale: string;
  readonly countryCode: string;
  readonly variantOptions: readonly string[];
  /** Of all prices of a product, the shop tells the one for these. */
  private readonly priceSelection: Query;

  constructor(config: CommercetoolsConfig) {
    const { client = new TLNetwork(), authHost, projectKey, clientId, clientSecret } = config;
    const network = toNetwork(client);
    const auth = lateAuth(network, {
      host: authHost,
      projectKey,
      credentials: { clientId, clientSecret },
      scopes: [config.scopes].flat(),
    });
    this.tokenManager = new TokenManager(auth);
    this.client = new ProjectClient(network, config, {
      app: new LateTokens(auth, (sdkAuth) => sdkAuth.clientCredentialsFlow()),
      shopper: this.tokenManager,
    });
    this.middleware = config.middleware ?? {};
    this.storeCurrencyCode = config.storeCurrencyCode || 'USD';
    this.locale = config.locale || 'en-US';
    this.countryCode = config.countryCode || 'US';
    this.priceSelection = { priceCurrency: this.storeCurrencyCode, priceCountry: this.countryCode };
    this.variantOptions = readNames(config.variantOptions || ['size', 'color']);
  }

  protected async readProduct(id: string): Promise<ProductProjection> {
    const query = this.priceSelection;
    return (await this.client.send<ProductProjection>('get', path`/product-projections/${id}`, { query }))
      .data;
  }

  protected searchProducts(query: Query): Promise<NetworkResponse<ProductProjectionPagedSearchResponse>> {
    return this.client.send('get', '/product-projections/search', {
      query: { markMatchingVariants: false, ...query, ...this.priceSelection },
    });
  }

  /** Makes the app's record of an answer, which the app's hook of that name may change. */
  protected deliver<Raw, Value>(
    raw: Raw,
    normalize: (locale: string, variantOptions: readonly string[], raw: Raw) => Value,
    hook: string,
  ): Value | Promise<Value> {
    return runMiddleware(raw, normalize(this.locale, this.variantOptions, raw), this.middleware[hook]);
  }
}
