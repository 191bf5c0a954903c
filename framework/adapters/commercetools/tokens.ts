import type { AuthConfig, default as SdkAuth, TokenInfo } from '@commercetools/sdk-auth';
import { loadOnce } from '@framework/load-once';
import type { TLNetwork } from '@framework/network';

export type Authorization = { authorization: string };

/** The shop's authorization service. It comes with the first token, and refuses to without a host and a key. */
export type LateAuth = () => Promise<SdkAuth>;

/** The library names its errors after their classes, which builds for browsers call otherwise. */
class AuthorizationError extends Error {
  constructor(
    message: string,
    readonly status: number,
  ) {
    super(message);
    this.name = 'AuthorizationError';
  }
}

export const lateAuth = (network: TLNetwork, config: Omit<AuthConfig, 'fetch'>): LateAuth =>
  loadOnce(async () => {
    const { default: Auth } = await import('@commercetools/sdk-auth');
    return new Auth({
      ...config,
      fetch: async (url, { method, headers: { 'Content-Length': _, ...headers }, body }) => {
        // Who names no scopes gets all that the client has. The library sends an empty list of them.
        const data = body.replace(/&scope=(?=&|$)/, '');
        const request = { url, method, headers, data, validateStatus: () => true };
        const { status, data: answer } = await network.request<{ message?: string }>(request);
        if (status >= 400) throw new AuthorizationError(answer?.message ?? `Status ${status}`, status);
        return { status, json: async () => answer };
      },
    });
  });

/** Gives the token of one shopper, or of the app itself, and renews it. */
export class LateTokens {
  private readonly provider = loadOnce(async () => {
    const { TokenProvider } = await import('@commercetools/sdk-auth');
    return new TokenProvider(
      { sdkAuth: await this.auth(), fetchTokenInfo: this.fetchTokenInfo },
      this.tokenInfo,
    );
  });

  constructor(
    private readonly auth: LateAuth,
    private readonly fetchTokenInfo: (auth: SdkAuth) => Promise<TokenInfo>,
    private readonly tokenInfo?: TokenInfo,
  ) {}

  async getHeaders(): Promise<Authorization> {
    const provider = await this.provider();
    return { authorization: `Bearer ${await provider.getAccessToken()}` };
  }

  /** Begins anew, with another token or with none. */
  restart(tokenInfo?: TokenInfo): LateTokens {
    return new LateTokens(this.auth, this.fetchTokenInfo, tokenInfo);
  }
}
