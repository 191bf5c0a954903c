import { randomUUID } from 'node:crypto';
import type { Context, Next } from 'hono';
import { sign, verify } from 'hono/jwt';
import { settings } from '../../settings.ts';
import type { Site } from '../../shop/skus.ts';
import { refusal } from './answers.ts';
import { memory } from './memory.ts';

/** What the routes know about each request. */
export interface ShopEnv {
  Variables: { site: Site; customerId: string };
}

const key = 'sandbox';

/** An `Authorization` header for a customer, valid for as long as the settings say. */
export async function issueToken(customerId: string): Promise<string> {
  const now = Math.floor(Date.now() / 1000);
  const exp = now + Math.round(settings.tokenMinutes * 60);
  return `Bearer ${await sign({ sub: customerId, jti: randomUUID(), iat: now, exp }, key)}`;
}

/** The customer and the id of the token that a request carries. */
async function readToken(c: Context) {
  const token = c.req.header('authorization')?.match(/^Bearer (.+)$/)?.[1];
  if (!token) throw refusal(401, 'AuthorizationHeaderMissingException', 'The request has no token.');
  const { sub, jti } = await verify(token, key, 'HS256').catch((error: Error) => {
    throw error.name === 'JwtTokenExpired'
      ? refusal(401, 'ExpiredTokenException', 'The token has expired.')
      : refusal(401, 'InvalidTokenException', 'The token is not valid.');
  });
  if (memory.endedTokens.has(String(jti))) {
    throw refusal(401, 'InvalidTokenException', 'The token was ended by its owner.');
  }
  return { customerId: String(sub), id: String(jti) };
}

export const customerOfToken = async (c: Context) => (await readToken(c)).customerId;

export const endToken = async (c: Context) => memory.endedTokens.add((await readToken(c)).id);

/** Lets a request pass that carries a valid token. */
export async function authorized(c: Context<ShopEnv>, next: Next) {
  c.set('customerId', await customerOfToken(c));
  await next();
}
