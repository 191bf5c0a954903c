import { storedEntry } from '@framework/adapters/stored-entry';
import { isRecord } from '@framework/is-record';
import { secureStorage } from '@platform/secure-storage';
import type { CustomerToken } from './mapping/customers';

const isToken = (value: unknown): value is CustomerToken =>
  isRecord(value) && typeof value.token === 'string' && Date.parse(String(value.expiresAt)) > 0;

const isText = (value: unknown): value is string => typeof value === 'string';

/** What the device keeps of a shopper of one shop: who they are there, and their bag. */
export class PersistentStorage {
  private readonly token;
  private readonly cartId;
  private readonly pendingCartId;

  constructor(domain: string) {
    const area = secureStorage('Shopify');
    this.token = storedEntry(area, `token ${domain}`, isToken);
    this.cartId = storedEntry(area, `cart ${domain}`, isText);
    this.pendingCartId = storedEntry(area, `pending cart ${domain}`, isText);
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

  /** A bag that is still to be given to the customer. */
  getPendingCartId = (): Promise<string | undefined> => this.pendingCartId.read();
  setPendingCartId = (id: string): Promise<void> => this.pendingCartId.write(id);
  deletePendingCartId = (): Promise<void> => this.pendingCartId.remove();
}
