import type { CommerceSessionToken } from '@framework/commerce/records';
import { isRecord } from '@framework/is-record';
import {
  CORS_REQUIRED,
  HttpContext,
  type NetworkResponse,
  type RequestOptions,
  TLNetwork,
} from '@framework/network';
import { nullAsAbsent } from '@framework/null-as-absent';
import { Platform } from 'react-native';
import { isForbidden, isUnauthorized } from './failures';
import type { AuthenticationDocument } from './mapping/documents';
import { DemandwareNormalizer } from './normalizer';
import type { Path } from './paths';
import { SessionManager } from './session-manager';

const MINUTE = 60 * 1000;

export interface ShopSessionConfig {
  /** Address of the site's shop API; a ready client has its own. */
  endpoint?: string;
  clientId?: string;
  networkClient?: TLNetwork;
  restoreCookies?: () => Promise<void>;
}

const authorized = ({ token }: CommerceSessionToken) => ({ Authorization: token.authorization });

const nothing = () => undefined;

function throwUnlessEnded(failure: unknown): undefined {
  if (!isUnauthorized(failure)) throw failure;
}

/** The shop API's client, which acts there for the shopper. */
export class ShopSession {
  readonly client: TLNetwork;
  readonly sessionManager: SessionManager;
  refreshTokenTimer?: ReturnType<typeof setTimeout>;

  constructor({ endpoint, clientId, networkClient, restoreCookies }: ShopSessionConfig) {
    this.client =
      networkClient ??
      new TLNetwork({
        baseURL: endpoint,
        withCredentials: true,
        headers: { 'x-dw-client-id': clientId },
        context: new HttpContext().set(CORS_REQUIRED, true),
      });
    this.sessionManager = new SessionManager({
      createGuestToken: this.createGuestToken,
      createLoginToken: this.createLoginToken,
      refreshToken: this.refreshToken,
      sessionCookiesToToken: this.sessionCookiesToToken,
      restoreCookies,
      destroyToken: this.destroyToken,
      recover: (ended, other) => this.recoverSession(ended, other),
    });
  }

  createGuestToken = async (): Promise<CommerceSessionToken> => {
    const token = await this.requestToken({ type: 'guest' });
    if (!token) throw new Error('cannot get guest token');
    return this.begin(token);
  };

  sessionCookiesToToken = async (): Promise<CommerceSessionToken> => {
    if (!(await this.mayHaveCookies())) throw new Error('no session available');
    const token = await this.requestToken({ type: 'session' });
    if (!token) throw new Error('cannot get session token');
    return this.begin(token);
  };

  createLoginToken = async (username: string, password: string): Promise<CommerceSessionToken> => {
    const token = await this.requestToken({ type: 'credentials' }, { auth: { username, password } });
    if (!token) throw new Error('cannot get user token');
    this.setupTokenRefresh(token);
    await this.openStorefront(token);
    return token;
  };

  /** Gives a new token in any case, though maybe another customer's. */
  refreshToken = async (current: CommerceSessionToken): Promise<CommerceSessionToken> => {
    const token = await this.requestToken({ type: 'refresh' }, { headers: authorized(current) }).catch(
      nothing,
    );
    if (!token) return (await this.sessionCookiesToToken().catch(nothing)) ?? this.createGuestToken();
    this.setupTokenRefresh(token);
    await this.openStorefront(token).catch(nothing);
    return token;
  };

  destroyToken = async (): Promise<void> => {
    const end = (session: CommerceSessionToken) => this.send(session, 'delete', '/customers/auth');
    await this.sessionManager.leave((current) =>
      end(current).catch(async (failure) => {
        throwUnlessEnded(failure);
        // The cookies may know the shopper for longer than the token, and would sign them in again.
        const session =
          (await this.mayHaveCookies()) && (await this.sessionCookiesToToken().catch(throwUnlessEnded));
        if (session) await end(session);
      }),
    );
    clearTimeout(this.refreshTokenTimer);
  };

