import { randomUUID } from 'node:crypto';
import { type Context, Hono, type Next } from 'hono';
import { auth } from 'hono/utils/basic-auth';
import { newId } from '../../buying/ids.ts';
import { ApiError } from './answers.ts';
import { memory } from './memory.ts';

/** What the routes know about each request. */
export interface ApiEnv {
  Variables: { shopperId: string };
}

/** Clients renew a token some two hours before its end: a short life would make them do it with each request. */
const LIFE = 2 * 24 * 60 * 60;

const nobody = '';

function newToken(shopperId: string): string {
  const token = randomUUID();
  memory.tokens.set(token, shopperId);
  return token;
}

const grant = (shopperId: string) => ({
  access_token: newToken(shopperId),
  token_type: 'Bearer',
  expires_in: LIFE,
  ...(shopperId !== nobody && { refresh_token: newToken(shopperId) }),
});

const refuse = (message: string, status: 400 | 401 = 400) => new ApiError(status, 'invalid_request', message);

/** What each kind of grant asks of the form that comes with it. */
const grants: Record<string, (form: Record<string, unknown>) => string | undefined> = {
  client_credentials: () => nobody,
  refresh_token: (form) => memory.tokens.get(String(form.refresh_token)),
};

async function checkApp(c: Context, next: Next) {
  const credentials = auth(c.req.raw);
  if (!credentials?.username || !credentials.password) throw refuse('Who is asking?', 401);
  await next();
}

export const tokensApi = new Hono()
  .use('/oauth/*', checkApp)
  .post('/oauth/token', async (c) => {
    const form = await c.req.parseBody();
    const shopperId = grants[String(form.grant_type)]?.(form);
    if (shopperId === undefined) throw refuse('There is no token for this.');
    return c.json(grant(shopperId));
  })
  .post('/oauth/:project/anonymous/token', (c) => c.json(grant(newId())))
  .post('/oauth/:project/customers/token', async (c) => {
    const { username, password } = await c.req.parseBody();
    const customer = [...memory.customers.values()].find(({ email }) => email === username);
    if (!customer || memory.passwords.get(customer.id) !== password) {
      throw refuse('Customer account with the given credentials not found.');
    }
    return c.json(grant(customer.id));
  });

/** Lets a request pass that carries a token. */
export async function authorized(c: Context<ApiEnv>, next: Next) {
  const token = c.req.header('authorization')?.replace(/^Bearer /, '');
  const shopperId = memory.tokens.get(token ?? '');
  if (shopperId === undefined) throw new ApiError(401, 'invalid_token', 'The token is not valid.');
  c.set('shopperId', shopperId);
  await next();
}

/** Whoever signs up is nobody yet. */
export async function ofShopper(c: Context<ApiEnv>, next: Next) {
  if (c.var.shopperId === nobody && !c.req.path.endsWith('/signup')) {
    throw new ApiError(403, 'insufficient_scope', 'This belongs to a shopper.');
  }
  await next();
}
