import type { CommerceSessionToken } from '@framework/commerce/records';
import { AuthType } from '@framework/commerce/records/auth-type';
import { TaskQueue } from '@framework/task-queue';
import { clearAll } from '@platform/cookies';
import { readToken, removeToken, writeToken } from './session-storage';

/** A token with less time left than this is exchanged for a new one. */
const REFRESH_WINDOW = 5 * 60 * 1000;

type Token = CommerceSessionToken;

export interface SessionManagerOptions {
  createGuestToken: () => Promise<Token>;
  createLoginToken: (email: string, password: string) => Promise<Token>;
  refreshToken: (token: Token) => Promise<Token>;
  /** Gives a token for the session that the cookies belong to. */
  sessionCookiesToToken: () => Promise<Token>;
  /** Brings lost cookies back. */
  restoreCookies?: () => Promise<void>;
  destroyToken: () => Promise<void>;
  /**
   * Gives a session that goes on where an ended one has stopped. A refresh may have led to another customer;
   * that session is handed over too. It must ask this manager for nothing, which waits for it.
   */
  recover: (ended: Token, other?: Token) => Promise<Token>;
}

/** Who has no session yet is a guest too. */
export const isGuestWithToken = (session?: Token) => !session || session.token.auth_type === AuthType.Guest;

export const isSameCustomer = (one: Token, other: Token) => one.token.customer_id === other.token.customer_id;

const timeLeftOf = ({ expiresAt }: Token) => new Date(expiresAt).getTime() - Date.now();

export const isTokenExpired = (session: Token) => timeLeftOf(session) < 0;

/** Holds the session in which the app acts for its shopper. */
export class SessionManager {
  /**
   * One change of the session at a time, in whichever window: a slow refresh would bring a guest back after their
   * sign-in, and of two windows that lead a guest on, the second would lose the bag.
   */
  private readonly changes = new TaskQueue('session');
  private search?: Promise<Token>;
  private hasLeft = false;

  constructor(readonly options: SessionManagerOptions) {}

  /** The session to act in. Whoever asks while it is being found or renewed gets the same. */
  get = (): Promise<Token> => {
    this.search ??= this.changes
      .run(() => this.find())
      .finally(() => {
        this.search = undefined;
      });
    return this.search;
  };

  /** The session as it is, if there is one. */
  getCurrent = (): Promise<Token | undefined> => this.changes.run(() => this.findCurrent());

  /** An app that can read its cookies gives them here, as a text: without the storefront's none is asked for it. */
  getCookies = async (): Promise<string | undefined> => undefined;

  /** Whether the next request will lead the shopper on into another session. */
  hasEnded = async (): Promise<boolean> => {
    const token = await readToken();
    return token !== undefined && isTokenExpired(token);
  };

  /** Whether the shopper is a customer. Who has just left is none, which needs no wait for their next session. */
  isCustomer = async (): Promise<boolean> => {
    if (this.hasLeft && !(await readToken())) return false;
    return !isGuestWithToken(await this.get());
  };

  set = (token: Token): Promise<void> => this.changes.run(() => writeToken(token));

  /** For a session that the shop takes no longer. Without a way on from there, a guest becomes a new one. */
  replace = (refused: Token): Promise<Token> =>
    this.goOnFrom(refused, async () => {
      const { recover, createGuestToken } = this.options;
      const next = await recover(refused);
      return next === refused && isGuestWithToken(refused) ? createGuestToken() : next;
    });

  /** For a session that isn't its customer's. Renewed, it names the one whom the shop knows it by, who has the bag. */
  correct = (refused: Token): Promise<Token> =>
    this.goOnFrom(refused, async () => {
      const { refreshToken, recover } = this.options;
      const next = await refreshToken(refused);
      if (!isGuestWithToken(next)) return next;
      return isSameCustomer(next, refused) ? recover(refused) : recover(refused, next);
    });

  /** Forgets the session once `end` has ended it at the shop. */
  leave = (end: (session: Token) => Promise<unknown>): Promise<void> =>
    this.changes.run(async () => {
      await end(await this.find());
      await removeToken();
      this.hasLeft = true;
    });

  login = (email: string, password: string): Promise<Token> =>
    this.changes.run(() => this.keep(this.options.createLoginToken(email, password)));

  logout = async (): Promise<void> => {
    await this.options.destroyToken();
    await this.delete();
  };

  delete = (): Promise<void> =>
    this.changes.run(async () => {
      await removeToken();
      await clearAll();
    });

  private goOnFrom(refused: Token, findNext: () => Promise<Token>): Promise<Token> {
    return this.changes.run(async () => {
      const current = await readToken();
      const isCurrent = current?.token.authorization === refused.token.authorization;
      // Else the way on has been found already, or the shopper has signed out and must not come back.
      return isCurrent ? this.keep(findNext()) : this.find();
    });
  }

  private async find(): Promise<Token> {
    const { createGuestToken, refreshToken, recover } = this.options;
    const token = await this.findCurrent();
    if (!token) return this.keep(createGuestToken());
    if (timeLeftOf(token) >= REFRESH_WINDOW) return token;
    if (isTokenExpired(token)) return this.keep(recover(token));
    const next = await refreshToken(token);
    return this.keep(isSameCustomer(next, token) ? next : recover(token, next));
  }

  private async findCurrent(): Promise<Token | undefined> {
    return (await readToken()) ?? this.fromCookies();
  }

  /** The storefront's session, which outlives the stored token. */
  private fromCookies(): Promise<Token | undefined> {
    const { sessionCookiesToToken, restoreCookies } = this.options;
    const exchange = () => this.keep(sessionCookiesToToken());
    return exchange()
      .catch(() => restoreCookies?.().then(exchange))
      .catch(() => undefined);
  }

  /** A session is stored last, when all that had to be done for it is done; else the old one is tried again. */
  private async keep(next: Token | Promise<Token>): Promise<Token> {
    const token = await next;
    await writeToken(token);
    return token;
  }
}
