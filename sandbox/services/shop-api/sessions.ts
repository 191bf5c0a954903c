/*
 * Signs customers in and out and binds browsers to them by a cookie. `/customers/auth` finds a
 * customer id in the way that `type` names and answers with a token for it. `/sessions` keeps the
 * id of the token's customer under a new session id, from which the type `session` finds it again
 * later.
 */
import { type Context, Hono } from 'hono';
import { deleteCookie, generateCookie, getCookie } from 'hono/cookie';
import { auth } from 'hono/utils/basic-auth';
import { newId } from '../../buying/ids.ts';
import { answer, bodyOf, refusal } from './answers.ts';
import { memory } from './memory.ts';
import { authorized, customerOfToken, endToken, issueToken, type ShopEnv } from './tokens.ts';

const sessionCookie = 'dwsid';

/** The customer to whom the browser of a request is bound. */
export const customerOfSession = (c: Context) => memory.sessions.get(getCookie(c, sessionCookie) ?? '');

/**
 * For an unknown login there is no account, so the result is undefined, the same as for a wrong
 * password.
 */
function customerOfCredentials(c: Context): string | undefined {
  const given = auth(c.req.raw);
  const account = [...memory.accounts.values()].find(({ profile }) => profile.login === given?.username);
  return account?.password === given?.password ? account?.profile.customer_id : undefined;
}

const customerBy: Record<string, (c: Context) => string | undefined | Promise<string>> = {
  guest: newId,
  session: customerOfSession,
  credentials: customerOfCredentials,
  refresh: customerOfToken,
};

export const sessionsApi = new Hono<ShopEnv>()
  .post('/customers/auth', async (c) => {
    const { type = '' } = await bodyOf<{ type: string }>(c);
    // A type without an entry gives undefined and ends in the same 401 as wrong credentials.
    const customerId = await customerBy[type]?.(c);
    if (!customerId) throw refusal(401, 'InvalidCustomerException', 'Unknown customer, or a wrong password.');
    c.header('Authorization', await issueToken(customerId));
    const account = memory.accounts.get(customerId);
    return answer(c, {
      _type: 'customer',
      customer_id: customerId,
      auth_type: account ? 'registered' : 'guest',
      ...account?.profile,
    });
  })
  .delete('/customers/auth', async (c) => {
    // Two things have to go: the token, and the session, whose key `deleteCookie` returns as the
    // old value of the cookie.
    await endToken(c);
    // The app can't clear this cookie: left alone, it would sign the customer in again.
    memory.sessions.delete(deleteCookie(c, sessionCookie) ?? '');
    return c.body(null, 204);
  })
  .post('/sessions', authorized, (c) => {
    const session = newId();
    // `authorized` runs before this handler, so the customer is known here.
    memory.sessions.set(session, c.var.customerId);
    const cookie = generateCookie(sessionCookie, session, { path: '/', httpOnly: true });
    c.header('Set-Cookie', cookie);
    // Pages can't read the header that sets cookies.
    c.header('X-Set-Cookie', cookie);
    return c.body(null, 204);
  });
