/** What is used of a package that comes without types. */
declare module '@commercetools/sdk-auth' {
  // The flows resolve to this, and a TokenProvider can begin with one.
  export interface TokenInfo {
    access_token: string;
    refresh_token?: string;
    /** In milliseconds since 1970. */
    expires_at?: number;
  }

  /** As much as the package reads of an answer. */
  interface Answer {
    /**
     * The adapter's own fetch builds just these two members, with a body that has been read before
     * json is called.
     */
    status: number;
    json(): Promise<unknown>;
  }

  export interface AuthConfig {
    host?: string;
    projectKey?: string;
    credentials: { clientId?: string; clientSecret?: string };
    scopes: ReadonlyArray<string | undefined>;
    /**
     * Passed in so that token requests travel over the app's network. The body is a form written
     * as text, not an object.
     */
    fetch(
      url: string,
      request: { method: string; headers: Record<string, string>; body: string },
    ): Promise<Answer>;
  }

  export default class SdkAuth {
    constructor(config: AuthConfig);
    anonymousFlow(): Promise<TokenInfo>;
    clientCredentialsFlow(): Promise<TokenInfo>;
    customerPasswordFlow(customer: { username: string; password: string }): Promise<TokenInfo>;
    refreshTokenFlow(refreshToken: string): Promise<TokenInfo>;
  }

  // With tokenInfo it begins with a token already at hand, as after a sign-in. Without it the
  // first one comes from fetchTokenInfo.
  export class TokenProvider {
    constructor(
      options: { sdkAuth: SdkAuth; fetchTokenInfo(sdkAuth: SdkAuth): Promise<TokenInfo> },
      tokenInfo?: TokenInfo,
    );
    getAccessToken(): Promise<string>;
  }
}
