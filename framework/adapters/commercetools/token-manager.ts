/*
 * Keeps the one token provider that the shopper's requests take their header from. The constructor
 * starts by looking for a stored refresh token, which decides between renewing that and asking for
 * a guest. Headers, sign-in and sign-out wait for this start before they use or replace the
 * provider.
 */
import type { TokenInfo } from '@commercetools/sdk-auth';
import { TokenStorage } from './token-storage';
import { type Authorization, type LateAuth, LateTokens } from './tokens';

/** Holds the shopper's token: a guest's, or a customer's from the sign-in to the sign-out. */
export class TokenManager {
  readonly refreshTokenStorage = new TokenStorage();
  tokenProvider?: LateTokens;
  /**
   * Never rejects, since a failure is only logged. The provider is then unset, and currentProvider
   * throws.
   */
  private readonly started: Promise<void>;

  constructor(readonly sdkAuth: LateAuth) {
    this.started = this.init().catch((error) => console.warn(error));
  }

  async init(): Promise<void> {
    const refreshToken = await this.refreshTokenStorage.get();
    if (refreshToken) this.setRefresh(refreshToken);
    else this.setGuest();
  }

  setGuest(): void {
    // Nothing is requested yet. The guest begins, and its refresh token is stored, when headers
    // are first needed.
    this.tokenProvider = new LateTokens(this.sdkAuth, async (auth) => {
      const guest = await auth.anonymousFlow();
      await this.refreshTokenStorage.set(guest.refresh_token);
      return guest;
    });
  }

  setRefresh(refreshToken: string): void {
    this.tokenProvider = new LateTokens(this.sdkAuth, (auth) => auth.refreshTokenFlow(refreshToken));
  }

  async getHeaders(): Promise<Authorization> {
    return (await this.currentProvider()).getHeaders();
  }

  async login(username: string, password: string): Promise<TokenInfo> {
    const auth = await this.sdkAuth();
    // Comes before the restart, so a refused password leaves the present provider in place.
    const customer = await auth.customerPasswordFlow({ username, password });
    await this.restart(customer);
    return customer;
  }

  async logout(): Promise<true> {
    // Without a token the new provider fetches one by the same function as its predecessor.
    await this.restart();
    return true;
  }

  /** Another provider, for the one before may still wait for a token, which would take the place of this one. */
  private async restart(tokenInfo?: TokenInfo): Promise<void> {
    this.tokenProvider = (await this.currentProvider()).restart(tokenInfo);
  }

  private async currentProvider(): Promise<LateTokens> {
    await this.started;
    if (this.tokenProvider) return this.tokenProvider;
    throw new Error('There is no token to begin with');
  }
}