  /** Renews the token shortly before it expires, also while the app sends no requests. */
  setupTokenRefresh = ({ expiresAt }: CommerceSessionToken): void => {
    clearTimeout(this.refreshTokenTimer);
    const timeLeft = new Date(expiresAt).getTime() - Date.now();
    this.refreshTokenTimer = setTimeout(
      async () => {
        // One that has ended in a sleep is left to the next request: a checkout may still be open in it.
        if (await this.sessionManager.hasEnded()) return;
        // The next request tries again.
        this.sessionManager.get().catch(nothing);
      },
      Math.max(timeLeft - MINUTE, MINUTE),
    );
  };

  /**
   * Sends a request for the shopper, in a new session when the shop has ended theirs. One that is kept from the
   * shopper's own bag is of no use either.
   */
  async authRequest<Data = unknown>(
    method: string,
    path: Path,
    options?: RequestOptions,
    isForBag = false,
  ): Promise<NetworkResponse<Data>> {
    const session = await this.sessionManager.get();
    try {
      return await this.send<Data>(session, method, path, options);
    } catch (failure) {
      const isKeptFromBag = isForBag && isForbidden(failure);
      if (!isKeptFromBag && !isUnauthorized(failure)) throw failure;
      const { correct, replace } = this.sessionManager;
      const next = await (isKeptFromBag ? correct : replace)(session);
      return this.send<Data>(next, method, path, options);
    }
  }

  protected async send<Data>(
    session: CommerceSessionToken,
    method: string,
    path: Path,
    { headers, ...options }: RequestOptions = {},
  ): Promise<NetworkResponse<Data>> {
    const url = this.resolvePath(path, session);
    // There is no path where the shopper has nothing to ask for.
    if (!url) throw 'Unauthorized';
    // The shop takes a PUT as a POST that says so.
    const isPut = method.toLowerCase() === 'put';
    return this.request<Data>({
      url,
      method: isPut ? 'post' : method,
      ...options,
      headers: { ...authorized(session), ...(isPut && { 'x-dw-http-method-override': 'PUT' }), ...headers },
    });
  }

  /** Every request to the shop goes out here. An answer that isn't the shop's, such as a proxy's page, is a failure. */
  protected async request<Data>(request: RequestOptions): Promise<NetworkResponse<Data>> {
    const response = await this.client.request<Data>(request);
    // Only a change may be answered without a body.
    const isEmpty = !response.data && request.method !== 'get';
    if (!isEmpty && !isRecord(response.data)) throw new Error('Data is malformed');
    nullAsAbsent(response.data);
    return response;
  }

  protected post = <Data>(url: string, data: object, options?: RequestOptions) =>
    this.request<Data>({ ...options, method: 'post', url, data });

  protected resolvePath(path: Path, session: CommerceSessionToken): string {
    return typeof path === 'function' ? path(session) : path;
  }

  /** An app that can lead a shopper on from a session that has ended says here how. */
  protected async recoverSession(
    ended: CommerceSessionToken,
    other?: CommerceSessionToken,
  ): Promise<CommerceSessionToken> {
    return other ?? ended;
  }

  /** Whether there may be a session of the storefront, as far as the app knows its cookies. */
  private async mayHaveCookies(): Promise<boolean> {
    const cookies = await this.sessionManager.getCookies();
    return !cookies || /(^|;)\s*dwanonymous_/.test(cookies);
  }

  private async requestToken(body: { type: string }, options?: RequestOptions) {
    const response = await this.post<AuthenticationDocument>('/customers/auth', body, options);
    return DemandwareNormalizer.sessionToken(response);
  }

  private async begin(token: CommerceSessionToken) {
    if (Platform.OS === 'web') this.setupTokenRefresh(token);
    await this.openStorefront(token);
    return token;
  }

  /** Gives the storefront's pages, such as the checkout, the same shopper by their cookies. */
  private openStorefront = (token: CommerceSessionToken) =>
    this.post('/sessions', {}, { headers: authorized(token) });
}
