import { storedEntry } from '@framework/adapters/stored-entry';
import { isRecord } from '@framework/is-record';
import { secureStorage } from '@platform/secure-storage';
import type { CustomerToken } from './mapping/customers';

const isToken = (value: unknown): value is CustomerToken =>
  isRecord(value) && typeof value.token === 'string' && Date.parse(String(value.expiresAt)) > 0;

const isText = (value: unknown): value is string => typeof value === 'string';

const area = secureStorage('Shopify');

/** What is kept of a shopper of one shop: who they are there, and their bag. Another retailer's app may keep it elsewhere. */
export interface ShopperStorage {
  getToken(): Promise<CustomerToken | undefined>;
  setToken(token: CustomerToken): Promise<void>;
  deleteToken(): Promise<void>;
  getCartId(): Promise<string | undefined>;
  setCartId(id: string): Promise<void>;
  deleteCartId(): Promise<void>;
}

/** Keeps it on the device. */
export class PersistentStorage implements ShopperStorage {
  private readonly token;
  private readonly cartId;

  constructor(domain: string) {
    this.token = storedEntry(area, `token ${domain}`, isToken);
    this.cartId = storedEntry(area, `cart ${domain}`, isText);
  }

  async getToken(): Promise<CustomerToken | undefined> {
    const token = await this.token.read();
    return token && { ...token, expiresAt: new Date(token.expiresAt) };
  }

  setToken = (token: CustomerToken): Promise<void> => this.token.write(token);
  deleteToken = (): Promise<void> => this.token.remove();
  getCartId = (): Promise<string | undefined> => this.cartId.read();
  setCartId = (id: string): Promise<void> => this.cartId.write(id);
  deleteCartId = (): Promise<void> => this.cartId.remove();
}

/** The id of a bag that is still to be given to the customer. It is kept here whatever storage there is. */
export const pendingCartEntry = (domain: string) => storedEntry(area, `pending cart ${domain}`, isText);
