import { toNetwork } from '@framework/adapters/http-client';
import { type DataSourceMiddleware, runMiddleware } from '@framework/commerce';
import { loadOnce } from '@framework/load-once';
import { TLNetwork } from '@framework/network';
import { parseConfigOption, type ShopifyDataSourceConfig } from './config';
import { readGid } from './gid';
import { type CustomerToken, sessionToken } from './mapping/customers';
import { PersistentStorage, pendingCartEntry, type ShopperStorage } from './persistent-storage';
import { AccessScopeMap, OrderListExpansions, ProductIndexExpansions, ProductsExpansions } from './scopes';
import { createClient } from './storefront/client';
import { lateSdk, type Sdk, type StorefrontClient } from './storefront/sdk';

const DAY = 24 * 60 * 60 * 1000;

/** The version that the records are made for. Later ones have to be asked in other words. */
const VERSION = '2021-10';

/** What the operations of every subject build on: the shop's API, the customer's token and the id of the bag. */
export class Base {
  /** A listing counts as filtered with its first filter. */
  readonly minRefinements: number = 0;
  readonly extraAccessScopes: ReadonlySet<string>;
  readonly expansions: Readonly<Record<'productIndex' | 'products' | 'orderList', ReadonlySet<string>>>;
  readonly middleware: DataSourceMiddleware;
  readonly persistentStorage: ShopperStorage;
  readonly refreshWindow: number;
  readonly network: TLNetwork;
  readonly client: StorefrontClient;
  readonly sdk: Sdk;
  readonly testPayment: boolean;
  readonly retryTimeout: number;
  protected readonly isLaterVersion: boolean;
  protected cartId?: string;
  /** What the device had when it was last asked. */
  protected storedCartId?: string;
  private readonly pendingCartId;

  constructor(readonly config: ShopifyDataSourceConfig) {
    const { domain, storefrontAccessToken } = config;
    this.extraAccessScopes = parseConfigOption(Object.values(AccessScopeMap), config.extraAccessScopes);
    this.expansions = {
      productIndex: parseConfigOption(ProductIndexExpansions, config.productIndexExpansion),
      products: parseConfigOption(ProductsExpansions, config.productsExpansion),
      orderList: parseConfigOption(OrderListExpansions, config.orderListExpansion),
    };
    this.middleware = config.middleware ?? {};
    this.persistentStorage = config.persistentStorage || new PersistentStorage(domain);
    this.pendingCartId = pendingCartEntry(domain);
    this.refreshWindow = config.tokenRefreshWindow ?? 5 * DAY;
    this.isLaterVersion = !domain.includes(VERSION);
    if (this.isLaterVersion) console.warn('Please ensure that you are using the 2021-10 API for Shopify.');
    this.network = config.networkClient
      ? toNetwork(config.networkClient)
      : new TLNetwork({
          baseURL: domain,
          headers: { 'X-Shopify-Storefront-Access-Token': storefrontAccessToken },
        });
    this.client = createClient(this.network, domain);
    this.sdk = lateSdk(
      loadOnce(async () => {
        const version = await (this.isLaterVersion
          ? import('./storefront/generated/2023-07')
          : import('./storefront/generated/2021-10'));
        return version.getSdk(this.client);
      }),
    );
    this.testPayment = String(config.testPayment) === 'true';
    this.retryTimeout = config.retryTimeout ?? 2000;
  }

  /** The token of the customer who is signed in. */
  async getCustomerToken(): Promise<string | undefined> {
    const stored = await this.persistentStorage.getToken();
    if (!stored) return undefined;
    const timeLeft = new Date(stored.expiresAt).getTime() - Date.now();
    const renewed = timeLeft < this.refreshWindow ? await this.refreshToken(stored.token) : undefined;
    return (renewed ?? stored).token;
  }

  /** Nothing when the shop doesn't renew it; the old one may do for a while. */
  async refreshToken(customerAccessToken: string): Promise<CustomerToken | undefined> {
    const answer = await this.sdk.customerAccessTokenRenew({ customerAccessToken });
    const renewed = answer.customerAccessTokenRenew?.customerAccessToken;
    if (!renewed) return undefined;
    const token = await runMiddleware(answer, sessionToken(renewed), this.middleware.refreshToken);
    await this.persistentStorage.setToken(token);
    return token;
  }

  /** Whether the shop knows nobody by the token any longer, as after a new password from another device. */
  protected async hasEnded(customerAccessToken: string): Promise<boolean> {
    return !(await this.sdk.customerCartId({ customerAccessToken })).customer;
  }

  /** The bag of this device. Unless told otherwise, a customer's own one goes before what the device has stored. */
  async getCartId(isOfCustomer = true): Promise<string | undefined> {
    const stored = await this.persistentStorage.getCartId();
    // Another window may have signed the shopper out, or begun the next bag.
    if (this.cartId && this.storedCartId !== stored) this.holdCartId();
    this.storedCartId = stored;
    if (this.cartId) return this.cartId;
    // As long as the shop can't tell that this bag is the customer's, the device alone knows it.
    const isOnDevice = !isOfCustomer || (await this.isPending(stored));
    const customerAccessToken = isOnDevice ? undefined : await this.getCustomerToken();
    // The shop knows no customer by a token that has run out. The bag is still theirs.
    const { customer = null } = customerAccessToken
      ? await this.sdk.customerCartId({ customerAccessToken })
      : {};
    if (customer) await this.setCartId(customer.lastIncompleteCheckout?.id);
    else this.holdCartId(stored);
    return this.cartId;
  }

  /** Without an id, the bag is forgotten. */
  async setCartId(id?: string): Promise<void> {
    if (id) await this.persistentStorage.setCartId(id);
    else await this.persistentStorage.deleteCartId();
    this.storedCartId = id;
    this.holdCartId(id);
  }

  protected holdCartId(id?: string): void {
    this.cartId = id;
  }

  /**
   * Lets the customer keep a bag that the shop doesn't know as theirs. It holds what they have added either way, so a
   * failure is only noted, and the next change tries again.
   */
  protected async giveCart(cartId: string, token?: string): Promise<void> {
    try {
      const customerAccessToken = token ?? (await this.getCustomerToken());
      if (!customerAccessToken) return;
      const gid = readGid(cartId);
      if (gid?.startsWith('gid://shopify/Checkout')) {
        await this.sdk.checkoutCustomerAssociateV2({ checkoutId: cartId, customerAccessToken });
      } else if (gid?.startsWith('gid://shopify/Cart')) {
        await this.sdk.setCartUserToken({ cartId, buyerIdentity: { customerAccessToken } });
      }
      await this.pendingCartId.remove();
    } catch (error) {
      console.error('The bag does not belong to the customer yet', error);
      await this.pendingCartId.write(cartId);
    }
  }

  /** Comes before each change of a bag. */
  protected async giveCartIfPending(cartId: string): Promise<void> {
    if (await this.isPending(cartId)) await this.giveCart(cartId);
  }

  private async isPending(cartId: string | undefined): Promise<boolean> {
    return cartId !== undefined && (await this.pendingCartId.read()) === cartId;
  }
}
