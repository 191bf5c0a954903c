/*
 * Registers customers and lets them read, change and delete their account and replace its
 * password. Accounts lie in `memory.accounts` under the customer id, and the routes for one
 * customer find theirs through `ownAccount`, which goes by the id in the request context. It
 * returns the stored object itself, so a change to it lasts without being written back.
 */
import { type Context, Hono } from 'hono';
import type { Account, Profile } from '../../buying/account.ts';
import { newId } from '../../buying/ids.ts';
import { answer, bodyOf, refusal } from './answers.ts';
import { memory } from './memory.ts';
import { issueToken, type ShopEnv } from './tokens.ts';

/** The account of the customer who asks; guests have none. */
export function ownAccount(c: Context<ShopEnv>): Account {
  const account = memory.accounts.get(c.var.customerId);
  if (account) return account;
  throw refusal(404, 'CustomerNotFoundException', `There is no account of customer '${c.var.customerId}'.`);
}

/**
 * Returns quietly on a match and throws otherwise, so callers run it before they change anything.
 * A password that wasn't sent is undefined and fails as well.
 */
function checkPassword(account: Account, password?: string): void {
  if (password === account.password) return;
  const statusMessage = 'The password is not right.';
  throw refusal(400, 'InvalidPasswordException', statusMessage, { statusMessage });
}

interface Registration {
  password: string;
  customer: Pick<Profile, 'login' | 'email' | 'first_name' | 'last_name'>;
}

interface ProfileChange extends Profile {
  c_deleteAccount: boolean;
  c_confirmPassword: string;
}

interface PasswordChange {
  current_password: string;
  password: string;
}

export const customersApi = new Hono<ShopEnv>()
  .post('/customers', async (c) => {
    const { password, customer } = await bodyOf<Registration>(c);
    if (!password || !customer?.login) {
      throw refusal(400, 'PropertyConstraintViolationException', 'A login and a password are needed.');
    }
    const { login } = customer;
    // Accounts are keyed by customer id, so a login can only be found by going through their
    // profiles.
    if ([...memory.accounts.values()].some(({ profile }) => profile.login === login)) {
      throw refusal(400, 'LoginAlreadyInUseException', `The login '${login}' is already in use.`);
    }
    const now = new Date().toISOString();
    const profile = {
      ...customer,
      customer_id: newId(),
      customer_no: String(1001 + memory.accounts.size).padStart(8, '0'),
      enabled: true,
      creation_date: now,
      last_modified: now,
      c_customer_groups: ['Everyone', 'Registered'],
    };
    memory.accounts.set(profile.customer_id, { password, profile, addresses: [], payments: [], lists: [] });
    // Registering also signs the customer in: the answer carries a token for the id just made.
    c.header('Authorization', await issueToken(profile.customer_id));
    return answer(c, profile);
  })
  .get('/customers/:customer', (c) => {
    const { profile, addresses, payments } = ownAccount(c);
    // Addresses and payments come only if `expand` names them, as in
    // `expand=addresses,paymentinstruments`.
    const expanded = c.req.query('expand')?.split(',') ?? [];
    return answer(c, {
      _type: 'customer',
      auth_type: 'registered',
      ...profile,
      addresses: expanded.includes('addresses') ? addresses : undefined,
      payment_instruments: expanded.includes('paymentinstruments') ? payments : undefined,
    });
  })
  .patch('/customers/:customer', async (c) => {
    // These two fields steer the request and are taken out here, so that neither gets into the
    // stored profile with `changes`.
    const { c_deleteAccount, c_confirmPassword, ...changes } = await bodyOf<ProfileChange>(c);
    const account = ownAccount(c);
    // Deleting takes the account out of the map, but `account` still holds the object, so the
    // lines below can answer with its profile.
    if (c_deleteAccount) {
      checkPassword(account, c_confirmPassword);
      memory.accounts.delete(account.profile.customer_id);
    }
    Object.assign(account.profile, changes, { last_modified: new Date().toISOString() });
    return answer(c, { ...account.profile, c_deleteAccount });
  })
  .put('/customers/:customer/password', async (c) => {
    const { current_password, password = '' } = await bodyOf<PasswordChange>(c);
    const account = ownAccount(c);
    checkPassword(account, current_password);
    account.password = password;
    return c.body(null, 204);
  });
